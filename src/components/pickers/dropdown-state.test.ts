import {
  buildTriggerLabel,
  chooseItem,
  closedState,
  dropdownReducer,
  filterItems,
  getDirection,
  getListLimit,
  getSelectedItems,
} from './dropdown-state';
import { getDropdownTheme } from './dropdown-themes';

const [x, y, z] = ['X', 'Y', 'Z'].map((label) => ({ label, value: label.toLowerCase() }));
const items = [x!, y!, z!];

test('one choice: a second press on it drops it', () => {
  expect(chooseItem(items, null, x!, false)).toEqual(['x', x]);
  expect(chooseItem(items, 'x', x!, false)).toEqual([null, null]);
});

test('several choices: values in the order of choosing, items in that of the list', () => {
  expect(chooseItem(items, ['z', 'x'], y!, true)).toEqual([
    ['z', 'x', 'y'],
    [x, y, z],
  ]);
  expect(chooseItem(items, ['x', 'y'], x!, true)).toEqual([['y'], [y]]);
  expect(chooseItem(items, ['x'], x!, true)).toEqual([null, []]);
  expect(chooseItem(items, ['gone'], x!, true)).toEqual([['gone', 'x'], [x]]);
  expect(chooseItem(items, 'x', y!, true)).toEqual([['y'], [y]]);
});

test('what stands for a value', () => {
  const twins = [
    { label: 'A', value: 1 },
    { label: 'B', value: 1 },
    { label: 'C', value: '1' },
  ];
  expect(getSelectedItems(twins, 1)).toEqual([twins[0]]);
  expect(getSelectedItems(twins, [1], true)).toEqual(twins.slice(0, 2));
  expect([getSelectedItems(items, undefined), getSelectedItems(items, 'w')]).toEqual([[], []]);
  expect([[], [x!], items].map(buildTriggerLabel)).toEqual([undefined, 'X', 'X +2 more']);
});

test('the local search', () => {
  const cities = ['Antalya', 'Alanya', 'Muğla'].map((label) => ({ label, value: label }));
  expect(filterItems(cities, ' ANT ')).toEqual([cities[0]]);
  expect(filterItems(cities, '  ')).toEqual(cities);
});

test.each([
  ['auto', 380, 'bottom'],
  ['auto', 500, 'top'],
  ['bottom', 700, 'bottom'],
  ['top', 0, 'top'],
] as const)('asked for "%s" at %d it opens at the %s', (asked, y, side) => {
  expect(getDirection(asked, { x: 0, y, width: 100, height: 48 }, 280, 800)).toBe(side);
});

test('four rows are 193 high', () => {
  expect(getListLimit(getDropdownTheme(), 4)).toBe(193);
});

test('opening and closing forget what was typed', () => {
  const layout = { x: 1, y: 2, width: 3, height: 4 };
  const open = dropdownReducer(closedState, { type: 'OPEN', layout, direction: 'top' });
  const typed = dropdownReducer(open, { type: 'SET_SEARCH', text: 'a' });
  const loading = dropdownReducer(typed, { type: 'SET_SEARCH_LOADING', isLoading: true });
  expect(dropdownReducer(loading, { type: 'CLOSE' })).toEqual({ ...open, isOpen: false });
});
