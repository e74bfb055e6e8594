import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { colors } from '@/components/colors';
import { Touchable } from '@/components/touchable';
import { Drawing } from '@/icons/drawing';

import { HighlightedText, type Highlight } from './highlighted-text';

interface HighlightedListItemProps {
  name: string;
  /** A smaller line below the name. */
  categoryLabel?: string;
  /** Typed text, marked in both lines. */
  searchText: string;
  /** Look of the marked text. */
  matchStyle?: StyleProp<TextStyle>;
  onPress: () => void;
  icon?: ReactNode;
  testID: string;
}

/** Row of the search screens. */
export function HighlightedListItem({
  name,
  categoryLabel,
  searchText,
  matchStyle = styles.match,
  onPress,
  icon = pin,
  testID,
}: HighlightedListItemProps) {
  const typedWords = searchText.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
  const typed: Highlight = { keywords: [typedWords], style: matchStyle };
  return (
    <Touchable testID={testID} onPress={onPress} style={styles.row}>
      <View style={styles.icon}>{icon}</View>
      <View style={styles.texts}>
        <HighlightedText highlights={[typed]} color={colors.ink}>
          {name}
        </HighlightedText>
        {!!categoryLabel && (
          <HighlightedText highlights={[typed]} fontFamily="regular" fontSize={10} color={colors.hint}>
            {categoryLabel}
          </HighlightedText>
        )}
      </View>
    </Touchable>
  );
}

const pin = <Drawing name="PinIcon" width={16} height={16} color={colors.hint} />;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', minHeight: 44, paddingVertical: 8 },
  icon: { marginTop: 4 },
  texts: { flex: 1, marginLeft: 8 },
  match: { color: colors.selected, fontWeight: '500' },
});
