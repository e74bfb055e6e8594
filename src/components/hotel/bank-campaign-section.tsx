import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { HotelLook, useHotelTheme } from '@/components/hotel-look';
import { SidewaysScroll } from '@/components/lists/sideways-scroll';
import { useRowState } from '@/components/lists/use-row-state';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import type { BankCampaign } from '@/core/records/hotel-search';
import { Drawing } from '@/icons/drawing';

import { BankCampaignChip } from './bank-campaign-chip';
import { BankCampaignSheet } from './bank-campaign-sheet';
import { createBankCampaignStyle } from './bank-campaign-style';

interface BankCampaignSectionProps {
  bankCampaign?: readonly BankCampaign[];
  /** On a hotel's page only the first three show; the others are in the sheet. */
  isOnPage?: boolean;
}

const CHIPS_ON_PAGE = 3;

export function BankCampaignSection({ bankCampaign, isOnPage = false }: BankCampaignSectionProps) {
  const theme = useHotelTheme();
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const [openRows, setOpenRows] = useRowState<readonly number[]>(bankCampaign, []);
  if (!bankCampaign?.length) return null;

  const look = createBankCampaignStyle(theme, isOnPage);
  const toggleRow = (row: number) =>
    setOpenRows(openRows.includes(row) ? openRows.filter((open) => open !== row) : [...openRows, row]);
  return (
    <View style={look.panel}>
      <View style={styles.caption}>
        <Text fontFamily="semibold" {...look.title}>
          Kampanyalar
        </Text>
        <Touchable
          testID="hotel-detail-campaigns-show-more"
          hitSlop={10}
          onPress={() => setIsSheetOpen(true)}
          style={styles.link}
        >
          <Text look="caption" color={look.link} style={styles.underlined}>
            Tümünü Gör
          </Text>
          <Drawing name="chevron-down" width={10} color={look.arrow} />
        </Touchable>
      </View>
      {/* On a hotel's page the chips always keep the campaigns' own colours. */}
      <HotelLook isPremium={theme.isPremium && !isOnPage}>
        <SidewaysScroll style={styles.strip} contentContainerStyle={styles.chips}>
          {bankCampaign.slice(0, isOnPage ? CHIPS_ON_PAGE : undefined).map((campaign) => (
            <BankCampaignChip key={campaign.id} campaign={campaign} isOnDark={theme.isPremium && isOnPage} />
          ))}
        </SidewaysScroll>
      </HotelLook>
      {isSheetOpen && (
        <BankCampaignSheet
          campaigns={bankCampaign}
          openRows={openRows}
          onToggleRow={toggleRow}
          onDismiss={() => setIsSheetOpen(false)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  caption: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  link: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  underlined: { textDecorationLine: 'underline' },
  // Reaches the edges of its surroundings, which keep 16 points free.
  strip: { marginHorizontal: -16 },
  chips: { gap: 10, paddingTop: 16, paddingHorizontal: 16 },
});
