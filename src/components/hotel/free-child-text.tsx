import { colors } from '@/components/colors';
import { useHotelTheme } from '@/components/hotel-look';

import { IconLabel } from './icon-label';

interface FreeChildTextProps {
  freeChildText: string;
  freeChildInfo?: string;
  /** Colour for hotels that aren't premium. */
  color?: string;
  testID?: string;
}

export function FreeChildText({ freeChildText, freeChildInfo, color, testID }: FreeChildTextProps) {
  const { isPremium, accentColor } = useHotelTheme();
  return (
    <IconLabel
      testID={testID}
      icon="2-cocuk-ucretsiz"
      text={freeChildText}
      fontSize={11}
      color={(!isPremium && color) || accentColor}
      explanation={freeChildInfo}
      backgroundColor={colors.explanation}
      opacity={1}
    />
  );
}
