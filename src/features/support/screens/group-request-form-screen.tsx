/*
 * Shows the page on which a group asks for an offer. The screen holds the fixed text, and the form
 * below it keeps the values and loads the lists for its pickers. CustomerForm draws the rows,
 * sends the request and empties the form afterwards.
 */
import { StyleSheet } from 'react-native';

import { Card } from '@/components/card';
import { CardPage } from '@/components/card-page';
import { useForm } from '@/components/fields/use-form';
import { Text } from '@/components/text';
import { accountAPI } from '@/core/services/account-api';

import { useFormTypes } from '../actions/use-form-types';
import { emptyGroupRequest, findGroupErrors, groupBody, groupRows } from '../logic/group-request';

import { CustomerForm } from './customer-form';

/** Request for an offer for a group. */
export function GroupRequestFormScreen() {
  return (
    <CardPage title="Grup Talep Formu">
      <Card>
        <Text role="heading" look="heading" style={styles.title}>
          Gruplara Özel, İhtiyaca Uygun Konaklama Alternatifleri
        </Text>
        <Text look="prose" style={styles.words}>
          Çalışanlarınıza veya sevdiklerinize; Tatil, tur, uçak bileti, özel toplantı hizmetleri, motivasyon
          organizasyonları, kongre hizmetleri özel organizasyon taleplerini en hızlı en güvenli şekilde bizimle
          yapabilirsiniz.
        </Text>
        <GroupRequestForm />
      </Card>
    </CardPage>
  );
}

/**
 * A component of its own, so typing renders the form again and not the whole page around it.
 */
function GroupRequestForm() {
  const form = useForm(emptyGroupRequest, findGroupErrors, { errorsShow: 'onceSent' });
  // Rows and body are both built from these lists. The form is rendered without waiting for them,
  // so groupRows has to cope with lists that haven't arrived.
  const lists = useFormTypes();
  return (
    <CustomerForm
      testID="group-request-form"
      form={form}
      rows={groupRows(lists)}
      send={() => accountAPI.groupReservationForm(groupBody(form.values, lists))}
      success="Formunuz gönderilmiştir."
      buttonSide="flex-start"
    />
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: 8, fontStyle: 'italic', lineHeight: 24 },
  words: { marginBottom: 8, lineHeight: 20 },
});
