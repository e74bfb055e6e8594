import type { Block, TableCell } from './html-blocks';

export interface PlacedCell extends TableCell {
  column: number;
}

export interface TableGrid {
  columnCount: number;
  rows: PlacedCell[][];
}

/** Puts each cell into its column. Below a cell that spans several rows lie empty ones. */
export function tableGrid(rows: TableCell[][]): TableGrid {
  /** Rows that the cell above still spans, for each column. */
  const taken: number[] = [];
  const placed = rows.map((row) => {
    const cells: PlacedCell[] = [];
    let column = 0;
    const passTaken = () => {
      for (; taken[column]; column++) {
        taken[column]!--;
        cells.push({ column, columns: 1, rows: 1, content: [] });
      }
    };
    for (const cell of row) {
      passTaken();
      cells.push({ ...cell, column });
      for (const end = column + cell.columns; column < end; column++) taken[column] = cell.rows - 1;
    }
    for (; column < taken.length; column++) passTaken();
    return cells;
  });
  return { columnCount: taken.length, rows: placed };
}

/** Room for a picture that tells no size, in letters. */
const PICTURE = 'x'.repeat(10);

/** Lines of text in a cell. */
const linesIn = (blocks: Block[]): string[] =>
  blocks.flatMap((block) => {
    if (block.kind === 'text') return block.runs.reduce((line, { text }) => line + text, '').split('\n');
    if (block.kind === 'list') return block.entries.flatMap(({ content }) => linesIn(content));
    // Cells within cells would have to be scrolled if a row were broken.
    if (block.kind === 'table')
      return block.rows.map((row) =>
        row
          .flatMap(({ content }) => linesIn(content))
          .join('  ')
          .replace(/\s/g, '_'),
      );
    return block.kind === 'picture' ? PICTURE : [];
  });

const longest = (texts: string[]) => texts.reduce((most, { length }) => Math.max(most, length), 0);

/** Longer words, such as addresses, are broken. */
const LONGEST_WORD = 20;
/** Most letters of a line in a table that has to be scrolled. */
const LONGEST_LINE = 24;

const sum = (numbers: number[]) => numbers.reduce((total, next) => total + next, 0);

/** Widths by content. Where not even single words fit side by side, the table is wider than the screen. */
export function columnWidths({ columnCount, rows }: TableGrid, room: number, letterWidth: number, padding: number) {
  // A cell that spans several columns only widens them where they leave it too little room.
  const cells = rows.flat().filter(({ content }) => content.length);
  cells.sort((one, other) => one.columns - other.columns);
  const isUsed = Array.from({ length: columnCount }, (_, column) => rows.flat().some((cell) => cell.column === column));

  /** Widths at which each cell's text has so many letters in a line. */
  function widthsFor(lettersOf: (lines: string[]) => number) {
    const widths = isUsed.map(() => 0);
    for (const { column, columns, content } of cells) {
      const spanned = isUsed.flatMap((used, index) =>
        used && index >= column && index < column + columns ? index : [],
      );
      const wanted = lettersOf(linesIn(content)) * letterWidth + padding;
      const lacking = Math.max(0, wanted - sum(spanned.map((index) => widths[index]!)));
      for (const index of spanned) widths[index]! += lacking / spanned.length;
    }
    return widths;
  }
  const leastWith = (picture: string) =>
    widthsFor((lines) =>
      Math.min(LONGEST_WORD, longest(lines.flatMap((line) => line.replaceAll(PICTURE, picture).split(/\s/)))),
    );
  let least = leastWith(PICTURE);
  // Pictures shrink before a table has to be scrolled.
  for (let letters = 9; letters >= 4 && sum(least) > room; letters--) least = leastWith('x'.repeat(letters));
  const whole = widthsFor(longest);
  const [leastSum, wholeSum] = [sum(least), sum(whole)];
  if (wholeSum <= room) return whole.map((width) => (width * room) / wholeSum);
  if (leastSum > room) return widthsFor((lines) => Math.min(LONGEST_LINE, longest(lines)));
  const share = (room - leastSum) / (wholeSum - leastSum);
  return least.map((width, column) => width + (whole[column]! - width) * share);
}
