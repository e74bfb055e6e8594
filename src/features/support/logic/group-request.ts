/*
 * Describes a group reservation request as data: starting values, rules, the rows a form draws and
 * the body that is sent. The starting values give the type that the rows and the body are checked
 * against. While the form is edited it holds text as typed and picker keys; groupBody cleans the
 * text and turns keys into labels at the end. It needs the same server lists that groupRows was
 * given, or the labels can't be found again.
 */
import { atLeast, followRules, required } from '@/components/fields/rules';
import { readPhone, TURKEY } from '@/core/helpers/phone';
import type { GroupReservationForm } from '@/core/records/forms';
import type { PickerItem } from '@/core/records/picker-item';

import type { FormRow } from './form-rows';
import { itemsOf, labelOf } from './form-types';
import { isEmail, isPhone, trimmed } from './rules';

export const emptyGroupRequest = {
  fullname: '',
  email: '',
  phoneCode: TURKEY,
  gsm: '',
  requestType: '',
  requesterType: '',
  countType: '',
  count: '',
  budget: '',
  amount: '',
  transportationType: '',
  message: '',
};

type GroupValues = typeof emptyGroupRequest;

/**
 * The phone rule is given the name of the field that holds the calling code, since a number can be
 * judged only together with its code. With trimmed, "A " reaches atLeast(2) as "A", and an email
 * of blanks reaches required as an empty text.
 */
export const findGroupErrors = followRules<GroupValues>({
  requestType: [required],
  requesterType: [required],
  fullname: [required, trimmed(atLeast(2))],
  gsm: [required, atLeast(10), isPhone('phoneCode')],
  email: [trimmed(required), trimmed(isEmail())],
});

/**
 * The value, not the label, is what groupBody sends: choosing "Oda Sayısı" sends "oda".
 */
const countTypes = [
  { label: 'Kişi Sayısı', value: 'kişi' },
  { label: 'Oda Sayısı', value: 'oda' },
];
const budgets = itemsOf('Kişi Başı', 'Oda Başı', 'Toplam Ücret');
const transports = itemsOf('Uçak', 'Otobüs', 'Uçak ve Transfer', 'Yalnızca Transfer');

/** Lists from the server. */
interface GroupLists {
  requestTypes: PickerItem[];
  requesterTypes: PickerItem[];
}

type ChoiceField = 'requestType' | 'requesterType' | 'countType' | 'budget' | 'transportationType';

const choice = (
  field: ChoiceField,
  title: string,
  items: PickerItem[],
  { label = title, placeholder = 'Seçiniz' } = {},
): FormRow<GroupValues> => ({ kind: 'choice', field, label, title, items, placeholder, showsErrorOnceClosed: true });

/**
 * The order counts beyond looks: FormFields takes the next field to type in from the following
 * row. So fullname leads on to gsm, while count leads nowhere because a choice follows it.
 */
export const groupRows = ({ requestTypes, requesterTypes }: GroupLists): FormRow<GroupValues>[] => [
  choice('requestType', 'Talep Tipi', requestTypes, { label: 'Talep Tipi*' }),
  choice('requesterType', 'Talep Eden', requesterTypes, { label: 'Talep Eden*' }),
  choice('countType', 'Kişi Sayısı', countTypes, { placeholder: 'Kişi Sayısı' }),
  { kind: 'number', field: 'count', label: 'Sayı', placeholder: '20' },
  choice('budget', 'Ortalama Bütçe', budgets, { placeholder: 'Kişi Başı' }),
  { kind: 'number', field: 'amount', label: 'Miktar', placeholder: '1.250.00 TL' },
  choice('transportationType', 'Ulaşım Tipi', transports),
  { kind: 'name', field: 'fullname', label: 'Ad-Soyad*', placeholder: 'Ad Soyad*' },
  { kind: 'phone', field: 'gsm', callingCode: 'phoneCode', label: 'Telefon*', placeholder: 'Telefon No*' },
  { kind: 'email', field: 'email', label: 'E-Posta*', placeholder: 'E-Posta*' },
  { kind: 'note', field: 'message', label: 'Not' },
];

/**
 * A key that its list doesn't hold is sent as it is. Blanks go from within the amount too: "1 250
 * TL" becomes "1250TL".
 */
export const groupBody = (values: GroupValues, { requestTypes, requesterTypes }: GroupLists): GroupReservationForm => ({
  email: values.email.trim(),
  fullname: values.fullname.trim(),
  phoneCode: values.phoneCode,
  gsm: readPhone(values.gsm, values.phoneCode).national,
  requestType: labelOf(requestTypes, values.requestType),
  requesterType: labelOf(requesterTypes, values.requesterType),
  count: values.count.trim(),
  countType: values.countType,
  budget: values.budget,
  amount: values.amount.replace(/\s/g, ''),
  transportationType: values.transportationType,
  message: values.message.trim(),
});
