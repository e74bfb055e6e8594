/** Copies a text to the clipboard. Never fails. */
export type CopyText = (text: string) => Promise<void>;
