/** The colours that controls share; a screen with a look of its own takes a theme instead. */
export const colors = {
  ink: '#3f536c',
  hint: '#6f7e90',
  line: '#cfd4da',
  /** A quiet ground, as of a search box or a disabled field. */
  pale: '#f0f4fa',
  blue: 'rgb(17, 91, 185)',
  button: 'rgb(54, 89, 173)',
  /** What is ticked, typed or answered with yes. */
  chosen: '#2a5ab3',
  error: 'red',
  /** Around a picker or phone field that is wrong. */
  errorFrame: '#d80939',
  /** What can't be taken back. */
  danger: '#e80000',
  white: '#fff',
};
