/*
 * Renders a card whose rows fold open and shut to show the details of a booking. A single id in
 * state says which row is open, so opening one closes the other without further work. Closed rows
 * show a short summary, which their content replaces when open.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { Drawing } from '@/icons/drawing';

import { CheckoutCard } from './checkout-card';

export interface BookedDetail {
  /**
   * Serves as React key, as part of the test ids and as the mark of the open row, so it must be
   * unique within the card.
   */
  id: string;
  title: string;
  /** Summary, shown while the row is closed. */
  line: string;
  /** Details, shown while it is open. */
  children: ReactNode;
}

interface BookedDetailsProps {
  /** Heading above the rows. */
  heading: ReactNode;
  rows: BookedDetail[];
  /**
   * Read on the first render only; a later change doesn't move the open row. Without it, or with
   * an id that no row has, all rows start closed.
   */
  openAtFirst?: string;
  testID: string;
}

/** Card with the details of a booking. At most one row is open. */
export function BookedDetails({ heading, rows, openAtFirst, testID }: BookedDetailsProps) {
  const [openId, setOpenId] = useState(openAtFirst);
  return (
    <CheckoutCard style={styles.card}>
      <View style={styles.heading}>{heading}</View>
      {rows.map(({ id, title, line, children }) => {
        const isOpen = id === openId;
        // Pressing the open row clears the id, and pressing another replaces it: with "a" open, a
        // press on "b" leaves only "b" open. Content is mounted only while its row is open, so
        // state held inside it is lost on closing. An empty summary becomes a blank, which keeps
        // the height of its line.
        return (
          <View key={id} testID={`${testID}-${id}-info`} style={styles.row}>
            <Touchable
              testID={`${testID}-${id}-toggle`}
              aria-expanded={isOpen}
              onPress={() => setOpenId(isOpen ? undefined : id)}
              style={styles.toggle}
            >
              <View style={styles.texts}>
                <Text testID={`${testID}-${id}-title`} look="strong">
                  {title}
                </Text>
                {!isOpen && (
                  <Text testID={`${testID}-${id}-subtitle`} look="note" color={colors.hint}>
                    {line || ' '}
                  </Text>
                )}
              </View>
              <Drawing name={isOpen ? 'chevron-up' : 'chevron-down'} width={12} height={12} color={colors.selected} />
            </Touchable>
            {isOpen && <View style={styles.content}>{children}</View>}
          </View>
        );
      })}
    </CheckoutCard>
  );
}

const styles = StyleSheet.create({
  card: { paddingBottom: 4 },
  heading: { gap: 4, paddingBottom: 12 },
  row: { borderTopWidth: 1, borderTopColor: colors.separator },
  toggle: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56, paddingVertical: 10 },
  texts: { flex: 1, gap: 2 },
  content: { paddingBottom: 14 },
});
