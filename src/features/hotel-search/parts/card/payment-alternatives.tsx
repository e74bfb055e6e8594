import { IconLabel } from '@/components/icon-label';
import { getResponsiveFontSize } from '@/core/helpers/size';

interface PaymentAlternativesProps {
  icon: string;
  text: string;
  color: string;
}

const fontSize = getResponsiveFontSize(12, 14);

export function PaymentAlternatives(props: PaymentAlternativesProps) {
  return <IconLabel {...props} fontSize={fontSize} />;
}
