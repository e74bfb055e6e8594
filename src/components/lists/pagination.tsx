import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';

interface PaginationProps {
  currentPage: number;
  totalItems: number;
  itemsPerPage: number;
  onPrevious: () => void;
  onNext: () => void;
  testID?: string;
}

/** Draws nothing for a single page. */
export function Pagination({
  currentPage,
  totalItems,
  itemsPerPage,
  onPrevious,
  onNext,
  testID = 'pagination',
}: PaginationProps) {
  const pageCount = Math.ceil(totalItems / itemsPerPage);
  if (!(pageCount > 1)) return null;
  return (
    <View style={styles.row}>
      <Arrow
        sign="<"
        hint="Önceki sayfa"
        testID={`${testID}-previous-button`}
        disabled={currentPage <= 1}
        onPress={onPrevious}
      />
      <View testID={`${testID}-page-info`} style={styles.page}>
        <Text>{`${currentPage} / ${pageCount}`}</Text>
      </View>
      <Arrow
        sign=">"
        hint="Sonraki sayfa"
        testID={`${testID}-next-button`}
        disabled={currentPage >= pageCount}
        onPress={onNext}
      />
    </View>
  );
}

interface ArrowProps {
  sign: string;
  hint: string;
  testID: string;
  disabled: boolean;
  onPress: () => void;
}

function Arrow({ sign, hint, testID, disabled, onPress }: ArrowProps) {
  return (
    <Touchable
      testID={testID}
      accessibilityHint={hint}
      disabled={disabled}
      onPress={onPress}
      style={[styles.arrow, disabled && styles.disabled]}
    >
      <Text color={colors.white}>{sign}</Text>
    </Touchable>
  );
}

const arrowColors = { enabled: 'rgb(67, 82, 106)', disabled: 'rgb(231, 235, 241)' };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 8, marginTop: 20, marginBottom: 80 },
  arrow: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: arrowColors.enabled,
    borderRadius: 6,
    backgroundColor: arrowColors.enabled,
  },
  disabled: { borderColor: arrowColors.disabled, backgroundColor: colors.white },
  page: {
    width: 70,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    backgroundColor: colors.white,
  },
});
