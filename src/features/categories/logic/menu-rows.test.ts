/*
 * Pins down which menu titles count results and which of three forms a row takes.
 */
import { rowForm, showsTotals } from './menu-rows';

// 'Türkiye' contains "tür", not "tur", so it does not match.
test.each([
  ['YURTİÇİ OTELLER', true],
  ['Kültür Turları', true],
  ['Türkiye', false],
  ['Kampanyalar', false],
  [undefined, false],
])('"%s" tells its totals: %s', (title, expected) => expect(showsTotals({ id: 1, title })).toBe(expected));

/**
 * Its presence alone matters to `rowForm`, not what it contains.
 */
const second = [{ title: 'Lara' }];

// `as const` makes the literal lists readonly, hence the copy of `submenu` before the call.
test.each([
  ['unfolds where there is a second level', { submenu: second, image: 'x' }, true, false, 'header'],
  ['never unfolds twice', { submenu: second, image: 'x' }, true, true, 'picture'],
  ['counts without a picture', { submenu: [] }, true, false, 'count'],
  ['shows its picture', { image: 'x' }, true, true, 'picture'],
  ['only leads to its page where nothing is counted', { submenu: second }, false, false, 'picture'],
] as const)('a row %s', (_, entry, hasTotals, isSecondLevel, form) =>
  expect(
    rowForm({ ...entry, submenu: 'submenu' in entry ? [...entry.submenu] : undefined }, hasTotals, isSecondLevel),
  ).toBe(form),
);
