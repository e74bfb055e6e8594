/*
 * Holds the topics of the call-back form, its starting values, its rules and the test for its send
 * button. The text of the topic is the key: it leads to a topic, the topic to a scenario, and the
 * scenario to the extra fields in askedFields. The rules, the resetting of fields and the button
 * read that one table, so they stay in step when a scenario gets another field. The schema gives
 * messages by field, and canSend builds on what it returns.
 */
import { followRules, type Rule } from '@/components/fields/rules';
import { REGEX_GENERIC_PHONE_NUMBER, REGEX_NAME, REGEX_TURKISH_MOBILE_PHONE } from '@/core/helpers/patterns';
import { readPhone, TURKEY } from '@/core/helpers/phone';
import type { CallMeContext } from '@/core/records/hotel-page';
import type { AccountUser } from '@/core/records/member';
import type { PickerItem } from '@/core/records/picker-item';

/** Kinds of topics: a new booking, a change to one, or anything else about one. */
export type FormScenarioType = 'RESERVATION' | 'MODIFICATION' | 'POST_SALES';

interface Topic extends PickerItem {
  value: string;
  scenario: FormScenarioType;
  /**
   * Sent with the request. It is shared by the three booking topics, so a topic can't be looked up
   * by it.
   */
  id: string;
}

/**
 * The displayed text is also the stored value, so two topics with the same text could not be told
 * apart.
 */
const topic = (text: string, scenario: FormScenarioType, id: string): Topic => ({
  label: text,
  value: text,
  scenario,
  id,
});

const domestic = topic('Yurtiçi Otel veya Paket Tur Rezervasyon Talebi', 'RESERVATION', '0');
const abroad = topic('Yurtdışı Otel veya Paket Tur Rezervasyon Talebi', 'RESERVATION', '0');
const flight = topic('Uçak Bileti Rezervasyon Talebi', 'RESERVATION', '0');

export const TOPIC_OPTIONS = [
  domestic,
  abroad,
  flight,
  topic('Değişiklik Talebi', 'MODIFICATION', '1'),
  topic('İptal Talebi', 'POST_SALES', '342'),
  topic('Ek Hizmet Ekleme/Çıkarma', 'POST_SALES', '345'),
  topic('Tur Bilgilendirmesi', 'POST_SALES', '347'),
  topic('Eksik Evrak Talebi', 'POST_SALES', '348'),
  topic('Eksik Ödeme Tamamlama Talebi', 'POST_SALES', '349'),
];

export const TOPIC_DETAIL_OPTIONS: PickerItem[] = [
  'İsim Değişikliği',
  'Tarih Değişikliği',
  'Tesis/Ürün Değişikliği',
  'Oda Tipi Değişikliği',
  'Kişi Ekleme/Çıkarma',
  'Konsept Değişikliği',
  'İptal Sigortası Ekleme',
].map((text) => ({ label: text, value: text }));

export const topicOf = (text: string) => TOPIC_OPTIONS.find(({ value }) => value === text);
/**
 * An unknown text counts as a new booking, which asks for no extra fields.
 */
export const scenarioOf = (text: string) => topicOf(text)?.scenario ?? 'RESERVATION';

/**
 * A Map finds only what was put in it: an origin named "constructor" gives undefined, where a
 * plain object would give an inherited function.
 */
const topicsByOrigin = new Map([
  ['domestic', domestic.value],
  ['abroad', abroad.value],
  ['flight', flight.value],
]);

/** Topic that follows from where the form was opened, or "". */
export const determineTopicFromContext = (context?: CallMeContext) =>
  topicsByOrigin.get(context?.productOriginType ?? '') ?? '';

export interface CallMeFormValues {
  topic: string;
  topicDetail: string;
  name: string;
  surname: string;
  phonePrefix: string;
  phoneNumber: string;
  reservationNumber: string;
  description: string;
  explicitConsent: boolean;
  commercialConsent: boolean;
  phoneConsent: boolean;
  smsConsent: boolean;
}

/**
 * The member's phone is split in two: "0532 123 45 67" becomes "+90" and "5321234567". Without an
 * origin the domestic topic is chosen, so the form starts with a topic in any case. Consents start
 * unticked, whatever is known of the member.
 */
export const startCallMeForm = (member: AccountUser, context: CallMeContext): CallMeFormValues => ({
  topic: determineTopicFromContext(context) || domestic.value,
  topicDetail: '',
  name: member.name || '',
  surname: member.surname || '',
  phonePrefix: readPhone(member.phoneNumber).callingCode,
  phoneNumber: readPhone(member.phoneNumber).national,
  reservationNumber: context.reservationId || '',
  description: '',
  explicitConsent: false,
  commercialConsent: false,
  phoneConsent: false,
  smsConsent: false,
});

/**
 * These must be text fields of the form, as canSend trims them.
 */
type AskedField = 'topicDetail' | 'reservationNumber' | 'description';

/** Fields of each topic besides name and phone. */
export const askedFields: Record<FormScenarioType, AskedField[]> = {
  RESERVATION: [],
  MODIFICATION: ['topicDetail', 'reservationNumber', 'description'],
  POST_SALES: ['reservationNumber', 'description'],
};

/** Fields that don't belong to both topics: changing from one to the other empties them. */
export const fieldsToReset = (...topics: [before: string, after: string]) =>
  askedFields.MODIFICATION.filter((field) => !topics.every((text) => askedFields[scenarioOf(text)].includes(field)));

type CallMeRule<Value> = Rule<Value, CallMeFormValues>;

/**
 * Makes a rule from a condition: undefined where it holds, the message where it doesn't. The
 * condition also gets the other values, by which isPhone can follow the chosen country.
 */
const must =
  <Value>(holds: (value: Value, values: CallMeFormValues) => boolean, message: string): CallMeRule<Value> =>
  (value, values) =>
    holds(value, values) ? undefined : message;

/**
 * Both rules look at the trimmed text, as does the request, so " Ayşe " passes and blanks alone
 * don't.
 */
const nameRules = (label: string): CallMeRule<string>[] => [
  must((text) => text.trim() !== '', `${label} alanı zorunludur.`),
  must((text) => REGEX_NAME.test(text.trim()), `${label} alanı sadece harflerden oluşmalıdır.`),
];

/**
 * Holds at once when the current topic doesn't ask for the field, so an empty topicDetail can't
 * stop a cancellation.
 */
const mustIfAsked = (field: AskedField, holds: (text: string) => boolean, message: string): CallMeRule<string> =>
  must((text, { topic }) => !askedFields[scenarioOf(topic)].includes(field) || holds(text), message);

/** Booking numbers are sent as numbers, which can't hold more digits. */
export const isBookingNumber = (text: string) => /^\d{1,15}$/.test(text.trim());

/** In Turkey only mobile phones are called back. */
const isPhone = (phone: string, { phonePrefix }: CallMeFormValues) =>
  (phonePrefix === TURKEY ? REGEX_TURKISH_MOBILE_PHONE : REGEX_GENERIC_PHONE_NUMBER).test(
    readPhone(phone, phonePrefix).national,
  );

const isTicked = (isGiven: boolean) => isGiven;

/** Rules in the order of the form. */
export const callMeFormSchema = followRules<CallMeFormValues>({
  topic: [must(Boolean, 'Talep konusu seçilmesi zorunludur.')],
  topicDetail: [mustIfAsked('topicDetail', Boolean, 'Değişiklik talebi detayını seçiniz.')],
  phonePrefix: [must(Boolean, 'Telefon ülke kodu zorunludur.')],
  phoneNumber: [must(Boolean, 'Telefon numarası zorunludur.'), must(isPhone, 'Geçerli bir telefon numarası giriniz.')],
  name: nameRules('Ad'),
  surname: nameRules('Soyad'),
  reservationNumber: [mustIfAsked('reservationNumber', isBookingNumber, 'Rezervasyon numarası zorunludur.')],
  description: [mustIfAsked('description', Boolean, 'Lütfen açıklama giriniz.')],
  explicitConsent: [must(isTicked, 'Açık rıza metnini onaylamalısınız.')],
  commercialConsent: [must(isTicked, 'ETK onayını vermelisiniz.')],
  phoneConsent: [
    must(isTicked, 'Sizinle iletişime geçebilmemiz için telefon aracılığıyla arama onayı vermeniz gerekmektedir.'),
  ],
});

/** Whether the send button is enabled. An invalid booking number is only reported by the press. */
export function canSend(values: CallMeFormValues) {
  // Counts the keys of the result, so the schema has to leave out the fields that are right. There
  // is no rule for smsConsent, which therefore never holds the button back.
  const wrong = Object.keys(callMeFormSchema(values)).filter((field) => field !== 'reservationNumber');
  // The schema takes blanks for a description, as Boolean("  ") is true, so the asked fields are
  // tested again once trimmed. This also catches an empty booking number, whose error was filtered
  // out above: "ZV-1" enables the button, "" doesn't.
  return !wrong.length && askedFields[scenarioOf(values.topic)].every((field) => values[field].trim() !== '');
}
