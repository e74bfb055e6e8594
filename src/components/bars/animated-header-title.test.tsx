import { render, screen } from '@testing-library/react-native';
import { Animated } from 'react-native';

import { AnimatedHeaderTitle } from './animated-header-title';

test.each([
  [270, 0, 20],
  [285, 0, 15],
  [290, 0.25, 10],
  [300, 0.75, 0],
  [400, 1, 0],
])('scrolled to %d of 300 it shows at %d, %d points low', (offset, opacity, translateY) => {
  render(<AnimatedHeaderTitle scrollY={new Animated.Value(offset)} triggerY={300} title="Zentra Beach Resort" />);
  expect(screen.getByTestId('animated-header-title')).toHaveStyle({ opacity, transform: [{ translateY }] });
});

test('draws nothing while the page has not measured its own title', () => {
  render(<AnimatedHeaderTitle scrollY={new Animated.Value(400)} triggerY={0} title="Zentra Beach Resort" />);
  expect(screen.toJSON()).toBeNull();
});
