/*
 * Frames a settings page with a titled navigation bar and a single column for its cards. It keeps
 * no state.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { NavigationBar } from '@/components/bars/navigation-bar';
import { colors } from '@/components/colors';
import { Column } from '@/components/column';
import { Screen } from '@/components/screen';

/** A page of the settings with its cards. */
export function SettingsPage({ title, children }: { title: string; children: ReactNode }) {
  return (
    <Screen
      header={<NavigationBar title={title} isMarginHorizontalAuto />}
      backgroundColor={colors.ground}
      contentStyle={styles.content}
    >
      <Column style={styles.column}>{children}</Column>
    </Screen>
  );
}

/**
 * flexGrow lets the column take up height that its container has left, so few cards don't shrink
 * it.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: 16 },
  column: { flexGrow: 1 },
});
