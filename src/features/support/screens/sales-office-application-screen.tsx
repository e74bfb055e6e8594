/*
 * Shows the page on which an agency applies to become a sales office: information cards first,
 * then the application form. The form component owns the values and turns them into a request
 * body, while CustomerForm handles drawing, sending and the message that follows.
 */
import { StyleSheet } from 'react-native';

import { Card } from '@/components/card';
import { CardPage } from '@/components/card-page';
import { useForm } from '@/components/fields/use-form';
import { Text } from '@/components/text';
import { accountAPI } from '@/core/services/account-api';

import { salesChannels } from '../logic/agency';
import { applicationBody, applicationRows, emptyApplication, findApplicationErrors } from '../logic/office-application';
import { InformationCard } from '../parts/information-card';

import { CustomerForm } from './customer-form';

/** Application of another travel agency that wants to sell for this one. */
export function SalesOfficeApplicationScreen() {
  // The titles serve as keys, so two cards with the same title would clash.
  return (
    <CardPage title="Şubelik Başvuru Formu">
      {salesChannels.map((information) => (
        <InformationCard key={information.title} information={information} />
      ))}
      <SalesOfficeApplicationForm />
    </CardPage>
  );
}

/**
 * Holds the state below the page, so a change in a field leaves the information cards alone.
 */
function SalesOfficeApplicationForm() {
  const form = useForm(emptyApplication, findApplicationErrors, { errorsShow: 'onceSent' });
  // The rows are a constant, since no field depends on a loaded list or on another value. The body
  // is built when the form is sent, from the values of the latest render.
  return (
    <Card>
      <Text role="heading" look="heading" style={styles.title}>
        Siz de Satış Kanallarımıza Katılın
      </Text>
      <Text look="prose" style={styles.words}>
        En cazip tatil fırsatlarını müşterilerinize keyifle sunabilirsiniz
      </Text>
      <CustomerForm
        testID="sales-office-application-form"
        form={form}
        rows={applicationRows}
        send={() => accountAPI.salesOfficeForm(applicationBody(form.values))}
        success="Başvurunuz gönderilmiştir."
        buttonSide="flex-end"
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: 8 },
  words: { marginBottom: 8, fontStyle: 'italic', lineHeight: 20 },
});
