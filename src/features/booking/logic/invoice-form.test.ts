import { invoiceRequest, invoiceValidation, savedInvoice, startInvoiceForm } from './invoice-form';

const taxOffice = { taxOfficeCode: '007061', taxOfficeName: 'Kadıköy' };
const none = { taxOfficeCode: '', taxOfficeName: 'Vergi Dairesi*' };

const person = {
  ...startInvoiceForm(null),
  ...{ firstName: 'Ada', lastName: 'Deniz', email: 'ada@example.com', documentNo: '10000000146' },
  ...{ address: 'Moda 5', taxOffice: none },
  ...{
    country: { label: 'Türkiye', value: '1' },
    city: { label: 'İstanbul', value: 34 },
    district: { label: 'Moda', value: 7 },
  },
};
const company = {
  ...({ type: 'corporate', companyName: 'Deniz', taxNumber: '123', taxOffice } as const),
  ...{ firstName: '', lastName: '', documentNo: '' },
};
const owner = { type: 'selfEmployed', companyName: 'Deniz', taxOffice } as const;
const noPlace = 'Adres, ülke, şehir bilgileri boş olamaz.';
const noCompany = 'Şirket adı, vergi dairesi ve vergi numarası boş olamaz.';

test.each<[string, object, string | undefined]>([
  ['a person', {}, undefined],
  ['a company without a person', company, undefined],
  ['a person with a company', owner, undefined],
  ['a letter for a name', { firstName: 'A' }, 'Adınız ve soyadınız en az 2 karakter olmalıdır.'],
  ['a company without a tax number', { ...company, taxNumber: '' }, noCompany],
  ['a company without a tax office', { ...company, taxOffice: none }, noCompany],
  ['an owner without a tax office', { ...owner, taxOffice: none }, 'Şirket adı ve vergi dairesi boş olamaz.'],
  ['a blank before the e-mail address', { email: ' ada@example.com' }, 'Geçerli bir e-posta adresi giriniz.'],
  ['a short identity number', { documentNo: '1000' }, 'TC Kimlik numarası 11 haneli olmalıdır.'],
  ['a short passport number', { isCitizen: false, documentNo: 'C' }, 'Lütfen pasaport numaranızı giriniz.'],
  ['a short address', { address: 'Moda' }, 'Fatura adresi 5 karaktedan az olamaz.'],
  ['no country', { country: undefined }, noPlace],
  ['no district', { district: { label: '' } }, noPlace],
  [
    'abroad, a country is enough',
    { country: { label: 'KKTC', value: 7 }, city: undefined, district: undefined },
    undefined,
  ],
])('%s', (_, change, message) => {
  expect(invoiceValidation({ ...person, ...change })).toBe(message);
});

test.each([
  ['a person', {}],
  ['a company', company],
  ['a foreigner', { isCitizen: false, documentNo: 'C01X00T47' }],
])('the form of %s opens again as it was saved', (_, change) => {
  const filled = { ...person, ...change };
  const { country, city, district, taxOffice: _office, ...form } = filled;
  const saved = savedInvoice(filled);
  expect(startInvoiceForm(saved)).toEqual(form);
  expect(saved).toMatchObject({ country: country.value, city: city.value, area: district.value });
});

test('the agency gets the tax office by its code, places with their names, and no lists to choose from', () => {
  const lists = { countries: [person.country], cities: [], areas: [] };
  expect(invoiceRequest('B1', { ...person, ...lists })).toEqual({
    bookingId: 'B1',
    invoiceInfo: {
      ...{ type: 'individual', firstName: 'Ada', lastName: 'Deniz', email: 'ada@example.com', address: 'Moda 5' },
      ...{ companyName: '', taxNumber: '' },
      ...{ taxOffice: '', taxOfficeName: 'Vergi Dairesi*', identityNumber: '10000000146', passportNumber: '' },
      ...{ country: '1', countryName: 'Türkiye', city: 34, cityName: 'İstanbul', area: 7, areaName: 'Moda' },
    },
  });
});
