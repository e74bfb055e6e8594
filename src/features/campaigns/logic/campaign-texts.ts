const LONGEST_TEXT = 400;

/** The server also writes "null" where there is nothing. */
export const orNothing = (text?: string) => (text && text !== 'null' ? text : undefined);

/** Shortened text, shown until it is unfolded. */
export function foldedText(text = '') {
  const isLong = text.length > LONGEST_TEXT;
  return { isLong, short: isLong ? `${text.slice(0, LONGEST_TEXT)}...` : text };
}
