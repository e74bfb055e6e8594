import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Hint } from '@/components/fields/hint';
import { useHotelTheme } from '@/components/hotel-look';
import { Text } from '@/components/text';
import type { HotelListItem } from '@/core/records/hotel-search';

import { shownScore } from '../../logic/card-labels';

interface HotelReviewViewProps {
  hotel: HotelListItem;
  testID: string;
}

export function HotelReviewView({ hotel, testID }: HotelReviewViewProps) {
  const { isPremium, textColor, primaryColor } = useHotelTheme();
  const score = shownScore(hotel);
  const provider = hotel.scoreProvider === 'Google' ? 'Google' : 'ZentraVoya';
  return (
    <View style={styles.column}>
      {!!hotel.commentCount && (
        <Text fontFamily="regular" fontSize={10} color={isPremium ? textColor : colors.inkSoft}>
          {hotel.commentCount} kullanıcı yorumu
        </Text>
      )}
      {score !== undefined && (
        <Hint
          testID={`${testID}-review-score`}
          explanation={`Değerlendirmeler ${provider} tarafından sağlanmaktadır`}
          style={[styles.box, { backgroundColor: primaryColor }]}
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
  box: { paddingVertical: 3, paddingHorizontal: 8, borderRadius: 6 },
});
