import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useHotelTheme } from '@/components/hotel-look';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import type { GuestComment } from '@/core/records/hotel-page';

import { FOLDED_LENGTH } from '../../logic/guest-comments';

interface CommentItemProps {
  comment: GuestComment;
  testID: string;
}

export function CommentItem({ comment: { comment, user, date }, testID }: CommentItemProps) {
  const theme = useHotelTheme();
  const [isOpen, setIsOpen] = useState(false);
  const isLong = comment.length > FOLDED_LENGTH;
  return (
    <View testID={testID} style={[styles.item, { borderBottomColor: theme.cardLineColor }]}>
      <Text
        numberOfLines={isLong && !isOpen ? 2 : undefined}
        look="body"
        color={theme.textColor}
        style={styles.comment}
      >
        {comment}
      </Text>
      {isLong && (
        <Touchable
          testID={`${testID}-toggle`}
          aria-expanded={isOpen}
          hitSlop={12}
          onPress={() => setIsOpen(!isOpen)}
          style={styles.toggle}
        >
          <Text look="label" color={theme.expandableTextColor}>
            {isOpen ? 'daha az göster' : 'devamını oku'}
          </Text>
        </Touchable>
      )}
      <View style={styles.signature}>
        <Text look="label" color={theme.textColor} style={styles.user}>
          {user || 'Anonim'}
        </Text>
        <Text look="note" color={theme.secondaryTextColor}>
          {date || '-'}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  item: { gap: 6, paddingVertical: 16, borderBottomWidth: 1 },
  comment: { lineHeight: 21 },
  toggle: { alignSelf: 'flex-start' },
  signature: { flexDirection: 'row', alignItems: 'baseline', gap: 12 },
  user: { flexShrink: 1 },
});
