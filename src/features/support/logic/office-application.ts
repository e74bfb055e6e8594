/*
 * Describes a sales office application as data: starting values, rules, the rows a form draws and
 * the body that is sent. All four share the field names of the starting values. Text stays as
 * typed while the form is edited, and applicationBody trims it and reduces both phone numbers to
 * their national part.
 */
import { atLeast, followRules, required } from '@/components/fields/rules';
import { readPhone, TURKEY } from '@/core/helpers/phone';
import type { SalesOfficeForm } from '@/core/records/forms';

import type { FormRow } from './form-rows';
import { itemsOf } from './form-types';
import { isEmail, isPhone } from './rules';

/**
 * There are two phones, the agency's and the contact's, each with a calling code of its own, so
 * changing the country of one leaves the other alone.
 */
export const emptyApplication = {
  email: '',
  nameSurname: '',
  phoneCodeAgency: TURKEY,
  agenciesPhone: '',
  agenciesName: '',
  tursabNo: '',
  address: '',
  phoneCode: TURKEY,
  gsm: '',
  agenciesType: '',
  workingWithOperator: '',
};

type ApplicationValues = typeof emptyApplication;

/**
 * Each phone rule must name the code that belongs to its number; with the codes swapped, a number
 * would be judged by the other phone's country.
 */
export const findApplicationErrors = followRules<ApplicationValues>({
  agenciesName: [required, atLeast(2)],
  tursabNo: [required],
  email: [required, isEmail()],
  address: [required, atLeast(5)],
  agenciesPhone: [required, atLeast(10), isPhone('phoneCodeAgency')],
  nameSurname: [required, atLeast(2)],
  gsm: [required, atLeast(10), isPhone('phoneCode')],
  agenciesType: [required],
  workingWithOperator: [required],
});

/**
 * These rows have placeholders but no labels, so FormFields draws no text above them.
 */
export const applicationRows: FormRow<ApplicationValues>[] = [
  { kind: 'text', field: 'agenciesName', placeholder: 'Acenta Adı*' },
  { kind: 'text', field: 'tursabNo', placeholder: 'TURSAB Belge No*' },
  { kind: 'email', field: 'email', placeholder: 'E-Posta*' },
  { kind: 'address', field: 'address', placeholder: 'Acenta Adres*' },
  { kind: 'phone', field: 'agenciesPhone', callingCode: 'phoneCodeAgency', placeholder: 'Acenta Telefon*' },
  { kind: 'name', field: 'nameSurname', placeholder: 'Yetkili Ad Soyad*' },
  { kind: 'phone', field: 'gsm', callingCode: 'phoneCode', placeholder: 'Yetkili Cep Telefonu*' },
  {
    kind: 'choice',
    field: 'agenciesType',
    items: itemsOf('Tabela Acenteliği'),
    title: 'Acentelik Tipini Seçiniz',
    placeholder: 'Acentelik Tipini Seçiniz *',
  },
  { kind: 'text', field: 'workingWithOperator', placeholder: 'Çalışılan Diğer Tur Operatörleri*' },
];

/**
 * The calling codes are sent in fields of their own, which is why readPhone contributes only the
 * national part here.
 */
export const applicationBody = (values: ApplicationValues): SalesOfficeForm => ({
  email: values.email.trim(),
  nameSurname: values.nameSurname.trim(),
  phoneCodeAgency: values.phoneCodeAgency,
  agenciesPhone: readPhone(values.agenciesPhone, values.phoneCodeAgency).national,
  agenciesName: values.agenciesName.trim(),
  tursabNo: values.tursabNo.trim(),
  address: values.address.trim(),
  phoneCode: values.phoneCode,
  gsm: readPhone(values.gsm, values.phoneCode).national,
  agenciesType: values.agenciesType,
  workingWithOperator: values.workingWithOperator.trim(),
});
