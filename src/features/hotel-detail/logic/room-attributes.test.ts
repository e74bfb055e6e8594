import { normalizeAttributes } from './room-attributes';

test('a room’s attributes are single lines, without its size and without blanks', () => {
  const names = ['Klima\r\n', ' Mini\nbar', '  ', '28', 'Balkon', undefined];
  const attributes = names.map((name) => ({ name }));
  expect(normalizeAttributes({ attributes, area: 28 })).toEqual(['Klima', 'Minibar', 'Balkon']);
  expect(normalizeAttributes({})).toEqual([]);
});
