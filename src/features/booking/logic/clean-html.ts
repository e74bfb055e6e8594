/** Leftovers of the server's text editor, removed in this order. */
const leftovers: [from: string, to: string][] = [
  [' !important', ''],
  ['<font', '<strong'],
  ['</font', '</strong'],
  ['<p><br></p>', ''],
  // eslint-disable-next-line no-restricted-syntax -- no colour of ours
  ['<div><span style="font-weight: 700;"><strong color="#ff9c00"><br></strong></span></div>', ''],
  ['span style="font-weight: 700;"', 'strong'],
];

export const cleanHtml = (html: string) => leftovers.reduce((text, [from, to]) => text.replaceAll(from, to), html);
