/** Puts a text where the traveller can paste it from. Never fails. */
export type CopyText = (text: string) => Promise<void>;
