/** The played phone: an Android 14 with a bar of three buttons, on which the app reaches below the bars. */
export const window = { width: 390, height: 844 };
export const insets = { top: 24, right: 0, bottom: 48, left: 0 };
export const pixelRatio = 2.75;
export const keyboardHeight = 300;
