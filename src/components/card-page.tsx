/*
 * Lays out a titled page: a navigation bar as the header, and the children in one column on the
 * tinted ground.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { NavigationBar } from './bars/navigation-bar';
import { colors } from './colors';
import { Column } from './column';
import { Screen } from './screen';

export function CardPage({ title, children }: { title: string; children: ReactNode }) {
  return (
    <Screen
      header={<NavigationBar title={title} isMarginHorizontalAuto />}
      backgroundColor={colors.ground}
      scrollProps={{ showsVerticalScrollIndicator: false }}
      contentStyle={styles.content}
    >
      <Column style={styles.column}>{children}</Column>
    </Screen>
  );
}

/**
 * The side padding belongs to the content, not to the column, so children need no side margins of
 * their own.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: 16 },
  column: { flexGrow: 1 },
});
