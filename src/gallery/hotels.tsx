import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { FreeChildText } from '@/components/hotel/free-child-text';
import { IconLabel } from '@/components/hotel/icon-label';
import { LoyaltyBadge } from '@/components/hotel/loyalty-badge';
import { MealTypeBadge } from '@/components/hotel/meal-type-badge';
import { PriceBadge } from '@/components/hotel/price-badge';
import { HotelLook, useHotelTheme } from '@/components/hotel-look';

import type { Examples } from './example';

function Marks() {
  const { isPremium, accentColor, backgroundColor } = useHotelTheme();
  return (
    <View style={[styles.card, { backgroundColor }]}>
      {!isPremium && <MealTypeBadge mealType="Ultra Her Şey Dahil" />}
      <FreeChildText freeChildText="0-6 ve 7-12 Yaş Arası 2 Çocuk Ücretsiz, Üçüncü Çocuk İndirimli" />
      <IconLabel icon="kum-cakil-plaj" text="Kum ve Çakıl Plaj" color={accentColor} />
      <IconLabel icon="aquapark" text="Aquapark" color={accentColor} />
      <LoyaltyBadge cards={[{ type: 'loyalty', text: '1000' }]} testID="points" />
      <PriceBadge type="bestPrice" />
      <PriceBadge type="stayPay" label="7 Gece Kal 6 Gece Öde" />
    </View>
  );
}

export const examples: Examples = {
  'Marks of a hotel': Marks,
  'Marks of a premium hotel': () => (
    <HotelLook isPremium>
      <Marks />
    </HotelLook>
  ),
};

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 16,
    padding: 16,
    borderWidth: 1,
    borderColor: colors.cardLine,
    borderRadius: 12,
  },
});
