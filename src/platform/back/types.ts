type Stop = () => void;

export interface BackKey {
  /**
   * Tells of each press, the newest listener first, until one returns true: it has taken the press over. While a dialog
   * is open nobody is told.
   */
  onPress(listener: () => boolean | void): Stop;
  /** For dialogs: the one that was opened last is told alone. On a phone the system tells it. */
  onDialogPress(listener: () => void): Stop;
}
