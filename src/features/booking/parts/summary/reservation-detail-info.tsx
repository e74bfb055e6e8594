/*
 * Shows what was booked, as a small photo beside the name for a hotel, or as a wide photo with the
 * name and the hotels below it for a tour. The link to the features depends on its handler alone,
 * so it can appear with either type.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Picture } from '@/components/picture';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { getURIHotelCard } from '@/core/helpers/photos';

interface ReservationDetailInfoProps {
  /** Kind of product. A tour without a picture has nothing to show. */
  type: 'hotel' | 'tour';
  roomName: string;
  /**
   * A hotel passes it through getURIHotelCard, a tour uses it as it is. An empty string counts as
   * no picture.
   */
  imageUrl?: string;
  onShowFeatures?: () => void;
  /** Hotels of a tour. */
  hotels?: string[];
}

/** Booked room or tour. */
export function ReservationDetailInfo({
  type,
  roomName,
  imageUrl,
  onShowFeatures,
  hotels = [],
}: ReservationDetailInfoProps) {
  // A hotel without a picture still shows its name. For a tour, the picture decides over name and
  // hotels too. The hotels ['A', 'B'] read 'Konaklama: A, B'; the label is a string in braces
  // because JSX would drop its trailing space at the line end.
  return (
    <View style={styles.column}>
      {type === 'hotel' && (
        <View style={styles.room}>
          {!!imageUrl && <Picture source={getURIHotelCard(imageUrl)} contentFit="cover" style={styles.roomPhoto} />}
          <Text style={styles.roomName}>{roomName}</Text>
        </View>
      )}
      {type === 'tour' && !!imageUrl && (
        <>
          <Picture source={imageUrl} contentFit="cover" style={styles.tourPhoto} />
          <Text>{roomName}</Text>
          {hotels.length > 0 && (
            <Text look="prose">
              <Text fontFamily="bold" fontSize={13}>
                {'Konaklama: '}
              </Text>
              {hotels.join(', ')}
            </Text>
          )}
        </>
      )}
      {onShowFeatures && (
        <Touchable testID="reservation-detail-features-link" hitSlop={8} onPress={onShowFeatures} style={styles.link}>
          <Text look="detail" color={colors.selected} style={styles.underlined}>
            Tüm Özellikleri Gör
          </Text>
        </Touchable>
      )}
    </View>
  );
}

/**
 * The tour photo is half as high as it is wide: 300 wide gives 150.
 */
const styles = StyleSheet.create({
  column: { gap: 10 },
  room: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  roomPhoto: { width: '40%', height: 67, borderRadius: 6, backgroundColor: colors.picture },
  roomName: { flex: 1 },
  tourPhoto: { width: '100%', aspectRatio: 2, borderRadius: 6, backgroundColor: colors.picture },
  link: { alignSelf: 'flex-start' },
  underlined: { textDecorationLine: 'underline' },
});
