/** undefined until the system has told. */
export type UseIsConnected = () => boolean | undefined;
