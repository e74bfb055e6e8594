import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { NavigationBar } from '@/components/bars/navigation-bar';
import { colors } from '@/components/colors';
import { Screen } from '@/components/screen';

/** A page of the settings with its cards. */
export function SettingsPage({ title, children }: { title: string; children: ReactNode }) {
  return (
    <Screen
      header={<NavigationBar title={title} isMarginHorizontalAuto />}
      backgroundColor={colors.ground}
      contentStyle={styles.content}
    >
      <View style={styles.column}>{children}</View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingHorizontal: 16 },
  column: { flexGrow: 1, gap: 16, width: '100%', maxWidth: 640 },
});
