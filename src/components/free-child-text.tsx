import { colors } from './colors';
import { Hint } from './hint';
import { IconLabel } from './icon-label';

interface FreeChildTextProps {
  freeChildText: string;
  freeChildInfo?: string;
  isPremium?: boolean;
  color?: string;
  testID: string;
}

export function FreeChildText({
  freeChildText,
  freeChildInfo,
  isPremium,
  color = colors.blue,
  testID,
}: FreeChildTextProps) {
  return (
    <Hint testID={testID} content={freeChildInfo} backgroundColor="#394A5C" opacity={1}>
      <IconLabel icon="2-cocuk-ucretsiz" text={freeChildText} fontSize={11} color={isPremium ? '#fff' : color} />
    </Hint>
  );
}
