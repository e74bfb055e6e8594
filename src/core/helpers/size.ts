import { Dimensions, PixelRatio } from 'react-native';

/**
 * Phone or tablet, as the core's own screens tell them apart. The shared controls have other bounds:
 * see `components/size-classes`.
 */
const TABLET_WIDTH = 600;
const DESIGN_WIDTH = 375;

/** The window as it was at start. */
export const { width: screenWidth, height: screenHeight } = Dimensions.get('window');

export const isVerySmallScreen = screenWidth < 350;
export const isSmallScreen = screenWidth < 375;
export const isLargeScreen = screenWidth >= 428;

export const breakpoints = { mobile: 768, tablet: 1024, desktop: 1200 };
export const isBreakpoint = (name: keyof typeof breakpoints) => screenWidth >= breakpoints[name];

/** Asked at each call, since the device may have turned. */
export function isTablet(): boolean {
  return Dimensions.get('screen').width >= TABLET_WIDTH;
}

export function getResponsiveDimension<Value>(phone: Value, tablet: Value): Value {
  return isTablet() ? tablet : phone;
}

// One function under the names of what is measured.
export const getResponsiveFontSize = getResponsiveDimension;
export const getResponsiveSpacing = getResponsiveDimension;
export const getResponsiveHeight = getResponsiveDimension;
export const getResponsiveWidth = getResponsiveDimension;
export const getTabletSize = getResponsiveDimension;
export const getTabletSpacing = getResponsiveDimension;

/** Scales a size of the design to this window, in whole points. */
export function normalize(size: number): number {
  return Math.round(PixelRatio.roundToNearestPixel((size * screenWidth) / DESIGN_WIDTH));
}
