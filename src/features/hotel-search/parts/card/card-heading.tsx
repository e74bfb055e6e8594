import { StyleSheet, View } from 'react-native';

import type { HotelListItem } from '@/core/records/hotel-search';

import { HotelInfoView } from './hotel-info-view';
import { HotelReviewView } from './hotel-review-view';

interface CardHeadingProps {
  hotel: HotelListItem;
  testID: string;
}

export function CardHeading(props: CardHeadingProps) {
  return (
    <View style={styles.row}>
      <HotelInfoView {...props} />
      {props.hotel.showScore && <HotelReviewView {...props} />}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 8 } });
