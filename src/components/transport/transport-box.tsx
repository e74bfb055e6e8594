import { useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { formatDate } from '@/components/dates';
import { useShowField } from '@/components/form-scroll';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import type { Journey } from '@/core/records/package-transport';

import type { Direction } from './transport-texts';

interface TransportBoxProps<Option> {
  stay: Journey['stay'];
  direction: Direction;
  /** Stands at the right of the header. */
  aside?: ReactNode;
  options: Option[];
  /** Number of offers shown while the box is folded. */
  foldedCount: number;
  /** Kind of offer, as the texts name it. */
  noun: 'Uçuş' | 'Transfer';
  onSelect: (option: Option) => void;
  renderOption: (option: Option, index: number, select: () => void) => ReactNode;
  testID: string;
}

const FOLDS_MS = 150;

/** Offers for one direction of a package. A choice folds the box. */
export function TransportBox<Option extends object>({
  stay,
  direction,
  aside,
  options,
  foldedCount,
  noun,
  onSelect,
  renderOption,
  testID,
}: TransportBoxProps<Option>) {
  const [isOpen, setIsOpen] = useState(false);
  const header = useRef<View>(null);
  const showField = useShowField();
  const showHeader = useEffectEvent(() => showField(header.current));
  // Folding a long box would leave the traveller far below it. Where the page ends sooner, it first scrolls up by
  // itself.
  useEffect(() => (isOpen ? () => void setTimeout(showHeader, FOLDS_MS) : undefined), [isOpen]);
  const isOutbound = direction === 'outbound';
  const [day, dayText] = isOutbound ? [stay.firstDay, stay.firstDayText] : [stay.endDay, stay.endDayText];

  return (
    <View testID={testID} style={styles.box}>
      <View ref={header} style={styles.header}>
        <View style={styles.way}>
          <Text look="strong" role="heading">
            {isOutbound ? 'Tesise Gidiş' : 'Tesisten Dönüş'}
          </Text>
          <Text look="note">{`${dayText} ${formatDate(day, 'EEEE')}`}</Text>
        </View>
        {aside}
      </View>
      {options.length === 0 && (
        <Text color={colors.hint} style={styles.empty}>
          {`Uygun ${noun.toLowerCase()} bulunamadı.`}
        </Text>
      )}
      {options.slice(0, isOpen ? undefined : foldedCount).map((option, index) =>
        renderOption(option, index, () => {
          onSelect({ ...option });
          setIsOpen(false);
        }),
      )}
      {options.length > foldedCount && (
        <Touchable
          testID={`${testID}-toggle`}
          aria-expanded={isOpen}
          onPress={() => setIsOpen(!isOpen)}
          style={styles.toggle}
        >
          <Text fontFamily="bold" fontSize={13} style={styles.toggleText}>
            {`Daha ${isOpen ? 'Az' : 'Fazla'} ${noun} Gör`}
          </Text>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: 8,
    backgroundColor: colors.white,
    overflow: 'hidden',
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 10,
    paddingHorizontal: 12,
    backgroundColor: colors.tint,
  },
  way: { flex: 1 },
  empty: { padding: 16, textAlign: 'center' },
  toggle: { alignItems: 'center', justifyContent: 'center', minHeight: 44 },
  toggleText: { textDecorationLine: 'underline' },
});
