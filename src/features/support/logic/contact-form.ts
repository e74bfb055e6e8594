/*
 * Describes the contact form as data: its empty values, its rules, its rows and the body that is
 * sent. The values take their type from emptyContactForm, so a new field begins there. A subject
 * is held by its key and becomes a label only in contactBody, which needs the same list that was
 * offered in contactRows.
 */
import { atLeast, followRules, required } from '@/components/fields/rules';
import { readPhone, TURKEY } from '@/core/helpers/phone';
import type { ContactForm } from '@/core/records/forms';
import type { PickerItem } from '@/core/records/picker-item';

import type { FormRow } from './form-rows';
import { labelOf } from './form-types';
import { isEmail, isPhone } from './rules';

export const emptyContactForm = {
  firstName: '',
  lastName: '',
  email: '',
  phone: '',
  phoneCountryPrefix: TURKEY,
  subject: '',
  message: '',
};

type ContactValues = typeof emptyContactForm;

/**
 * Texts are judged as typed, though contactBody trims them: two blanks pass as a first name, and
 * an address with blanks around it is refused. The message has no rule and may stay empty.
 */
export const findContactErrors = followRules<ContactValues>({
  firstName: [required, atLeast(2)],
  lastName: [required, atLeast(2)],
  email: [required, isEmail('Formata uygun değil')],
  phone: [required, atLeast(10), isPhone('phoneCountryPrefix')],
  subject: [required],
});

export const contactRows = (subjects: PickerItem[]): FormRow<ContactValues>[] => [
  { kind: 'firstName', field: 'firstName', placeholder: 'Adınız*' },
  { kind: 'lastName', field: 'lastName', placeholder: 'Soyadınız*' },
  { kind: 'email', field: 'email', placeholder: 'E-posta*' },
  { kind: 'phone', field: 'phone', callingCode: 'phoneCountryPrefix', placeholder: 'Telefon Numarası*' },
  { kind: 'choice', field: 'subject', items: subjects, title: 'Konu Seçiniz', placeholder: 'Konu Seçiniz*' },
  { kind: 'note', field: 'message', placeholder: 'Notunuz', height: 70 },
];

/**
 * The outer trim removes the space that a blank name leaves: "  " and " Kaya " give "Kaya".
 */
export const contactBody = (values: ContactValues, subjects: PickerItem[]): ContactForm => ({
  email: values.email.trim(),
  nameSurname: `${values.firstName.trim()} ${values.lastName.trim()}`.trim(),
  mobileAreaCode: values.phoneCountryPrefix,
  phone: readPhone(values.phone, values.phoneCountryPrefix).national,
  subject: labelOf(subjects, values.subject),
  message: values.message.trim(),
});
