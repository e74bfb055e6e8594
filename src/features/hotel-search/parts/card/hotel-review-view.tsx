import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Hint } from '@/components/fields/hint';
import { Text } from '@/components/text';
import type { HotelListItem } from '@/core/records/hotel-search';

import { shownScore } from '../../logic/card-labels';

interface HotelReviewViewProps {
  hotel: HotelListItem;
  isPremium?: boolean;
  testID: string;
}

export function HotelReviewView({ hotel, isPremium, testID }: HotelReviewViewProps) {
  const score = shownScore(hotel);
  const provider = hotel.scoreProvider === 'Google' ? 'Google' : 'ZentraVoya';
  return (
    <View style={styles.column}>
      {!!hotel.commentCount && (
        <Text fontFamily="regular" fontSize={10} color={isPremium ? colors.white : 'rgba(63,83,108,0.8)'}>
          {hotel.commentCount} kullanıcı yorumu
        </Text>
      )}
      {score !== undefined && (
        <Hint
          testID={`${testID}-review-score`}
          explanation={`Değerlendirmeler ${provider} tarafından sağlanmaktadır`}
          style={[styles.box, isPremium && styles.premium]}
        >
          <Text fontFamily="bold" fontSize={12} color={colors.white}>
            {score}/10
          </Text>
        </Hint>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'flex-end', gap: 4 },
  box: { paddingVertical: 3, paddingHorizontal: 8, borderRadius: 6, backgroundColor: colors.blue },
  premium: { backgroundColor: 'rgba(0,62,105,0.63)' },
});
