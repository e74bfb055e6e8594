import { isPositiveStatus } from './status';

test.each([
  ['Kesin Rezervasyon', true],
  ['Onaylandı (Kesin)', true],
  ['  KESİN ', true],
  ['Onay Bekliyor', false],
  ['Kesin - İPTAL', false],
  ['onaylandı - iptal', false],
  // A capital I is no ı.
  ['ONAYLANDI', false],
  ['', false],
  [undefined, false],
])('%s: %s', (status, isPositive) => {
  expect(isPositiveStatus(status)).toBe(isPositive);
});
