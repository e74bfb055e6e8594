import { View } from 'react-native';

import { Text } from '@/components/text';
import { FeaturesSvg } from '@/icons/features-svg';

import type { HotelListStyle } from './hotel-list-style';

export function EmptyNotice({ hasPackages, styles }: { hasPackages: boolean; styles: HotelListStyle }) {
  if (hasPackages) {
    return (
      <View style={styles.emptyPackages}>
        <FeaturesSvg icon="fly-room" width={40} height={25} />
        <Text style={styles.emptyPackagesText}>
          Aradığınız kriterlere uygun &quot;Kazandıran Paket&quot; bulunamadı. Sadece Oda sekmesinden oda seçimi yapıp
          ödeme adımında ulaşım ekleyerek tatilinizi satın alabilirsiniz.
        </Text>
      </View>
    );
  }
  return (
    <View style={styles.empty}>
      <FeaturesSvg icon="frame" width={48} height={48} />
      <Text style={styles.emptyText}>Aradığınız kriterlere göre sonuç bulunamadı</Text>
    </View>
  );
}
