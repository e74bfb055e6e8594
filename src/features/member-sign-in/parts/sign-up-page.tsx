/*
 * Puts the content of a sign-up screen into a single `Card` beneath the given header, with an
 * optional explanation on top.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Card } from '@/components/card';
import { colors } from '@/components/colors';
import { Screen } from '@/components/screen';
import { Text } from '@/components/text';

interface SignUpPageProps {
  header: ReactNode;
  explanation?: string;
  children: ReactNode;
}

export function SignUpPage({ header, explanation, children }: SignUpPageProps) {
  // The explanation is skipped only when it is `undefined`, so screens that write their own text
  // simply don't pass it.
  return (
    <Screen header={header} backgroundColor={colors.ground} contentStyle={styles.content}>
      <Card style={styles.card}>
        {explanation !== undefined && <Text style={styles.explanation}>{explanation}</Text>}
        {children}
      </Card>
    </Screen>
  );
}

/**
 * Full width up to 560, then centred.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingHorizontal: 16, paddingTop: 16 },
  card: { width: '100%', maxWidth: 560, gap: 12 },
  explanation: { lineHeight: 21 },
});
