import { StyleSheet, View } from 'react-native';

import { BankCampaignSection } from '@/components/hotel/bank-campaign-section';
import { defaultHotelTheme, premiumHotelTheme } from '@/components/themes';
import type { BankCampaign } from '@/core/records/hotel-search';

import { Divider } from './divider';

interface CardCampaignsProps {
  campaigns?: readonly BankCampaign[];
  isPremium?: boolean;
}

export function CardCampaigns({ campaigns, isPremium }: CardCampaignsProps) {
  if (!campaigns?.length) return null;
  return (
    <>
      <Divider isPremium={isPremium} />
      <View style={styles.section}>
        <BankCampaignSection
          bankCampaign={campaigns}
          theme={isPremium ? premiumHotelTheme : defaultHotelTheme}
          isPremium={isPremium}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({ section: { padding: 16 } });
