/*
 * Shows a tinted box with a bell and a fixed text that asks for notifications to be turned on. It
 * takes no props and reacts to no press.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Text } from '@/components/text';
import { FeaturesSvg } from '@/icons/features-svg';

export function NotificationBanner() {
  return (
    <View style={styles.banner}>
      <FeaturesSvg icon="bell-2" width={20} height={20} />
      <Text look="detail" style={styles.text}>
        Üyelere özel indirim ve kampanyalardan haberdar olmak için lütfen bildirimlerinizi açın!
      </Text>
    </View>
  );
}

/**
 * With flex: 1 the text wraps beside the icon instead of running past the edge.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 14,
    borderRadius: 12,
    backgroundColor: colors.noticeTint,
  },
  text: { flex: 1, lineHeight: 19 },
});
