import { getCmItemDiscountRate, getCreativeName, toLabelId } from '@/core/helpers/labels';
import { formatPlainNumber, formatPrice, formatPriceWithDecimal } from '@/core/helpers/price';
import { getTextFromUrl, makeSlug, plainEmail } from '@/core/helpers/text';

it.each([
  ['Çeşme & Alaçatı Otelleri', 'cesme-alacati-otelleri'],
  ['  İSTANBUL --- IĞDIR\u00a0Şile  ', 'istanbul-igdir-sile'],
  ['Kâhta', 'khta'],
  ['- & -', ''],
  [42, ''],
])('makes the slug of "%s"', (value, slug) => {
  expect(makeSlug(value)).toBe(slug);
});

it('looks an address up without the dot of a capital', () => {
  expect(plainEmail(' ELİF@EXAMPLE.COM ')).toBe('elif@example.com');
});

it.each([
  [' Son Gezdiğiniz Oteller ', 'son_gezdiginiz_oteller'],
  ['Önceden Gezdiklerin', 'onceden_gezdiklerin'],
  ['IŞIK & İzmir, Kâhta!', 'isik_izmir_kahta'],
  ['&!', ''],
  [undefined, ''],
])('makes the list id of "%s"', (title, id) => {
  expect(toLabelId(title)).toBe(id);
});

it.each([
  [formatPrice(1234.5, 'TRY'), '1.235 TL'],
  [formatPrice(), '0 TL'],
  [formatPrice(1500, 'GBP'), '1.500 £'],
  [formatPrice('1234567.4', 'TRL'), '1.234.567 TL'],
  [formatPriceWithDecimal(1234.5), '1.234,50 TL'],
  [formatPriceWithDecimal('99.999', 'EUR'), '100,00 EUR'],
  [formatPlainNumber(1471.4 + 0.1 + 0.2), '1471,7'],
])('writes the price %s', (text, expected) => {
  expect(text).toBe(expected);
});

it('rounds halves up also where the phone rounds them to the even digit', () => {
  const { NumberFormat } = Intl;
  jest
    .spyOn(Intl, 'NumberFormat')
    .mockImplementation((locale, options) => new NumberFormat(locale, { ...options, roundingMode: 'halfEven' }));
  jest.isolateModules(() => {
    const price = jest.requireActual<typeof import('./price')>('./price');
    expect([price.formatPrice(1234.5), price.formatPriceWithDecimal(1.005)]).toEqual(['1.235 TL', '1,01 TL']);
  });
});

it('takes the names of pictures from their addresses', () => {
  const host = 'https://images.example/'.padEnd(90, 'x');
  expect(getCreativeName(`${host}/origin/yaz-firsatlari-123.jpg`)).toBe('yaz-firsatlari');
  expect(getCreativeName(`${host}/folder/yaz-firsatlari-123.jpg`)).toBe('');
  expect(getCreativeName(`${host}/folder/origin`)).toBe('');
  expect(getCreativeName('a/origin/short-1')).toBe('a/origin/short-1');
  expect(getTextFromUrl('a/origin/short-name-1/b')).toBe('short-name');
  expect(getTextFromUrl('a/other/short-name-1')).toBe('');
});

it('puts a discount that lies on a bound into the range above', () => {
  expect([-5, 24.99, '25', 50, 75, 150, null].map(getCmItemDiscountRate)).toEqual([
    '0-25%',
    '0-25%',
    '25-50%',
    '50-75%',
    '75-100%',
    '75-100%',
    '0-25%',
  ]);
});
