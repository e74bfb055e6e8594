import { View } from 'react-native';

import { colors } from '@/components/colors';

/** A line across the page, between two parts of it. */
export function HorizontalSeparator({ color = colors.flightLine }: { color?: string }) {
  return <View style={{ height: 1, backgroundColor: color }} />;
}
