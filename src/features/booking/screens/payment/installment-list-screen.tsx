import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Header } from '@/components/bars/header';
import { colors } from '@/components/colors';
import { InnerLoader } from '@/components/inner-loader';
import { Screen } from '@/components/screen';
import { Text } from '@/components/text';
import { useCloseScreen } from '@/components/use-close-screen';
import type { HotelModalRoutes, ScreenProps } from '@/core/navigation/routes';
import type { InstallmentBank } from '@/core/records/payment-calls';
import { HotelAPI } from '@/core/services/hotel-api';
import { useLoad } from '@/core/services/use-request';
import { showDialog } from '@/platform/dialog';

import { BankPlans } from '../../parts/payment/bank-plans';

/** The plans of every bank for one price. */
export function InstallmentListScreen({ route }: ScreenProps<HotelModalRoutes, 'InstallmentList'>) {
  const { close } = useCloseScreen();
  const [openGroup, setOpenGroup] = useState<InstallmentBank['groupId']>();
  const { data: banks = [], isBusy } = useLoad(
    (signal) => HotelAPI.fetchPaymentOptions(route.params, signal),
    (answer) => answer?.installments,
    () => {
      close();
      showDialog('Uyarı', 'Taksit seçenekleri alınamadı. Lütfen daha sonra tekrar deneyiniz.');
    },
  );

  return (
    <Screen header={<Header left text="Tüm Taksit Seçenekleri" testID="installment-list" />}>
      {isBusy ? (
        <InnerLoader />
      ) : banks.length ? (
        <View style={styles.list}>
          {banks.map((bank, index) => {
            const isOpen = bank.groupId === openGroup;
            return (
              <BankPlans
                key={index}
                bank={bank}
                index={index}
                isOpen={isOpen}
                onPress={() => setOpenGroup(isOpen ? undefined : bank.groupId)}
              />
            );
          })}
        </View>
      ) : (
        <View style={styles.empty}>
          <Text role="heading" look="heading" style={styles.centred}>
            Taksit Seçeneği Bulunmamaktadır
          </Text>
          <Text look="body" style={styles.centred}>
            Bu ödeme için taksit seçeneği bulunmamaktadır. Lütfen başka bir ödeme yöntemi deneyiniz.
          </Text>
        </View>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  list: { borderWidth: 1, borderRadius: 8, borderColor: colors.line },
  empty: { flex: 1, justifyContent: 'center', gap: 12 },
  centred: { textAlign: 'center' },
});
