import { colors } from '@/components/colors';
import { IconLabel } from '@/components/hotel/icon-label';

export function PackageNote({ testID }: { testID: string }) {
  return (
    <IconLabel
      testID={`${testID}-package-note`}
      icon="flight"
      text="Oda+Uçak+Transfer"
      color={colors.ink}
      explanation="Bu fiyat en uygun saat rotasına göre hesaplanmaktadır. Fiyatlar değişkenlik gösterebilir."
    />
  );
}
