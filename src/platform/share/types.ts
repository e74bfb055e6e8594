/** Opens the share sheet. A traveller who changes their mind is an error that holds "User did not share". */
export type ShareText = (message: string) => Promise<void>;
