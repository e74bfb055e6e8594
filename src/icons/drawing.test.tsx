/*
 * Checks how `Drawing` fills in a width or height that the caller leaves out.
 */
import { render, screen } from '@testing-library/react-native';

import { Svg } from '@/platform/svg';

import { Drawing } from './drawing';

// The glyph is about 1.62 times as wide as high, so 16 gives 9.9 and a height of 6 gives 9.7. Two
// given sides are taken unchanged.
it.each([
  ['no size', {}, 16, 9.9],
  ['a height', { height: 6 }, 9.7, 6],
  ['a width', { width: 20 }, 20, 12.4],
  ['both', { width: 14, height: 14 }, 14, 14],
])('keeps its proportions when given %s', (_, given, width, height) => {
  render(<Drawing name="chevron-down" {...given} />);
  const { props } = screen.UNSAFE_getByType(Svg);
  expect(props.width).toBeCloseTo(width, 1);
  expect(props.height).toBeCloseTo(height, 1);
});
