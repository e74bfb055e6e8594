import { StyleSheet, View } from 'react-native';

import { BankCampaignSection } from '@/components/hotel/bank-campaign-section';
import type { BankCampaign } from '@/core/records/hotel-search';

import { Divider } from './divider';

export function CardCampaigns({ campaigns }: { campaigns?: readonly BankCampaign[] }) {
  if (!campaigns?.length) return null;
  return (
    <>
      <Divider />
      <View style={styles.section}>
        <BankCampaignSection bankCampaign={campaigns} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({ section: { padding: 16 } });
