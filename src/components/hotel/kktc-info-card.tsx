import { StyleSheet } from 'react-native';

import { colors } from '@/components/colors';
import { fonts, Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { navigate } from '@/core/navigation/reference';
import type { CyprusAlert } from '@/core/records/hotel-search';
import { FeaturesSvg, iconOf } from '@/icons/features-svg';

/** What to know before a journey to Northern Cyprus. */
export function KktcInfoCard({ alert }: { alert: CyprusAlert }) {
  const {
    title = 'KKTC Bilgilendirme',
    content = '',
    bgColor = colors.noticeTint,
    titleColor = colors.notice,
    titleIcon,
  } = alert;
  return (
    <Touchable
      testID="kktc-info-card"
      onPress={() => navigate('HotelModal', { screen: 'TextViewScreen', params: { title, content } })}
      style={[styles.box, { backgroundColor: bgColor }]}
    >
      <FeaturesSvg icon={titleIcon ? iconOf(titleIcon) : 'warning-icon'} color={titleColor} />
      <Text look="note" color={titleColor} style={styles.text}>
        {title} Detaylı bilgi için <Text style={[styles.link, { color: titleColor }]}>tıklayınız !</Text>
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', gap: 8, marginVertical: 10, padding: 10, borderRadius: 6 },
  text: { flexShrink: 1 },
  link: { fontFamily: fonts.regular, fontSize: 12, textDecorationLine: 'underline' },
});
