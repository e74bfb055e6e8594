import { View } from 'react-native';

import { Text } from '@/components/text';
import {
  getResponsiveFontSize,
  getResponsiveHeight,
  getResponsiveSpacing,
  getResponsiveWidth,
} from '@/core/helpers/size';

interface MealTypeBadgeProps {
  mealType: string;
  color?: string;
  /** Position of the badge in its row; the first keeps the others at a distance. */
  index?: number;
  testID?: string;
}

const badgeColors = { ground: 'rgba(207, 212, 218, 0.4)', text: 'rgba(63, 83, 108, 0.9)' };

export function MealTypeBadge({ mealType, color = badgeColors.ground, index = 0, testID }: MealTypeBadgeProps) {
  return (
    <View
      testID={testID}
      style={{
        alignSelf: 'flex-start',
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor: color,
        borderRadius: getResponsiveSpacing(4, 6),
        height: getResponsiveHeight(19, 24),
        minWidth: getResponsiveWidth(60, 80),
        maxWidth: '100%',
        paddingHorizontal: getResponsiveSpacing(6.5, 8),
        paddingVertical: getResponsiveSpacing(1, 2),
        marginRight: index === 0 ? getResponsiveSpacing(10, 15) : 0,
      }}
    >
      <Text numberOfLines={1} fontFamily="semibold" fontSize={getResponsiveFontSize(10, 12)} color={badgeColors.text}>
        {mealType}
      </Text>
    </View>
  );
}
