import { Hint } from '@/components/hint';
import { IconLabel } from '@/components/icon-label';
import { colors } from '@/components/colors';

const explanation = 'Bu fiyat en uygun saat rotasına göre hesaplanmaktadır. Fiyatlar değişkenlik gösterebilir.';

export function PackageNote({ testID }: { testID: string }) {
  return (
    <Hint testID={`${testID}-package-note`} content={explanation}>
      <IconLabel icon="flight" text="Oda+Uçak+Transfer" color={colors.ink} />
    </Hint>
  );
}
