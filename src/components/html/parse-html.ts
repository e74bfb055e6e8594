import { decodeEntities } from './entities';

export interface HtmlElement {
  tag: string;
  attributes: Record<string, string>;
  children: HtmlNode[];
}

export type HtmlNode = string | HtmlElement;

const tagStart = /<(?:\/?[a-z]|[!?])/gi;
const attribute = /([^\s=/"']+)\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s"']+))/g;

const empty = /^(area|base|br|col|embed|hr|img|input|link|meta|param|source|track|wbr)$/;
/** Elements whose content is no text to read; a "<" in it begins no tag. */
const raw = /^(iframe|noembed|script|style|textarea|title|xmp)$/;
const tablePart = /^t(able|body|d|foot|h|head|r)$/;
const block =
  /^(address|article|aside|blockquote|body|caption|center|d[ldt]|div|fieldset|figure|footer|form|h[1-6]|header|hr|li|main|nav|ol|p|pre|section|t(able|body|d|foot|h|head|r)|ul)$/;
export const isBlock = (tag: string) => block.test(tag);

interface Ending {
  ended: RegExp;
  /** Element beyond which no tag is closed. */
  border: RegExp;
}

/** Elements that an opening tag closes by itself. */
const endings: Record<string, Ending> = {
  li: { ended: /^li$/, border: /^([ou]l|table|t[dh])$/ },
  dt: { ended: /^d[dt]$/, border: /^(dl|table|t[dh])$/ },
  dd: { ended: /^d[dt]$/, border: /^(dl|table|t[dh])$/ },
  td: { ended: /^t[dh]$/, border: /^(table|tr)$/ },
  th: { ended: /^t[dh]$/, border: /^(table|tr)$/ },
  tr: { ended: /^t[dhr]$/, border: /^table$/ },
  tbody: { ended: /^t(d|h|r|head|body|foot)$/, border: /^table$/ },
  tfoot: { ended: /^t(d|h|r|head|body|foot)$/, border: /^table$/ },
};
const paragraph: Ending = { ended: /^p$/, border: block };

/** Deeper elements than any real page has; more would only exhaust the phone. */
const DEEPEST = 60;

/** Index after the tag that begins at `start`. A ">" in quotes doesn't end it; a quote that never closes is none. */
function endOfTag(source: string, start: number) {
  if (source.startsWith('<!--', start)) {
    const end = source.indexOf('-->', start + 4);
    return end < 0 ? source.length : end + 3;
  }
  const piece = /[^>"']+|"[^"<]*"|'[^'<]*'|["']/y;
  piece.lastIndex = start;
  let end = start;
  while (piece.test(source)) end = piece.lastIndex;
  return end + 1;
}

function readAttributes(text: string) {
  const found = [...text.matchAll(attribute)].map(([, name, ...values]) => [
    name!.toLowerCase(),
    decodeEntities(values.find((value) => value !== undefined) ?? ''),
  ]);
  return Object.fromEntries(found) as Record<string, string>;
}

/**
 * Parses HTML in whatever state it is: tags left open, closed twice or cut off are repaired or dropped, and no text is
 * lost with them.
 */
export function parseHtml(source: string): HtmlNode[] {
  const root: HtmlElement = { tag: '', attributes: {}, children: [] };
  let open = [root];

  function end({ ended, border }: Ending) {
    const at = open.findLastIndex(({ tag }) => border.test(tag));
    const outermost = open.findIndex(({ tag }, index) => index >= Math.max(1, at) && ended.test(tag));
    if (outermost > 0) open = open.slice(0, outermost);
  }
  function close(closed: string) {
    const isWithinCell = !tablePart.test(closed);
    const at = open.findLastIndex(({ tag }) => tag === closed || (isWithinCell && /^t[dh]$/.test(tag)));
    if (open[at]?.tag === closed) open = open.slice(0, at);
  }
  const add = (node: HtmlNode) => open.at(-1)!.children.push(node);

  for (let at = 0; at < source.length;) {
    tagStart.lastIndex = at;
    const start = tagStart.exec(source)?.index ?? source.length;
    if (start > at) add(decodeEntities(source.slice(at, start)));
    at = endOfTag(source, start);
    // Skips a tag that was cut off, and comments and declarations.
    if (at > source.length || /[!?]/.test(source[start + 1]!)) continue;

    const [, slash, name, rest] = /^<(\/?)([^\s/>]+)([^]*)>$/.exec(source.slice(start, at)) ?? [];
    const tag = name?.toLowerCase() ?? '';
    if (slash) {
      close(tag);
      continue;
    }
    if (raw.test(tag)) {
      const end = source.slice(at).search(new RegExp(`</${tag}`, 'i'));
      at = end < 0 ? source.length : at + end;
      continue;
    }
    if (isBlock(tag)) end(paragraph);
    if (endings[tag]) end(endings[tag]);
    const element: HtmlElement = { tag, attributes: readAttributes(rest ?? ''), children: [] };
    add(element);
    const isClosed = empty.test(tag) || /(^|[\s"'])\/$/.test(rest ?? '');
    if (!isClosed && open.length < DEEPEST) open.push(element);
  }
  return root.children;
}
