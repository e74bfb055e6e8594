/** Hands over the text of a message that arrives meanwhile, if its reader agrees. Returns how to stop. */
export type StartSmsConsent = (onMessage: (text: string) => void) => () => void;
