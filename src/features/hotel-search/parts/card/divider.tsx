import { View } from 'react-native';

import { useHotelTheme } from '@/components/hotel-look';

export function Divider() {
  return <View style={{ height: 1, backgroundColor: useHotelTheme().cardLineColor }} />;
}
