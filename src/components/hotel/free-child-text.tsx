import { colors } from '@/components/colors';

import { IconLabel } from './icon-label';

interface FreeChildTextProps {
  freeChildText: string;
  freeChildInfo?: string;
  isPremium?: boolean;
  color?: string;
  testID?: string;
}

export function FreeChildText(props: FreeChildTextProps) {
  const { freeChildText, freeChildInfo, isPremium, color = colors.blue, testID } = props;
  return (
    <IconLabel
      testID={testID}
      icon="2-cocuk-ucretsiz"
      text={freeChildText}
      fontSize={11}
      color={isPremium ? colors.white : color}
      explanation={freeChildInfo}
      backgroundColor="#394A5C"
      opacity={1}
    />
  );
}
