import { LayoutAnimation, ScrollView, StyleSheet, View } from 'react-native';

import { BottomSheet } from '@/components/dialogs/bottom-sheet';
import { Picture } from '@/components/picture';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { screenHeight } from '@/core/helpers/size';
import type { BankCampaign } from '@/core/records/hotel-search';
import { Drawing } from '@/icons/drawing';

import { CampaignWords } from './campaign-words';

interface BankCampaignSheetProps {
  campaigns: readonly BankCampaign[];
  /** Indexes of the unfolded rows. */
  openRows: readonly number[];
  onToggleRow: (row: number) => void;
  onDismiss: () => void;
}

export function BankCampaignSheet({ campaigns, openRows, onToggleRow, onDismiss }: BankCampaignSheetProps) {
  const toggle = (row: number) => {
    LayoutAnimation.configureNext(LayoutAnimation.create(200, 'easeInEaseOut', 'opacity'));
    onToggleRow(row);
  };
  return (
    <BottomSheet label="Kampanyalar" visible onDismiss={onDismiss}>
      <Text look="heading" style={styles.title}>
        Kampanyalar
      </Text>
      <ScrollView showsVerticalScrollIndicator={false} style={styles.list}>
        {campaigns.map((campaign, row) => {
          const isOpen = openRows.includes(row);
          return (
            <View key={campaign.id} style={styles.row}>
              <Touchable
                testID={`hotel-detail-campaigns-modal-item-${row}`}
                aria-expanded={isOpen}
                onPress={() => toggle(row)}
                style={styles.header}
              >
                {!!campaign.image && <Picture source={campaign.image} contentFit="contain" style={styles.logo} />}
                <View style={styles.words}>
                  <CampaignWords parts={campaign.contentParsed} fontSize={14} />
                </View>
                <Drawing name="chevron-down" width={14} style={isOpen && styles.turned} />
              </Touchable>
              {isOpen && !!campaign.popupContentPlain && (
                <Text look="body" color={sheetColors.details} style={styles.details}>
                  {campaign.popupContentPlain}
                </Text>
              )}
            </View>
          );
        })}
      </ScrollView>
    </BottomSheet>
  );
}

const sheetColors = { details: '#4B5563', line: '#D1D5DB' };

const styles = StyleSheet.create({
  title: { paddingVertical: 12, textAlign: 'center' },
  list: { maxHeight: screenHeight * 0.75, paddingHorizontal: 16 },
  row: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: sheetColors.line },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56, paddingVertical: 12 },
  logo: { width: 30, height: 18 },
  words: { flex: 1 },
  turned: { transform: [{ rotate: '180deg' }] },
  details: { paddingBottom: 16 },
});
