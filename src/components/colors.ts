/** The colours that controls share; a screen with a look of its own takes a theme instead. */
export const colors = {
  ink: '#3f536c',
  /** Second lines and captions. */
  inkSoft: 'rgba(63, 83, 108, 0.7)',
  hint: '#6f7e90',
  /** Around fields and boxes. */
  line: '#cfd4da',
  /** Between the parts of a page. */
  separator: 'rgb(236, 238, 244)',
  /** A quiet ground, as of a search box or a disabled field. */
  pale: '#f0f4fa',
  /** A ground that draws the eye a little. */
  tint: 'rgb(237, 244, 253)',
  blue: 'rgb(17, 91, 185)',
  button: 'rgb(54, 89, 173)',
  /** What is ticked, typed or answered with yes. */
  chosen: '#2a5ab3',
  /** A price that has come down, and what else is on offer. */
  offer: 'rgb(132, 55, 188)',
  success: 'rgb(0, 145, 84)',
  successTint: 'rgb(230, 255, 242)',
  warning: '#c2570c',
  warningTint: 'rgb(255, 245, 236)',
  error: 'red',
  /** Around a picker or phone field that is wrong, and what is written in red. */
  errorFrame: '#d80939',
  errorTint: 'rgb(250, 230, 235)',
  /** What can't be taken back. */
  danger: '#e80000',
  /** The club's own. */
  gold: '#ff9c18',
  /** Over the page while a window is open. */
  shade: 'rgba(0, 0, 0, 0.45)',
  white: '#fff',
  black: '#000',
};
