/*
 * Draws the form for a call-back request. The topic decides a scenario, and the scenario decides
 * which further fields are drawn, so choosing another topic changes the form on the next render.
 * Values and errors live in the form object handed down to each part; the parts keep no state of
 * their own. Only the topic takes another way: its change is reported to the owner instead of
 * being written to the form here.
 */
import { StyleSheet } from 'react-native';

import { CustomPhoneInput } from '@/components/fields/custom-phone-input';
import { FormTextInput } from '@/components/fields/form-text-input';
import type { Form } from '@/components/fields/use-form';
import { CustomPicker } from '@/components/pickers/custom-picker';
import type { LegalDocument } from '@/core/helpers/legal-pages';

import {
  askedFields,
  scenarioOf,
  TOPIC_DETAIL_OPTIONS,
  TOPIC_OPTIONS,
  type CallMeFormValues,
} from '../logic/call-me-form';

import { ConsentFields } from './consent-fields';

interface CallMeFormProps {
  form: Form<CallMeFormValues>;
  /** The topic follows from where the form was opened: it can be read, not changed. */
  isPrefilledTopic: boolean;
  /**
   * Hides the topic's detail as well, even in a scenario that asks for it.
   */
  hideTopic: boolean;
  /**
   * The owner has to store the topic; until form.values.topic changes, the picker and the asked
   * fields stay as they were.
   */
  onTopicChange: (topic: string) => void;
  openPage: (page: LegalDocument) => void;
}

export function CallMeForm({ form, isPrefilledTopic, hideTopic, onTopicChange, openPage }: CallMeFormProps) {
  // Worked out from the current topic on each render, so it needs no state that could fall out of
  // step with the form.
  const asked = askedFields[scenarioOf(form.values.topic)];
  return (
    <>
      {!hideTopic && <TopicSelectField form={form} isReadOnly={isPrefilledTopic} onChange={onTopicChange} />}
      {!hideTopic && asked.includes('topicDetail') && <TopicDetailField form={form} />}
      <ContactFields form={form} next={asked.includes('reservationNumber') ? 'reservationNumber' : undefined} />
      {asked.includes('reservationNumber') && <ReservationFields form={form} />}
      <ConsentFields form={form} openPage={openPage} />
    </>
  );
}

interface FieldProps {
  form: Form<CallMeFormValues>;
}

interface TopicSelectFieldProps extends FieldProps {
  isReadOnly: boolean;
  onChange: (topic: string) => void;
}

/**
 * A read-only picker still shows the topic and its error, but it is disabled and has another test
 * identifier.
 */
function TopicSelectField({ form, isReadOnly, onChange }: TopicSelectFieldProps) {
  return (
    <CustomPicker
      testID={isReadOnly ? 'call-me-topic-picker-read-only' : 'call-me-topic-picker'}
      placeholder="Konu seçin"
      modalTitle="Konu seçin"
      items={TOPIC_OPTIONS}
      value={form.values.topic}
      onChange={({ value }) => onChange(value)}
      disabled={isReadOnly}
      error={form.isWrong('topic')}
      helperText={form.errorOf('topic')}
      containerStyle={styles.picker}
    />
  );
}

function TopicDetailField({ form }: FieldProps) {
  // This choice goes straight into the form, unlike the topic, because no other field drawn here
  // depends on it.
  return (
    <CustomPicker
      testID="call-me-topic-detail-picker"
      placeholder="Talep detayı seçin"
      modalTitle="Talep detayı seçin"
      items={TOPIC_DETAIL_OPTIONS}
      value={form.values.topicDetail}
      onChange={({ value }) => form.change({ topicDetail: String(value) })}
      error={form.isWrong('topicDetail')}
      helperText={form.errorOf('topicDetail')}
      containerStyle={styles.picker}
    />
  );
}

/**
 * The way through the fields is phone, name, surname and then next. The caller passes next only
 * when the reservation number is drawn; otherwise surname would point to a field that isn't there.
 */
function ContactFields({ form, next }: FieldProps & { next?: keyof CallMeFormValues }) {
  // The phone input gets its value, errors and typing props one by one, whereas FormTextInput
  // takes the whole form and a field name. The props from typing are spread first, so those
  // written after them win.
  const { values, change, typing, isWrong, errorOf } = form;
  return (
    <>
      <CustomPhoneInput
        {...typing('phoneNumber', 'name')}
        testID="call-me-phone-input"
        placeholder="Telefon numaranız"
        value={values.phoneNumber}
        onChangeFormattedText={(phoneNumber) => change({ phoneNumber })}
        selectedCountryPrefix={values.phonePrefix}
        setSelectedCountryPrefix={(phonePrefix) => change({ phonePrefix })}
        error={isWrong('phoneNumber')}
        errorText={errorOf('phoneNumber')}
      />
      <FormTextInput
        form={form}
        field="name"
        next="surname"
        testID="call-me-name-input"
        placeholder="Adınız"
        autoCapitalize="words"
        autoComplete="given-name"
      />
      <FormTextInput
        form={form}
        field="surname"
        next={next}
        testID="call-me-surname-input"
        placeholder="Soyadınız"
        autoCapitalize="words"
        autoComplete="family-name"
      />
    </>
  );
}

const LONGEST_DESCRIPTION = 400;

/**
 * The description names no next field: its return key begins a new line instead of moving on. The
 * number pad only chooses the keys shown and doesn't itself check the reservation number.
 */
function ReservationFields({ form }: FieldProps) {
  return (
    <>
      <FormTextInput
        form={form}
        field="reservationNumber"
        next="description"
        testID="call-me-reservation-input"
        placeholder="Rezervasyon Numarası"
        keyboardType="number-pad"
      />
      <FormTextInput
        form={form}
        field="description"
        testID="call-me-description-input"
        placeholder="Açıklama"
        maxLength={LONGEST_DESCRIPTION}
        multiline
        numberOfLines={4}
        submitBehavior="newline"
        returnKeyType="default"
        autoCapitalize="sentences"
        containerStyle={styles.description}
        inputStyle={styles.descriptionText}
      />
    </>
  );
}

/**
 * A height of 110 less twice 12 of padding leaves 86, enough for four lines of 20. On Android a
 * tall input centers its text unless it is aligned to the top.
 */
const styles = StyleSheet.create({
  picker: { marginVertical: 8 },
  description: { height: 110, paddingVertical: 12 },
  descriptionText: { lineHeight: 20, textAlignVertical: 'top' },
});
