import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Picture } from '@/components/picture';
import { Text } from '@/components/text';
import type { HotelListItem } from '@/core/records/hotel-search';
import { settings } from '@/core/settings';

export function HighlightStrip({ style }: { style: NonNullable<HotelListItem['higlightedStyle']> }) {
  return (
    <View style={[styles.strip, { backgroundColor: style.titleBadgeColor }]}>
      <Picture source={style.icon || settings.HIGHLIGHT_PICTURE} contentFit="contain" style={styles.icon} />
      <Text look="label" color={colors.white}>
        {style.text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 8, paddingHorizontal: 16 },
  icon: { width: 18, height: 18 },
});
