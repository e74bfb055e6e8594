import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { colors } from '@/components/colors';
import { Hint, type HintProps } from '@/components/fields/hint';
import { useHotelTheme } from '@/components/hotel-look';
import { Text } from '@/components/text';
import { getResponsiveFontSize, getResponsiveWidth } from '@/core/helpers/size';
import type { IconName } from '@/icons/feature-table';
import { FeaturesSvg } from '@/icons/features-svg';

interface Kind {
  icon?: IconName;
  premiumIcon?: IconName;
  iconColor?: string;
  label?: string;
  boxColor?: string;
  lineHeight?: number;
}

const boxColors = {
  bestPrice: 'rgb(249, 213, 194)',
  member: 'rgb(232, 245, 233)',
  memberIcon: '#388E3C',
  stayPay: 'rgb(240, 241, 245)',
  other: 'rgba(255, 255, 255, 0.8)',
};

export const PriceBadgeType: Record<string, Kind> = {
  bestPrice: {
    icon: 'best-price-new',
    premiumIcon: 'best-price-new-premium',
    iconColor: colors.gold,
    label: 'En İyi Fiyat Garantisi',
    boxColor: boxColors.bestPrice,
    lineHeight: 12,
  },
  loyalty: {
    icon: 'zvicon',
    premiumIcon: 'zvicon-premium',
    iconColor: colors.gold,
    label: 'VA Rude Kazancın',
    boxColor: colors.tint,
    lineHeight: 12,
  },
  memberDiscount: {
    icon: 'general',
    iconColor: boxColors.memberIcon,
    label: 'Üyelere Özel İndirim',
    boxColor: boxColors.member,
  },
  stayPay: { icon: 'zv-star-01', iconColor: colors.ink, boxColor: boxColors.stayPay, lineHeight: 12 },
};

const noKind: Kind = { boxColor: boxColors.other };

export interface PriceBadgeProps extends HintProps {
  type: string;
  /** Icon in place of the kind's own; an empty name draws none. */
  icon?: IconName;
  iconColor?: string;
  iconSize?: { width: number; height: number };
  label?: string;
  value?: string;
  labelStyle?: StyleProp<TextStyle>;
  valueStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  isTablet?: boolean;
}

export function PriceBadge(props: PriceBadgeProps) {
  const { type, value, labelStyle, valueStyle, containerStyle, isTablet = false } = props;
  const { explanation, backgroundColor, opacity, testID } = props;
  const { isPremium, textColor, boxBackgroundColor } = useHotelTheme();
  const kind = PriceBadgeType[type] ?? noKind;
  const { label: kindLabel, lineHeight } = kind;
  const kindIcon = (isPremium && kind.premiumIcon) || kind.icon;
  const kindIconColor = isPremium ? colors.white : kind.iconColor;
  const { icon = kindIcon, iconColor = kindIconColor, iconSize, label = kindLabel } = props;
  const side = isTablet ? 16 : 14;
  return (
    <Hint {...{ explanation, backgroundColor, opacity, testID }} style={[styles.badge, containerStyle]}>
      <>
        {!!icon && (
          <View style={[styles.box, { backgroundColor: isPremium ? boxBackgroundColor : kind.boxColor }]}>
            <FeaturesSvg
              icon={icon}
              width={iconSize?.width ?? side}
              height={iconSize?.height ?? side}
              color={iconColor}
            />
          </View>
        )}
        <View style={styles.words}>
          {!!label && (
            <Text fontFamily="regular" fontSize={fontSize} color={textColor} style={[{ lineHeight }, labelStyle]}>
              {label}
            </Text>
          )}
          {!!value && (
            <Text fontFamily="semibold" fontSize={fontSize} color={textColor} style={[{ lineHeight }, valueStyle]}>
              {value}
            </Text>
          )}
        </View>
      </>
    </Hint>
  );
}

const fontSize = getResponsiveFontSize(8, 12);
const boxSize = getResponsiveWidth(22, 26);

const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    borderWidth: 0.5,
    borderColor: colors.line,
    borderRadius: 4,
    overflow: 'hidden',
  },
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'stretch',
    width: boxSize,
    minHeight: boxSize,
  },
  words: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    flexShrink: 1,
    columnGap: 8,
    paddingVertical: 2,
    paddingHorizontal: 6,
  },
});
