import { Dimensions } from 'react-native';

/** Four classes of window width, decided once when the app starts; turning the phone changes nothing. */
export const { width: screenWidth, height: screenHeight } = Dimensions.get('window');

export const isSmallScreen = screenWidth < 360;
export const isMediumScreen = screenWidth >= 360 && screenWidth < 480;
export const isLargeScreen = screenWidth >= 480 && screenWidth < 768;
export const isTablet = screenWidth >= 768;

export function getResponsiveSize<T>(small: T, medium: T, large: T, tablet: T) {
  if (isSmallScreen) return small;
  if (isMediumScreen) return medium;
  return isLargeScreen ? large : tablet;
}
export const getResponsiveSpacing = getResponsiveSize;

export const getSmallScreenSize = <T>(normal: T, small: T) => (isSmallScreen ? small : normal);
export const getSmallScreenSpacing = getSmallScreenSize;

export const getTabletSize = <T>(normal: T, tablet: T) => (isTablet ? tablet : normal);
export const getTabletSpacing = getTabletSize;

const smallOr = <T>(small: T, other: T) => (isSmallScreen ? small : other);

export const fontSizes = {
  xs: smallOr(9, 10),
  sx: smallOr(8, 11),
  sm: smallOr(11, 10),
  md: smallOr(13, 14),
  lg: smallOr(15, 16),
  xl: smallOr(16, 18),
  xxl: smallOr(18, 20),
};

export const iconSizes = {
  xs: smallOr(10, 12),
  sm: smallOr(12, 14),
  md: smallOr(14, 16),
  lg: smallOr(16, 18),
  xl: smallOr(18, 20),
  xxl: smallOr(22, 24),
};

const { sx: _sx, ...font } = fontSizes;

/** Mind the order of arguments: here the small screen's value comes first. */
const pickers = { xs: getResponsiveSize, sm: smallOr, md: getTabletSize };

export const responsive = {
  screen: { small: isSmallScreen, medium: isMediumScreen, large: isLargeScreen, tablet: isTablet },
  size: pickers,
  spacing: pickers,
  font,
  icon: iconSizes,
  when: { small: smallOr, tablet: getTabletSize },
};
