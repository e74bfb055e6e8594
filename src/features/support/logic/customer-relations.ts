/*
 * Drives the customer-relations form: its tabs, starting values, rules, rows and request. The tab
 * decides what varies: only for BOOKING are the subject and the time of a call offered, the
 * subject required and both sent. Their values may outlast a change of tab, and relationsBody then
 * leaves them out. What depends on the clock is worked out in call-times, once for the rows and
 * again for the request.
 */
import { atLeast, followRules, required } from '@/components/fields/rules';
import { digitsOf, readPhone, TURKEY } from '@/core/helpers/phone';
import type { CustomerServiceForm } from '@/core/records/forms';
import type { PickerItem } from '@/core/records/picker-item';

import { callDays, getCallMeDay, getCallMeTime, isTimeSlotVisible, offeredSlots, TODAY } from './call-times';
import type { FormRow } from './form-rows';
import { labelOf } from './form-types';
import { isEmail, isPhone, trimmed } from './rules';

/**
 * Serves as a tab, as the topic that is sent and as the text the rules, rows and body compare
 * with, so these must go on sharing it.
 */
const BOOKING = 'Rezervasyon Talebi';

/** Tabs, whose texts are sent to the agency. */
export const relationsTopics = ['Memnuniyet', 'Şikayet', 'Öneri', 'İstek', BOOKING];

/**
 * The first tab is chosen from the start. A field added here is also emptied after sending, as
 * emptiedFields is taken from these keys.
 */
export const emptyRelationsForm = {
  nameSurname: '',
  email: '',
  phone: '',
  phonePrefix: TURKEY,
  message: '',
  topic: relationsTopics[0]!,
  subject: '',
  callMeDay: '',
  callMeTime: '',
  isChecked: false,
};

type RelationsValues = typeof emptyRelationsForm;

/** Fields that are emptied once the form is sent: all but the tab. */
export const emptiedFields = (Object.keys(emptyRelationsForm) as (keyof RelationsValues)[]).filter(
  (field) => field !== 'topic',
);

/**
 * For the phone, digits are counted before the country's own rule is asked. "0532123456" has the
 * ten digits, then fails for "+90" and passes for "+49".
 */
export const findRelationsErrors = followRules<RelationsValues>({
  nameSurname: [required, trimmed(atLeast(2))],
  email: [required, trimmed(isEmail())],
  phone: [
    required,
    (phone) => (digitsOf(phone).length >= 10 ? undefined : 'Geçerli bir telefon numarası giriniz'),
    isPhone('phonePrefix'),
  ],
  subject: [(subject, { topic }) => (topic === BOOKING ? required(subject) : undefined)],
});

/**
 * The form holds the value, and the request carries the label: "ucak" is sent as "Uçak".
 */
const subjects: PickerItem[] = [
  { label: 'Yurt İçi Otel', value: 'yurt-ici-otel' },
  { label: 'Yurtdışı Otel', value: 'yurtdisi-otel' },
  { label: 'Şehir Otelleri', value: 'sehir-otelleri' },
  { label: 'Termal Oteller', value: 'termal-oteller' },
  { label: 'Kayak Oteller', value: 'kayak-oteller' },
  { label: 'Kıbrıs Tatili', value: 'kibris-tatili' },
  { label: 'Yurt içi/Kültür Turları', value: 'yurt-ici-kultur-turlari' },
  { label: 'Yurtdışı Turları', value: 'yurtdisi-turlari' },
  { label: 'Gemi Turları', value: 'gemi-turlari' },
  { label: 'Uçak', value: 'ucak' },
  { label: 'Ulaşım', value: 'ulasim' },
  { label: 'Grup Rezervasyon Talepleri', value: 'grup-rezervasyon-talepleri' },
  { label: 'Diğer', value: 'diger' },
];

/** Fields about a booking, and when to ring about it. */
const bookingRows = (day: string): FormRow<RelationsValues>[] => [
  {
    kind: 'choice',
    field: 'subject',
    items: subjects,
    title: 'Konu Seçiniz',
    placeholder: 'Konu Seçiniz *',
    showsErrorOnceClosed: true,
  },
  {
    kind: 'choice',
    field: 'callMeDay',
    items: callDays,
    title: 'Aranma Zamanı',
    placeholder: 'Ne zaman aranmak istersiniz?',
  },
  { kind: 'choice', field: 'callMeTime', items: offeredSlots(day), title: 'Saat Aralığı', placeholder: 'Saat Seçiniz' },
];

/**
 * The slots follow the chosen day, so the rows have to be made again when it changes: at 14:30
 * those for today begin with 13-15.
 */
export const relationsRows = ({ topic, callMeDay }: RelationsValues): FormRow<RelationsValues>[] => [
  { kind: 'name', field: 'nameSurname', placeholder: 'Ad Soyad*' },
  { kind: 'email', field: 'email', placeholder: 'E-Posta*' },
  { kind: 'phone', field: 'phone', callingCode: 'phonePrefix', placeholder: 'Telefon No*' },
  ...(topic === BOOKING ? bookingRows(callMeDay) : []),
  { kind: 'note', field: 'message', placeholder: 'Not...' },
];

/** Part of the request about a booking: when to ring, and why. A slot that is over by now is left out. */
function bookingPart({ subject, callMeDay, callMeTime }: RelationsValues, now: Date) {
  // Judged at the moment of sending, since a slot may have ended while the form was open. At 14:30
  // today's "09-11" is over and its time is left out, while "13-15" goes out as "13:00". Today
  // without a slot counts as over too.
  const isOver = callMeDay === TODAY && !isTimeSlotVisible(callMeTime, now.getHours());
  return {
    subject: labelOf(subjects, subject),
    callMeDay: getCallMeDay(callMeDay, now),
    ...(!isOver && { callMeTime: getCallMeTime(callMeTime) }),
  };
}

/**
 * One moment serves for both the day and the slot, so they can't disagree around midnight. On
 * other tabs the spread of false adds no keys. The number is sent without its calling code, which
 * has a field of its own.
 */
export const relationsBody = (values: RelationsValues, now = new Date()): CustomerServiceForm => ({
  contactType: 'Çağrı',
  email: values.email.trim(),
  nameSurname: values.nameSurname.trim(),
  mobileAreaCode: values.phonePrefix,
  gsm: readPhone(values.phone, values.phonePrefix).national,
  topic: values.topic,
  message: values.message.trim(),
  ...(values.topic === BOOKING && bookingPart(values, now)),
});
