type Stop = () => void;

export interface BackKey {
  /**
   * Calls the newest listener first at each press, until one returns true: it has handled the press. While a dialog is
   * open none is called.
   */
  onPress(listener: () => boolean | void): Stop;
  /** For dialogs: only the one that was opened last is called. On a phone the system does this. */
  onDialogPress(listener: () => void): Stop;
}
