import { settings } from '@/core/settings';

import { isBlock, type HtmlElement, type HtmlNode } from './parse-html';

/** Styles that a text takes over from the elements around it. */
export interface Marks {
  bold?: boolean;
  italic?: boolean;
  underlined?: boolean;
  struck?: boolean;
  color?: string;
  background?: string;
  /** Web page that a press on the text opens. */
  address?: string;
}

export interface Run {
  text: string;
  marks: Marks;
}

export interface TableCell {
  content: Block[];
  background?: string;
  columns: number;
  rows: number;
}

export interface ListEntry {
  marker: string;
  content: Block[];
}

type Align = 'left' | 'center' | 'right' | 'justify';

export type Block =
  /** `tag` is the paragraph or heading that the text stands in, if any. */
  | { kind: 'text'; tag: string; align?: Align; runs: Run[] }
  | { kind: 'list'; entries: ListEntry[] }
  | { kind: 'table'; rows: TableCell[][] }
  | { kind: 'picture'; source: string; label?: string; width?: number; height?: number; address?: string }
  | { kind: 'line' };

interface Context {
  marks: Marks;
  tag: string;
  align?: Align;
}

/** Whole address of a page or picture, which may be named by its place on the web site. */
function webAddress(text = '') {
  const address = text.trim().replace(/^(\/\/|(?=www\.))/i, 'https://');
  if (/^https?:\/\/./i.test(address)) return address;
  const isElsewhere = !address || /^(#|[\w+.-]*[:@])/.test(address);
  return isElsewhere ? undefined : `${settings.RUVUR_BACKREF}/${address.replace(/^[./]+/, '')}`;
}
const pictureAddress = (text = '') => (/^\s*data:image\//i.test(text) ? text.trim() : webAddress(text));

const pointsIn = (text = '') => (/^\s*\d+(px)?\s*$/.test(text) ? parseInt(text, 10) : undefined);

const colorIn = (...texts: (string | undefined)[]) =>
  texts.find((text) => text && /^(#[\da-f]{3,8}|rgba?\([\d\s.,%/]+\)|[a-z]+)$/i.test(text));

function styleOf({ attributes }: HtmlElement): Record<string, string | undefined> {
  const rules = (attributes.style ?? '').toLowerCase().replace(/\s*!important/g, '');
  return Object.fromEntries(
    [...rules.matchAll(/([\w-]+)\s*:\s*([^;]+)/g)].map(([, name, value]) => [name, value?.trim()]),
  );
}

const marksOfTags: Record<string, Marks> = {
  b: { bold: true },
  strong: { bold: true },
  th: { bold: true },
  i: { italic: true },
  em: { italic: true },
  u: { underlined: true },
  ins: { underlined: true },
  s: { struck: true },
  strike: { struck: true },
  del: { struck: true },
};

function marksOf(element: HtmlElement, outer: Marks): Marks {
  const { tag, attributes } = element;
  const style = styleOf(element);
  const decoration = style['text-decoration'] ?? '';
  const weight = style['font-weight'];
  const color = colorIn(style.color, attributes.color);
  const background = colorIn(style['background-color'], style.background, attributes.bgcolor);
  const address = tag === 'a' && webAddress(attributes.href);
  const own: Marks = {
    ...marksOfTags[tag],
    ...(weight && { bold: /^(bold|bolder|[6-9]00)$/.test(weight) }),
    ...(style['font-style'] === 'italic' && { italic: true }),
    ...(decoration.includes('underline') && { underlined: true }),
    ...(decoration.includes('line-through') && { struck: true }),
    ...(color && { color }),
    ...(background && { background }),
    ...(address && { address }),
  };
  // The same object keeps text around an element without marks in one piece with it.
  return Object.keys(own).length ? { ...outer, ...own } : outer;
}

function contextIn(element: HtmlElement, outer: Context): Context {
  const { tag, attributes } = element;
  const align = styleOf(element)['text-align'] ?? attributes.align ?? (tag === 'center' ? tag : '');
  return {
    marks: marksOf(element, outer.marks),
    tag: /^(p|h[1-6])$/.test(tag) ? tag : outer.tag,
    align: /^(left|center|right|justify)$/.test(align) ? (align as Align) : outer.align,
  };
}

const isFilled = (node: HtmlNode) => typeof node !== 'string' || node.trim() !== '';

/** Collects the text between two blocks, its white space collapsed as on a web page. */
function createLineWriter() {
  let runs: Run[] = [];
  const write = (text: string, marks: Marks) => {
    const last = runs.at(-1);
    if (last?.marks === marks) last.text += text;
    else runs.push({ text, marks });
  };
  return {
    addText(text: string, marks: Marks) {
      const collapsed = text
        .replace(/[ \t\r\n\f]+/g, ' ')
        // Pasted texts may have no other blanks. Beside a digit they hold an amount together.
        .replace(/([^\d\s])\u00a0(?=[^\d\s])/g, '$1 ');
      const atStart = !runs.length || /[ \n]$/.test(runs.at(-1)!.text);
      const next = atStart ? collapsed.replace(/^ /, '') : collapsed;
      if (next) write(next, marks);
    },
    addBreak(marks: Marks) {
      const last = runs.at(-1);
      if (last) last.text = last.text.replace(/ $/, '');
      write('\n', marks);
    },
    end() {
      const last = runs.at(-1);
      // A break at the end begins no further line; one that stands alone is an empty line.
      const isEmptyLine = runs.length === 1 && last?.text === '\n';
      if (last) last.text = isEmptyLine ? '\u00a0' : last.text.replace(/[ \n]$/, '');
      const written = runs.filter(({ text }) => text);
      runs = [];
      return written;
    },
  };
}

/**
 * Blocks of a page, from top to bottom. Unknown elements keep their text; those named in `leftOut` are dropped with
 * their content.
 */
export function toBlocks(nodes: HtmlNode[], leftOut: readonly string[] = [], start: Context = { marks: {}, tag: '' }) {
  const blocks: Block[] = [];
  const line = createLineWriter();
  const isShown = (node: HtmlNode) =>
    typeof node === 'string' || !(leftOut.includes(node.tag) || styleOf(node).display === 'none');
  const blocksIn = (node: HtmlNode, context: Context) => toBlocks([node], leftOut, { ...context, tag: '' });

  function endLine({ tag, align }: Context) {
    const runs = line.end();
    if (runs.length) blocks.push({ kind: 'text', tag, align, runs });
  }

  function rowsIn(element: HtmlElement, outer: Context): TableCell[][] {
    const rows = element.children.filter((node) => isFilled(node) && isShown(node));
    return rows.flatMap((row) => {
      if (typeof row === 'string') return [[cellOf(row, outer)]];
      if (/^(caption|col|colgroup)$/.test(row.tag)) return [];
      const context = contextIn(row, outer);
      if (/^t(body|foot|head)$/.test(row.tag)) return rowsIn(row, context);
      const cells = row.tag === 'tr' ? row.children.filter((node) => isFilled(node) && isShown(node)) : [row];
      return cells.length ? [cells.map((cell) => cellOf(cell, context))] : [];
    });
  }
  function cellOf(cell: HtmlNode, context: Context): TableCell {
    const { colspan = '1', rowspan = '1' } = typeof cell === 'string' ? {} : cell.attributes;
    return {
      content: blocksIn(cell, context),
      background: typeof cell === 'string' ? undefined : marksOf(cell, context.marks).background,
      columns: Math.min(Math.max(parseInt(colspan, 10) || 1, 1), 50),
      rows: Math.min(Math.max(parseInt(rowspan, 10) || 1, 1), 500),
    };
  }

  function addElement(element: HtmlElement, outer: Context) {
    const { tag, attributes, children } = element;
    const context = contextIn(element, outer);
    const { marks } = context;
    if (tag === 'br') return line.addBreak(marks);
    const addInside = () => children.forEach((child) => add(child, context));
    if (tag !== 'img' && !isBlock(tag)) return addInside();

    endLine(outer);
    if (tag === 'hr') blocks.push({ kind: 'line' });
    else if (tag === 'img') {
      const source = pictureAddress(attributes.src);
      const style = styleOf(element);
      const [width, height] = [style.width ?? attributes.width, style.height ?? attributes.height].map(pointsIn);
      if (source)
        blocks.push({ kind: 'picture', source, label: attributes.alt, width, height, address: marks.address });
    } else if (tag === 'ul' || tag === 'ol') {
      let next = parseInt(attributes.start ?? '1', 10) || 1;
      const entries = children.filter((node) => isFilled(node) && isShown(node));
      const marker = (entry: HtmlNode) => {
        // A list between the entries belongs to the one before.
        if (typeof entry !== 'string' && /^[ou]l$/.test(entry.tag)) return '';
        return tag === 'ol' ? `${next++}.` : '•';
      };
      blocks.push({
        kind: 'list',
        entries: entries.map((entry) => ({ marker: marker(entry), content: blocksIn(entry, context) })),
      });
    } else if (tag === 'table') {
      children
        .filter((child) => typeof child !== 'string' && child.tag === 'caption')
        .forEach((child) => add(child, context));
      const rows = rowsIn(element, context);
      // A table of one cell only frames a page.
      if (rows.flat().length === 1) blocks.push(...rows[0]![0]!.content);
      else if (rows.length) blocks.push({ kind: 'table', rows });
    } else {
      addInside();
      endLine(context);
    }
  }

  function add(node: HtmlNode, context: Context) {
    if (!isShown(node)) return;
    if (typeof node === 'string') line.addText(node, context.marks);
    else addElement(node, context);
  }
  nodes.forEach((node) => add(node, start));
  endLine(start);
  return blocks;
}
