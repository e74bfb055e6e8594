import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { NavigationBar } from '@/components/bars/navigation-bar';
import { TabSwitcher } from '@/components/bars/tab-switcher';
import { colors } from '@/components/colors';
import { Column } from '@/components/column';
import { Screen } from '@/components/screen';
import { Text } from '@/components/text';
import { selectUser } from '@/core/store/account';
import { useAppSelector } from '@/core/store/hooks';

import { usePoints } from '../actions/use-points';
import { HistoryCard } from '../parts/club/history-card';

const tabs = [
  { value: 'earned' as const, label: 'Kazandıklarım' },
  { value: 'used' as const, label: 'Kullandıklarım' },
];

/** The history of a club member's points. */
export function AccountScreen() {
  const { memberId } = useAppSelector(selectUser);
  return (
    <Screen
      testID="points-history-screen"
      backgroundColor={colors.ground}
      header={<NavigationBar title="Hesap Geçmişim" isMarginHorizontalAuto />}
      contentStyle={styles.content}
    >
      <History key={memberId} />
    </Screen>
  );
}

function History() {
  const { isBusy, ...points } = usePoints();
  const [tab, setTab] = useState<'earned' | 'used'>('earned');
  if (isBusy) return null;
  const shown = points[tab];
  return (
    <Column>
      <TabSwitcher tabs={tabs} activeTab={tab} onTabChange={setTab} />
      {shown?.map(({ point, date, reservationInfo }, index) => (
        <HistoryCard
          key={`${tab} ${index}`}
          testID={`points-history-card-${index}`}
          status={tab}
          date={date}
          pointAmount={point}
          reservationInfo={reservationInfo}
        />
      ))}
      {shown?.length === 0 && <Text style={styles.none}>Henüz bir işlem gerçekleştirmediniz.</Text>}
    </Column>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16 },
  none: { marginVertical: 40, textAlign: 'center' },
});
