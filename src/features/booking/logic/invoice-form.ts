import { validateEmail } from '@/components/fields/validation';
import type { Id } from '@/core/helpers/ids';
import type { PickerItem } from '@/core/records/picker-item';
import type { InvoiceType, ReservationInvoice, TaxOffice } from '@/core/records/reservation';
import type { InvoiceInfoRequest } from '@/core/records/reservation-calls';

import { numbersOf, type Identity } from './identity';

export interface InvoiceForm
  extends
    Pick<ReservationInvoice, 'type' | 'firstName' | 'lastName' | 'email' | 'companyName' | 'taxNumber' | 'address'>,
    Identity {}

/** Country, city and district of an invoice; nothing chosen is an item without a value. */
export interface InvoicePlace {
  country?: PickerItem;
  city?: PickerItem;
  district?: PickerItem;
}

type TextField = Exclude<keyof InvoiceForm, 'type' | 'isCitizen'>;

/** Text fields of each type, in the order of the form. */
export const invoiceFields: Record<InvoiceType, TextField[]> = {
  individual: ['firstName', 'lastName', 'email', 'documentNo', 'address'],
  corporate: ['companyName', 'taxNumber', 'email', 'address'],
  selfEmployed: ['firstName', 'lastName', 'companyName', 'email', 'documentNo', 'address'],
};

export const noTaxOffice: TaxOffice = { taxOfficeCode: '', taxOfficeName: 'Vergi Dairesi*' };

export function startInvoiceForm(invoice: ReservationInvoice | null): InvoiceForm {
  const { type = 'individual', identityNumber = '', passportNumber = '' } = invoice ?? {};
  return {
    type: type in invoiceFields ? type : 'individual',
    firstName: invoice?.firstName ?? '',
    lastName: invoice?.lastName ?? '',
    email: invoice?.email ?? '',
    companyName: invoice?.companyName ?? '',
    taxNumber: invoice?.taxNumber ?? '',
    address: invoice?.address ?? '',
    isCitizen: !passportNumber,
    documentNo: passportNumber || identityNumber,
  };
}

interface Invoice extends InvoiceForm, InvoicePlace {
  taxOffice: TaxOffice;
}

const isChosen = (item?: PickerItem) => Number(item?.value ?? 0) !== 0;

/** Only Turkey's cities and districts are listed in full. */
const TURKEY = 1;

const rules: [fails: (invoice: Invoice) => boolean, message: string][] = [
  [
    ({ type, firstName, lastName }) => type !== 'corporate' && (firstName.length < 2 || lastName.length < 2),
    'Adınız ve soyadınız en az 2 karakter olmalıdır.',
  ],
  [
    ({ type, companyName, taxOffice, taxNumber }) =>
      type === 'corporate' && !(companyName && taxOffice.taxOfficeCode && taxNumber),
    'Şirket adı, vergi dairesi ve vergi numarası boş olamaz.',
  ],
  [
    ({ type, companyName, taxOffice }) => type === 'selfEmployed' && !(companyName && taxOffice.taxOfficeCode),
    'Şirket adı ve vergi dairesi boş olamaz.',
  ],
  [({ email }) => !validateEmail(email), 'Geçerli bir e-posta adresi giriniz.'],
  [
    ({ type, isCitizen, documentNo }) => type !== 'corporate' && isCitizen && documentNo.length !== 11,
    'TC Kimlik numarası 11 haneli olmalıdır.',
  ],
  [
    ({ type, isCitizen, documentNo }) => type !== 'corporate' && !isCitizen && documentNo.length < 2,
    'Lütfen pasaport numaranızı giriniz.',
  ],
  [({ address }) => address.length < 5, 'Fatura adresi 5 karaktedan az olamaz.'],
  [
    ({ country, city, district }) =>
      !isChosen(country) || (Number(country?.value) === TURKEY && !(isChosen(city) && isChosen(district))),
    'Adres, ülke, şehir bilgileri boş olamaz.',
  ],
];

/** First error of an invoice. */
export const invoiceValidation = (invoice: Invoice): string | undefined => rules.find(([fails]) => fails(invoice))?.[1];

/** The invoice as the booking keeps it, and nothing else that comes with the form. */
export function savedInvoice(invoice: Invoice): ReservationInvoice {
  const { type, firstName, lastName, email, companyName, taxNumber, address, taxOffice } = invoice;
  const { country, city, district } = invoice;
  const { identityNo: identityNumber, passportNo: passportNumber } = numbersOf(invoice);
  return {
    ...{ type, firstName, lastName, email, companyName, taxNumber, address, taxOffice },
    identityNumber,
    passportNumber,
    country: country?.value ?? '',
    city: city?.value ?? '',
    area: district?.value ?? '',
    countryName: country?.label ?? '',
    cityName: city?.label ?? '',
    areaName: district?.label ?? '',
  };
}

/** Country, city and district of a saved invoice, for a form whose lists can't be loaded. */
export const savedPlace = (invoice: ReservationInvoice | null): InvoicePlace => ({
  country: { label: invoice?.countryName ?? '', value: invoice?.country },
  city: { label: invoice?.cityName ?? '', value: invoice?.city },
  district: { label: invoice?.areaName ?? '', value: invoice?.area },
});

/** Request that sends the invoice to the agency. */
export const invoiceRequest = (bookingId: Id, invoice: Invoice): InvoiceInfoRequest => {
  const { taxOffice, countryName = '', cityName = '', areaName = '', ...saved } = savedInvoice(invoice);
  return {
    bookingId,
    invoiceInfo: {
      ...saved,
      taxOffice: taxOffice.taxOfficeCode,
      taxOfficeName: taxOffice.taxOfficeName,
      countryName,
      cityName,
      areaName,
    },
  };
};
