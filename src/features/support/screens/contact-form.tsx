/*
 * Shows the form for writing to the head office, with an introduction above it. The form state is
 * created here and passed to CustomerForm, which draws the rows, runs the request and shows the
 * result. With no onSent given, a sent form is emptied by CustomerForm's default.
 */
import { StyleSheet } from 'react-native';

import { Card } from '@/components/card';
import { useForm } from '@/components/fields/use-form';
import { Text } from '@/components/text';
import { accountAPI } from '@/core/services/account-api';

import { useFormTypes } from '../actions/use-form-types';
import { contactBody, contactRows, emptyContactForm, findContactErrors } from '../logic/contact-form';

import { CustomerForm } from './customer-form';

/** Message to the head office. */
export function ContactForm() {
  // The state lives here rather than in CustomerForm because the body is built from form.values.
  const form = useForm(emptyContactForm, findContactErrors, { errorsShow: 'onceSent' });
  // The same subjects feed both the rows and the body, so a choice is turned into a request with
  // the list it was picked from.
  const { subjects } = useFormTypes();
  return (
    <Card>
      <Text role="heading" look="heading" style={styles.title}>
        Genel Müdürlük İletişim
      </Text>
      <Text look="prose" style={styles.words}>
        Hedefimiz, değerli misafirlerimizin beklentilerine en uygun hizmeti, sizin değerlendirmelerinizin ışığında
        verebilmektir. Her türlü görüş, istek ve önerinizi bize iletebilirsiniz.
      </Text>
      <CustomerForm
        testID="contact-form"
        form={form}
        rows={contactRows(subjects)}
        send={() => accountAPI.contactForm(contactBody(form.values, subjects))}
        success="Formunuz gönderilmiştir."
        buttonLabel="Formu Gönder"
        hasArrow={false}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: 8 },
  words: { marginBottom: 8, lineHeight: 20 },
});
