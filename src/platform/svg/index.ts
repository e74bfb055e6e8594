export {
  Circle,
  Defs,
  LinearGradient,
  Path,
  Rect,
  Stop,
  Svg,
  Text,
  type ColumnMajorTransformMatrix,
  type SvgProps,
} from 'react-native-svg';
