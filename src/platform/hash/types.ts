/** 64 hexadecimal characters. */
export type Sha256 = (text: string) => Promise<string>;
