import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { navigate } from '@/core/navigation/reference';
import type { HotelListItem } from '@/core/records/hotel-search';

export function HotelListCard({ data, testID }: { data: HotelListItem; testID: string; [key: string]: unknown }) {
  return (
    <Touchable
      testID={testID}
      onPress={() => navigate('HotelStack', { screen: 'HotelDetailScreen', params: { id: data.id, hotelName: data.hotelName, fromList: true } })}
      style={{ height: 420, marginBottom: 20, padding: 16, borderWidth: 1, borderColor: '#ccc', borderRadius: 12 }}
    >
      <Text>{data.hotelName}</Text>
    </Touchable>
  );
}

export const PremiumHotelCard = HotelListCard;
