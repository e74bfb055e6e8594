import { placeBeside } from './measured-overlay';
import { getBubbleColor } from './popover-comp';

test.each([
  [undefined, 0.5, '#000'],
  ['#e5f1ff', undefined, 'rgba(229, 241, 255, 0.9)'],
  ['#394A5C', 1, 'rgba(57, 74, 92, 1)'],
  ['#000', undefined, 'rgba(0, 0, 0, 0.9)'],
  ['purple', undefined, 'purple'],
])('%s at %s is %s', (color, opacity, bubble) => {
  expect(getBubbleColor(color, opacity)).toBe(bubble);
});

const window = { width: 320, height: 600 };
const trigger = (x: number, y: number) => ({ x, y, width: 20, height: 20 });

test.each([
  ['below', trigger(150, 100), 'bottom', { left: 110, top: 128 }],
  ['above', trigger(150, 100), 'top', { left: 110, top: 52 }],
  ['above, without room below', trigger(150, 560), 'bottom', { left: 110, top: 512 }],
  ['below, without room above', trigger(150, 10), 'top', { left: 110, top: 38 }],
  ['inside the left edge', trigger(0, 100), 'bottom', { left: 8, top: 128 }],
  ['inside the right edge', trigger(300, 100), 'bottom', { left: 212, top: 128 }],
] as const)('a bubble stands %s', (_, from, side, position) => {
  expect(placeBeside(from, { width: 100, height: 40 }, window, side)).toEqual(position);
});
