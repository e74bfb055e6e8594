/*
 * Frames its children in a card with an optional heading row. The row appears for a title or an
 * edit handler, and the edit link just for a handler, so a section without onEditPress is
 * read-only.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/card';
import { colors } from '@/components/colors';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';

interface FormSectionProps {
  title?: string;
  /** Shows the link "Düzenle". */
  onEditPress?: () => void;
  /**
   * Also the stem of the edit link's id: 'account-personal' gives 'account-personal-edit-button'.
   * Sections without it share 'form-section-edit-button'.
   */
  testID?: string;
  children: ReactNode;
}

export function FormSection({ title, onEditPress, testID, children }: FormSectionProps) {
  return (
    <Card testID={testID}>
      {(title || onEditPress) && (
        <View style={styles.heading}>
          <Text role="heading" look="heading" style={styles.title}>
            {title}
          </Text>
          {onEditPress && (
            <Touchable
              testID={`${testID ?? 'form-section'}-edit-button`}
              accessibilityRole="link"
              hitSlop={12}
              onPress={onEditPress}
            >
              <Text color={colors.selected} style={styles.link}>
                Düzenle
              </Text>
            </Touchable>
          )}
        </View>
      )}
      {children}
    </Card>
  );
}

/**
 * The title takes the free width, which pushes the edit link to the right edge.
 */
const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderBottomColor: colors.separator,
  },
  title: { flex: 1 },
  link: { textDecorationLine: 'underline' },
});
