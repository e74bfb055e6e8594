/*
 * Shows the customer relations page: an introduction, information cards and a form whose rows
 * depend on the chosen topic. One form state holds the topic, the fields and the newsletter tick,
 * so tabs, rows and consent box all read and change the same values. Sending posts the form first
 * and then, for a guest who ticked the box, the subscription. Afterwards only part of the state is
 * reset, which keeps the chosen tab.
 */
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/card';
import { CardPage } from '@/components/card-page';
import { useForm } from '@/components/fields/use-form';
import { ConsentBox } from '@/components/legal/consent-box';
import { Text } from '@/components/text';
import { accountAPI } from '@/core/services/account-api';
import { callMeService } from '@/core/services/call-me-service';
import { store } from '@/core/store';
import { selectIsLogin } from '@/core/store/account';
import { selectIpAddress } from '@/core/store/config';

import { customerRelations } from '../logic/agency';
import {
  emptiedFields,
  emptyRelationsForm,
  findRelationsErrors,
  relationsBody,
  relationsRows,
  relationsTopics,
} from '../logic/customer-relations';
import { InformationCard } from '../parts/information-card';
import { TopicTabs } from '../parts/topic-tabs';

import { CustomerForm } from './customer-form';

/** Form for praise, complaints, and calls about a booking. */
export function CustomerRelationsScreen() {
  return (
    <CardPage title="Müşteri İlişkileri">
      <View style={styles.words}>
        <Text role="heading" look="title">
          Zentravoya Dinliyor
        </Text>
        <Text look="prose" style={styles.line}>
          Hedefimiz, değerli misafirlerimizin beklentilerine en uygun hizmeti,sizin değerlendirmelerinizin ışığında
          verebilmektir.
        </Text>
        <Text look="prose" style={styles.line}>
          Her türlü görüş, istek ve önerinizi Müşteri İlişkileri&apos;nden bize iletebilirsiniz.
        </Text>
      </View>
      {customerRelations.map((information) => (
        <InformationCard key={information.title} information={information} />
      ))}
      <CustomerRelationsForm />
    </CardPage>
  );
}

/**
 * Derived from the empty form, so a field added there is known here as well.
 */
type RelationsValues = typeof emptyRelationsForm;

/** A guest's tick also subscribes to the newsletter. Whether that succeeds changes nothing about the form. */
async function send(values: RelationsValues) {
  // Awaited before anything else: if it fails, the error goes on to CustomerForm and no
  // subscription is tried.
  await accountAPI.customerServiceForm(relationsBody(values));
  // Read after the form has been accepted, so a login during the request counts. A plain function
  // can't use hooks, hence the direct access to the store.
  const state = store.getState();
  if (!values.isChecked || selectIsLogin(state)) return;
  // An unknown IP address is sent as an empty string. "as const" keeps os as the literal 'android'
  // instead of widening it to string.
  const request = { email: values.email.trim(), ip: selectIpAddress(state) || '', os: 'android' } as const;
  // The failure is swallowed because a rejection would make CustomerForm report the form, which
  // has already arrived, as failed. It is still awaited, so the form stays busy until the
  // subscription settles.
  await callMeService.sendNewsletterRequest(request).catch(() => {});
}

/**
 * The tabs stand outside CustomerForm and its resting fields, so a topic can still be chosen while
 * a form is being sent. The newsletter box is passed as a child and rests with the fields.
 */
function CustomerRelationsForm() {
  const form = useForm(emptyRelationsForm, findRelationsErrors, { errorsShow: 'onceSent' });
  const { values, change } = form;
  // send receives the values of the render in which the button was pressed. The reset uses
  // emptiedFields instead of the whole empty form, because a full reset would also put the topic
  // back.
  return (
    <Card>
      <Text look="prose" style={styles.line}>
        Formu doldurun, satış temsilcimiz belirttiginiz süre içinde sizi arasın. Zorunlu alanları(*)doldurmalısınız.
      </Text>
      <TopicTabs
        testID="customer-relations-tab"
        topics={relationsTopics}
        active={values.topic}
        onChange={(topic) => change({ topic })}
      />
      <CustomerForm
        testID="customer-relations-form"
        form={form}
        rows={relationsRows(values)}
        send={() => send(values)}
        success="Formunuz gönderilmiştir."
        onSent={() => form.reset(emptiedFields)}
      >
        <View style={styles.newsletter}>
          <ConsentBox
            testID="customer-relations-newsletter-checkbox"
            isChecked={values.isChecked}
            onValueChange={(isChecked) => change({ isChecked })}
          >
            Fırsat ve kampanyalardan haberdar olmak istiyorum.
          </ConsentBox>
        </View>
      </CustomerForm>
    </Card>
  );
}

const styles = StyleSheet.create({
  words: { gap: 6 },
  line: { lineHeight: 20 },
  newsletter: { marginVertical: 8 },
});
