/*
 * Draws a row of the menu's submenu and, by rendering itself once more, the second level beneath
 * it. `rowForm` picks among three forms: a line with a count, a row with a picture that leads to a
 * page, or a header that unfolds. Each row remembers for itself whether it is unfolded, so several
 * may be open at once.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Picture } from '@/components/picture';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import type { CategorySubmenuItem } from '@/core/records/start-up';
import { Drawing } from '@/icons/drawing';

import { rowForm } from '../logic/menu-rows';

interface SubmenuItemProps {
  item: CategorySubmenuItem;
  /** Title of the top entry. */
  categoryTitle: string;
  /**
   * Decided by the top entry and passed unchanged to the second level.
   */
  hasTotals: boolean;
  /**
   * Set on the nested rows; it keeps `rowForm` from answering 'header' again, which ends the
   * recursion at two levels.
   */
  isSecondLevel?: boolean;
  onOpenPage: (url?: string) => void;
  testID: string;
}

export function SubmenuItem(props: SubmenuItemProps) {
  const { item, categoryTitle, hasTotals, isSecondLevel = false, onOpenPage, testID } = props;
  // Must stay above the early return below, since hooks have to run in the same order on each
  // render.
  const [isUnfolded, setIsUnfolded] = useState(false);
  const { title = '', image, url, totalResult = 0, submenu = [] } = item;
  const form = rowForm(item, hasTotals, isSecondLevel);
  const openPage = () => onOpenPage(url);

  // With 12 results under 'Kültür Turları' the right side reads '12 Kültür Turları'; a missing
  // total reads as 0.
  if (form === 'count') {
    return (
      <Touchable testID={testID} onPress={openPage} style={styles.row}>
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        <Text numberOfLines={1} look="caption" color={colors.hint} style={styles.total}>
          {`${totalResult} ${categoryTitle}`}
        </Text>
      </Touchable>
    );
  }

  const isHeader = form === 'header';
  // Pressing a header just folds or unfolds it, so its own page is reached through the 'Tümünü
  // Gör' row at the end. For nested rows `props` is spread first, so that the entry, level and
  // test id after it win.
  return (
    <>
      <Touchable
        testID={testID}
        aria-expanded={isHeader ? isUnfolded : undefined}
        onPress={isHeader ? () => setIsUnfolded(!isUnfolded) : openPage}
        style={styles.row}
      >
        <Picture source={image} contentFit="cover" style={styles.picture} />
        <Text style={styles.title}>{title}</Text>
        {isHeader && <Drawing name={isUnfolded ? 'chevron-up' : 'chevron-down'} width={12} color={colors.ink} />}
      </Touchable>
      {isHeader && isUnfolded && (
        <View style={styles.level}>
          {submenu.map((entry, index) => (
            <SubmenuItem
              {...props}
              key={entry.id ?? `${entry.title}-${index}`}
              item={entry}
              isSecondLevel
              testID={`${testID}-sub-${index}`}
            />
          ))}
          <Touchable testID={`${testID}-all`} onPress={openPage} style={styles.row}>
            <Text look="strong" color={colors.accent}>
              Tümünü Gör
            </Text>
          </Touchable>
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48 },
  picture: { width: 36, height: 36, borderRadius: 18, backgroundColor: colors.picture },
  title: { flex: 1 },
  total: { maxWidth: '50%' },
  level: { paddingLeft: 12, borderTopWidth: 1, borderBottomWidth: 1, borderColor: colors.line },
});
