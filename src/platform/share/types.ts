/** Opens the share sheet. When the traveller cancels, it fails with an error that holds "User did not share". */
export type ShareText = (message: string) => Promise<void>;
