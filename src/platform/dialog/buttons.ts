import type { DialogButton } from './types';

export const withButtons = (buttons?: DialogButton[]): DialogButton[] =>
  buttons?.length ? buttons : [{ text: 'Tamam' }];
