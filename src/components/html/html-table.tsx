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

/** Scrolls sideways when it needs more room than there is. */
export function HtmlTable({ rows, fontSize = 14, hasOwnColors, draw }: HtmlTableProps) {
  const window = useWindowDimensions();
  const [room, setRoom] = useState(window.width - 40);
  const grid = tableGrid(rows);
  // Two thirds of its height is what a letter takes in a line of words.
  const widths = columnWidths(grid, room, fontSize * 0.66, 2 * PADDING + 1);
  const widthOf = (start: number, columns: number) =>
    widths.slice(start, start + columns).reduce((total, width) => total + width, 0);

  const table = (
    <View style={[styles.table, { width: widthOf(0, widths.length) }]}>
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
      {widthOf(0, widths.length) > room + 1 ? <SidewaysScroll>{table}</SidewaysScroll> : table}
    </View>
  );
}

const styles = StyleSheet.create({
  around: { marginBottom: 8 },
  table: { borderTopWidth: 1, borderLeftWidth: 1, borderColor: colors.line },
  row: { flexDirection: 'row' },
  cell: { padding: PADDING, borderRightWidth: 1, borderBottomWidth: 1, borderColor: colors.line },
});
