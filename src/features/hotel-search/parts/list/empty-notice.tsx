import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { useHotelTheme } from '@/components/hotel-look';
import { Text } from '@/components/text';
import { FeaturesSvg } from '@/icons/features-svg';

export function EmptyNotice({ hasPackages }: { hasPackages: boolean }) {
  const { emptyTextColor } = useHotelTheme();
  if (hasPackages) {
    return (
      <View style={styles.packages}>
        <FeaturesSvg icon="fly-room" width={40} height={25} />
        <Text style={styles.packagesText}>
          Aradığınız kriterlere uygun &quot;Kazandıran Paket&quot; bulunamadı. Sadece Oda sekmesinden oda seçimi yapıp
          ödeme adımında ulaşım ekleyerek tatilinizi satın alabilirsiniz.
        </Text>
      </View>
    );
  }
  return (
    <View style={styles.nothing}>
      <FeaturesSvg icon="frame" width={48} height={48} />
      <Text color={emptyTextColor} style={styles.centred}>
        Aradığınız kriterlere göre sonuç bulunamadı
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  packages: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 16,
    borderRadius: 8,
    backgroundColor: colors.tint,
  },
  packagesText: { width: '80%' },
  nothing: { alignItems: 'center', gap: 16, marginTop: 44 },
  centred: { textAlign: 'center' },
});
