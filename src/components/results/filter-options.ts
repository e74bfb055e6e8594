import { withPlainLetters } from '@/core/helpers/text';

/** A group of a filter, an option in it, or one below another option. */
export interface FilterNode<Node> {
  id: string | number;
  name: string;
  children?: readonly Node[];
}

/** Options with others below them take more room. */
export const pageSizeOf = <Node extends FilterNode<Node>>(options: readonly Node[]) =>
  options.some(({ children }) => children?.length) ? 3 : 15;

/** From this many on, the next press shows all. */
const MANY = 40;
/** So few are not worth a press of their own. */
const FEW = 5;

/** How many options the link under a group shows next: some more, all, or the first ones again. */
export function nextCount(shown: number, total: number, pageSize: number) {
  if (shown >= total) return pageSize;
  const more = shown + pageSize;
  return shown < MANY && more < total - FEW ? more : total;
}

const plain = (text: string) => withPlainLetters(text).toLowerCase();

/** Options that hold the text in their own name or in one below it. */
export function findOptions<Node extends FilterNode<Node>>(options: readonly Node[], text: string) {
  const part = plain(text.trim());
  const holds = ({ name, children }: Node): boolean =>
    plain(String(name)).includes(part) || (children ?? []).some(holds);
  return options.filter(holds);
}
