import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';

import { useHotelTheme } from '@/components/hotel-look';

// eslint-disable-next-line no-restricted-syntax -- the upper end of this gradient alone
const dusk = 'rgba(31, 34, 53, 0.1)';

/** A gradient that fades a picture into the page below it. */
export function PremiumVeil() {
  const { primaryColor, backgroundColor } = useHotelTheme();
  return <LinearGradient colors={[dusk, primaryColor, backgroundColor]} style={StyleSheet.absoluteFill} />;
}
