/** The first characters of a text in HTML and three dots. A tag or an entity in which the cut falls is left out whole. */
export function cutHtml(html: string, length: number) {
  if (html.length <= length) return html;
  const head = html.slice(0, length);
  const opened = /<[^>]*$|&#?\w*$/.exec(head)?.index ?? length;
  const isWithin = /^(<[a-z/!]|&#?\w+;)/i.test(html.slice(opened));
  return `${isWithin ? head.slice(0, opened) : head}...`;
}

/** The first words that stand between two tags: a plain name for a promotion's title. */
export function extractInnerText(html: string | null | undefined) {
  if (!html) return '';
  const pieces = html.match(/>[^<]+</g);
  return pieces ? pieces.map((piece) => piece.slice(1, -1).trim()).find(Boolean) : html;
}
