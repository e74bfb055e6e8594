import type { Block, TableCell } from './html-blocks';

export interface PlacedCell extends TableCell {
  column: number;
}

export interface TableGrid {
  columnCount: number;
  rows: PlacedCell[][];
}

/** Where each cell stands. Below one that reaches over several rows lie empty ones, so that the columns stay in line. */
export function tableGrid(rows: TableCell[][]): TableGrid {
  /** How many more rows the cell above takes, for each column. */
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

/** The lines of what a cell shows. */
const linesIn = (blocks: Block[]): string[] =>
  blocks.flatMap((block) => {
    if (block.kind === 'text') return block.runs.reduce((line, { text }) => line + text, '').split('\n');
    if (block.kind === 'list') return block.entries.flatMap(({ content }) => linesIn(content));
    return [];
  });

const longest = (texts: string[]) => texts.reduce((most, { length }) => Math.max(most, length), 0);

/** A longer word is broken: an address, say. */
const LONGEST_WORD = 20;
/** Lines in a table that has to be scrolled anyway are no longer than that. */
const LONGEST_LINE = 24;

const sum = (numbers: number[]) => numbers.reduce((total, next) => total + next, 0);

/**
 * The columns share the room by what stands in them. Where not even single words fit side by side, the table is wider
 * than the room.
 */
export function columnWidths({ columnCount, rows }: TableGrid, room: number, letterWidth: number, padding: number) {
  // A cell over several columns only widens them where the others leave it too little room.
  const cells = rows.flat().filter(({ content }) => content.length);
  cells.sort((one, other) => one.columns - other.columns);
  const isUsed = Array.from({ length: columnCount }, (_, column) => rows.flat().some((cell) => cell.column === column));

  /** Widths in which each cell's text has so many letters side by side. */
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
  const least = widthsFor((lines) => Math.min(LONGEST_WORD, longest(lines.flatMap((line) => line.split(/\s/)))));
  const whole = widthsFor(longest);
  const [leastSum, wholeSum] = [sum(least), sum(whole)];
  if (wholeSum <= room) return whole.map((width) => (width * room) / wholeSum);
  if (leastSum > room) return widthsFor((lines) => Math.min(LONGEST_LINE, longest(lines)));
  const share = (room - leastSum) / (wholeSum - leastSum);
  return least.map((width, column) => width + (whole[column]! - width) * share);
}
