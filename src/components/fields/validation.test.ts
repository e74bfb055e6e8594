import { getMonths, getYears, validateEmail, validateOver18, validatePassengerData } from './validation';

test.each([
  ['ayse@example.com', true],
  ['ayşe.yılmaz+tatil@mail.example.com.tr', true],
  ['a@[192.168.1.10]', true],
  ['x"ayse yilmaz"@example.com', true],
  [undefined, false],
  ['a@b', false],
  ['ayse@example', false],
  ['ayse@example.c', false],
  ['ayse@example.c0m', false],
  ['ayse@örnek.com', false],
  ['ayse..y@example.com', false],
  ['.ayse@example.com', false],
  ['ayse y@example.com', false],
  ['ayse@example.com ', false],
  ['ayse@@example.com', false],
])('e-mail %j: %s', (text, isValid) => expect(validateEmail(text)).toBe(isValid));

describe('on a given day', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  test.each([
    ['2027-06-15', '2009-06-15', true],
    ['2027-06-15', '2009-06-16', false],
    ['2027-06-15', '2009-07-01', false],
    ['2027-06-15', '2009-05-30', true],
    ['2027-06-15', '2010-01-01', false],
    ['2027-06-15', '2008-12-31', true],
    ['2026-02-28', '2008-02-29', false],
    ['2026-03-01', '2008-02-29', true],
  ])('on %s, born %s, eighteen: %s', (today, birth, isAdult) => {
    jest.setSystemTime(new Date(`${today}T12:00`));
    expect(validateOver18(new Date(`${birth}T20:00`))).toBe(isAdult);
  });

  test('expiry pickers', () => {
    jest.setSystemTime(new Date('2027-12-31T23:00'));
    expect(getMonths()[8]).toEqual({ label: '9', value: '09' });
    expect(getYears().map(({ value }) => value)).toEqual(expect.arrayContaining(['2027', '2038']));
    expect(getYears()).toHaveLength(12);
  });
});

test('a passenger form: children need no identity number and no address', () => {
  const named = { firstName: 'Ayşe', lastName: 'Yılmaz', birthDate: new Date(), idNumber: '', phoneNumber: '' };
  expect(
    validatePassengerData([
      { ...named, passengerType: 'adult' },
      { ...named, passengerType: 'infant' },
      { passengerType: 'children', lastName: 'Yılmaz' },
    ]),
  ).toEqual([{ idNumber: true, mobilePhone: true, email: true }, {}, { firstName: true, birthDate: true }]);
  expect(validatePassengerData(undefined)).toEqual([]);
});
