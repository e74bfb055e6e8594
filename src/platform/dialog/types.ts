export interface DialogButton {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?(): void;
}

/** The system's own dialog. Without buttons it offers "Tamam". */
export type ShowDialog = (title: string, message: string, buttons?: DialogButton[]) => void;
