import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Text } from '@/components/text';
import { FeaturesSvg } from '@/icons/features-svg';

/** Shown when no package was found: a room can still be booked alone. */
export function NoPackages() {
  return (
    <View style={styles.box}>
      <FeaturesSvg icon="fly-room" width={40} height={25} />
      <Text style={styles.text}>
        Aradığınız kriterlere uygun &quot;Kazandıran Paket&quot; bulunamadı. Sadece Oda sekmesinden oda seçimi yapıp
        ödeme adımında ulaşım ekleyerek tatilinizi satın alabilirsiniz.
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 16,
    borderRadius: 8,
    backgroundColor: colors.tint,
  },
  text: { width: '80%' },
});
