/*
 * Draws a centred notice with a frame drawing above the text it is given. The wording is the
 * caller's, while the text colour comes from the hotel theme.
 */
import { StyleSheet, View } from 'react-native';

import { useHotelTheme } from '@/components/hotel-look';
import { Text } from '@/components/text';
import { FeaturesSvg } from '@/icons/features-svg';

/** Shown in place of the rows when a search finds none. */
export function EmptyNotice({ text }: { text: string }) {
  return (
    <View style={styles.block}>
      <FeaturesSvg icon="frame" width={48} height={48} />
      <Text color={useHotelTheme().emptyTextColor} style={styles.text}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 16, marginTop: 44 },
  text: { textAlign: 'center' },
});
