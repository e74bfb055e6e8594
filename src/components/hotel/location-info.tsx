import { Text } from '@/components/text';
import { getResponsiveFontSize } from '@/core/helpers/size';

interface LocationInfoProps {
  cityName?: string;
  areaName?: string;
  areaSubName?: string;
  fontSize?: number;
  textColor?: string;
  testID?: string;
}

export function LocationInfo({ cityName, areaName, areaSubName, fontSize, textColor, testID }: LocationInfoProps) {
  return (
    <Text
      testID={testID}
      fontFamily="regular"
      fontSize={fontSize ?? getResponsiveFontSize(14, 16)}
      color={textColor ?? 'gray'}
    >
      {cityName}
      {!!areaName && ` / ${areaName}`}
      {!!areaSubName && ` / ${areaSubName}`}
    </Text>
  );
}
