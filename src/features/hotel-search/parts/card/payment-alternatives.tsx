import type { HintProps } from '@/components/fields/hint';
import { IconLabel } from '@/components/hotel/icon-label';
import { getResponsiveFontSize } from '@/core/helpers/size';
import type { IconName } from '@/icons/feature-table';

interface PaymentAlternativesProps extends HintProps {
  icon: IconName;
  text: string;
  color: string;
}

const fontSize = getResponsiveFontSize(12, 14);

export function PaymentAlternatives(props: PaymentAlternativesProps) {
  return <IconLabel {...props} fontSize={fontSize} />;
}
