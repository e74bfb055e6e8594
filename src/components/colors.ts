/** The colours that controls share; a screen with a look of its own takes a theme instead. */
export const colors = {
  ink: '#3f536c',
  hint: '#6f7e90',
  line: '#cfd4da',
  blue: 'rgb(17, 91, 185)',
  button: 'rgb(54, 89, 173)',
  error: 'red',
  white: '#fff',
};
