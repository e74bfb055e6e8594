import type * as Elements from 'react-native-svg';

export type { ColumnMajorTransformMatrix, SvgProps } from 'react-native-svg';

// One by one, since the package's index reads the code of all its elements. Only that index has their types.
export const Circle: typeof Elements.Circle = require('react-native-svg/src/elements/Circle').default;
export const Defs: typeof Elements.Defs = require('react-native-svg/src/elements/Defs').default;
export const LinearGradient: typeof Elements.LinearGradient =
  require('react-native-svg/src/elements/LinearGradient').default;
export const Path: typeof Elements.Path = require('react-native-svg/src/elements/Path').default;
export const Rect: typeof Elements.Rect = require('react-native-svg/src/elements/Rect').default;
export const Stop: typeof Elements.Stop = require('react-native-svg/src/elements/Stop').default;
export const Svg: typeof Elements.Svg = require('react-native-svg/src/elements/Svg').default;
export const Text: typeof Elements.Text = require('react-native-svg/src/elements/Text').default;
