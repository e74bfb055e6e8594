import { withPlainLetters } from '@/core/helpers/text';

/** Group of a filter, option in it, or option below another one. */
export interface FilterNode<Node> {
  id: string | number;
  name: string;
  children?: readonly Node[] | null;
}

/** Number of options shown at a time: fewer where they have others below them. */
export const pageSizeOf = <Node extends FilterNode<Node>>(options: readonly Node[]) =>
  options.some(({ children }) => children?.length) ? 3 : 15;

/** From this many shown options on, the next press shows all. */
const MANY = 40;
/** So few remaining options are shown at once. */
const FEW = 5;

/** Number of options that the link under a group shows next: some more, all, or the first ones again. */
export function nextCount(shown: number, total: number, pageSize: number) {
  if (shown >= total) return pageSize;
  const more = shown + pageSize;
  return shown < MANY && more < total - FEW ? more : total;
}

const plain = (text: string) => withPlainLetters(text).toLowerCase();

/** Options whose own name, or one below it, holds the text. */
export function findOptions<Node extends FilterNode<Node>>(options: readonly Node[], text: string) {
  const part = plain(text.trim());
  const holds = ({ name = '', children }: Node): boolean => plain(name).includes(part) || (children ?? []).some(holds);
  return options.filter(holds);
}
