/*
 * Draws two radio options side by side and reports the one pressed. It holds no choice of its own:
 * the parent passes the current type in, gets the new one through onChange and has to pass it back
 * before the highlight moves. The box follows the window width, so it adapts when the window is
 * resized.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { colors } from '@/components/colors';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import type { HotelSearchType } from '@/core/records/hotel-search';
import { FeaturesSvg } from '@/icons/features-svg';

interface PackageSwitchProps {
  searchType: HotelSearchType;
  /**
   * Called only for the option that isn't chosen; pressing the current one does nothing.
   */
  onChange: (searchType: HotelSearchType) => void;
}

/**
 * Shares are flex weights that give the longer title more room. In a window 392 wide the box is
 * 360, or 358 inside its borders, which splits 2 to 3 into about 143 and 215.
 */
const options: { searchType: HotelSearchType; title: string; share: number }[] = [
  { searchType: 'hotel', title: 'Sadece Oda', share: 2 },
  { searchType: 'package', title: 'Otel+Uçak+Transfer', share: 3 },
];

/** Switches between rooms alone and packages with flights and transfers. */
export function PackageSwitch({ searchType, onChange }: PackageSwitchProps) {
  const { width } = useWindowDimensions();
  // The 32 leaves 16 on either side, as the box is centred.
  return (
    <View accessibilityRole="radiogroup" style={[styles.box, { width: width - 32 }]}>
      {options.map((option, index) => {
        const isChosen = option.searchType === searchType;
        const iconColor = isChosen ? colors.accent : colors.ink;
        return (
          <Touchable
            key={option.searchType}
            testID={`hotel-detail-switch-${index}`}
            accessibilityRole="radio"
            aria-checked={isChosen}
            onPress={() => !isChosen && onChange(option.searchType)}
            style={[styles.option, { flex: option.share }, isChosen && styles.chosen]}
          >
            <FeaturesSvg icon="otel-icon" color={iconColor} />
            {option.searchType === 'package' && <FeaturesSvg icon="plane-icon" color={iconColor} />}
            <Text
              numberOfLines={1}
              fontFamily={isChosen ? 'semibold' : 'medium'}
              fontSize={12}
              color={isChosen ? colors.accent : colors.inkSoft}
              style={styles.title}
            >
              {option.title}
            </Text>
          </Touchable>
        );
      })}
    </View>
  );
}

/**
 * An option's 38 height is the box's 40 less its two 1 point borders, and each radius is half its
 * height, so the chosen fill follows the rounded outline.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignSelf: 'center',
    height: 40,
    marginVertical: 12,
    borderWidth: 1,
    borderColor: colors.separator,
    borderRadius: 20,
    backgroundColor: colors.white,
  },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    height: 38,
    borderRadius: 19,
  },
  chosen: { backgroundColor: colors.tint },
  title: { flexShrink: 1 },
});
