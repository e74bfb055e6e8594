import { useState, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { colors } from '@/components/colors';
import { SidewaysScroll } from '@/components/lists/sideways-scroll';

import type { Block, TableCell } from './html-blocks';
import { columnWidths, tableGrid } from './table-grid';

interface HtmlTableProps {
  rows: TableCell[][];
  fontSize?: number;
  hasOwnColors?: boolean;
  draw: (content: Block[]) => ReactNode;
}

const PADDING = 8;
const BORDER = 1;

/** Table that scrolls sideways when it is wider than the screen. */
export function HtmlTable({ rows, fontSize = 14, hasOwnColors, draw }: HtmlTableProps) {
  const window = useWindowDimensions();
  const [room, setRoom] = useState(window.width - 40);
  const grid = tableGrid(rows);
  const free = room - BORDER;
  // A letter is about two thirds as wide as its font size.
  const widths = columnWidths(grid, free, fontSize * 0.66, 2 * PADDING + BORDER);
  const widthOf = (start: number, columns: number) =>
    widths.slice(start, start + columns).reduce((total, next) => total + next, 0);
  const width = widthOf(0, widths.length);

  const table = (
    <View style={[styles.table, { width: width + BORDER }]}>
      {grid.rows.map((cells, row) => (
        <View key={row} style={styles.row}>
          {cells.map(({ column, columns, content, background }) => (
            <View
              key={column}
              style={[
                styles.cell,
                { width: widthOf(column, columns) },
                hasOwnColors && background && { backgroundColor: background },
              ]}
            >
              {draw(content)}
            </View>
          ))}
        </View>
      ))}
    </View>
  );
  return (
    <View style={styles.around} onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)}>
      {width > free + 1 ? <SidewaysScroll>{table}</SidewaysScroll> : table}
    </View>
  );
}

const styles = StyleSheet.create({
  around: { marginBottom: 8 },
  table: { borderTopWidth: BORDER, borderLeftWidth: BORDER, borderColor: colors.line },
  row: { flexDirection: 'row' },
  cell: { padding: PADDING, borderRightWidth: BORDER, borderBottomWidth: BORDER, borderColor: colors.line },
});
