import type { ReservationInvoice } from '@/core/records/reservation';

import { invoiceLines, maskIdentityNumber } from './invoice-lines';

const invoice = {
  ...{ firstName: 'Ada', lastName: 'Deniz', companyName: 'Deniz Ltd', identityNumber: '10000000146' },
  ...{ taxOffice: { taxOfficeCode: '1', taxOfficeName: 'Kadıköy' }, taxNumber: '123' },
  ...{ address: 'Moda Cad. 5', cityName: 'İstanbul', countryName: 'Türkiye' },
} as ReservationInvoice;

test.each([
  ['individual', 'Ada Deniz', '100****0146'],
  ['selfEmployed', 'Ada Deniz / Deniz Ltd', 'Kadıköy'],
  ['corporate', 'Deniz Ltd', 'Kadıköy / 123'],
] as const)('an invoice of type %s', (type, name, tax) => {
  const address = 'Moda Cad. 5 / İstanbul / Türkiye';
  expect(invoiceLines({ ...invoice, type })).toEqual({ name, tax, address });
});

test('a number is masked whatever its length', () => {
  expect(['100 000 001 46', '12345', '', undefined].map(maskIdentityNumber)).toEqual([
    ...['100****0146', '123****2345', '', ''],
  ]);
});
