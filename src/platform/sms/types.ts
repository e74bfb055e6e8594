/** Calls `onMessage` with the text of the next message, if the traveller agrees. Returns how to stop. */
export type StartSmsConsent = (onMessage: (text: string) => void) => () => void;
