/*
 * Draws a top entry of the category menu and, while it is open, a panel with its submenu rows. The
 * entry keeps no state: the parent says whether it is open and decides what a press does. Presses
 * on the rows inside go straight to `onOpenPage`.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Picture } from '@/components/picture';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import type { CategoryMenuItem } from '@/core/records/start-up';
import { Drawing } from '@/icons/drawing';

import { showsTotals } from '../logic/menu-rows';

import { SubmenuItem } from './submenu-item';

interface CategoryItemProps {
  category: CategoryMenuItem;
  isOpen: boolean;
  onPress: () => void;
  onOpenPage: (url?: string) => void;
  /**
   * Also the prefix for the rows inside: 'category-item-2' gives 'category-item-2-submenu-0'.
   */
  testID: string;
}

export function CategoryItem({ category, isOpen, onPress, onOpenPage, testID }: CategoryItemProps) {
  // A missing submenu counts as an empty one: no chevron is drawn and `aria-expanded` stays unset.
  const { title = '', icon, submenu = [] } = category;
  // The panel is unmounted when closed, so rows unfolded inside it are folded again at the next
  // opening.
  return (
    <>
      <Touchable
        testID={testID}
        aria-expanded={submenu.length ? isOpen : undefined}
        onPress={onPress}
        style={styles.row}
      >
        {!!icon && <Picture source={icon} contentFit="contain" style={styles.icon} />}
        <Text fontSize={16} style={styles.title}>
          {title}
        </Text>
        {submenu.length > 0 && <Drawing name={isOpen ? 'chevron-up' : 'chevron-down'} width={14} color={colors.ink} />}
      </Touchable>
      {isOpen && (
        <View style={styles.panel}>
          {submenu.map((entry, index) => (
            <SubmenuItem
              key={entry.id ?? index}
              item={entry}
              categoryTitle={title}
              hasTotals={showsTotals(category)}
              onOpenPage={onOpenPage}
              testID={`${testID}-submenu-${index}`}
            />
          ))}
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56, paddingHorizontal: 20 },
  icon: { width: 20, height: 14 },
  title: { flex: 1 },
  panel: { paddingVertical: 8, paddingHorizontal: 20, backgroundColor: colors.ground },
});
