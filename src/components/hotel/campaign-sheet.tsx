import { useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { BottomSheet } from '@/components/dialogs/bottom-sheet';
import { HtmlView } from '@/components/html/html-view';
import { LinearGradientBackground } from '@/components/linear-background';
import { Picture } from '@/components/picture';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { screenHeight } from '@/core/helpers/size';
import type { BankCampaign } from '@/core/records/hotel-search';

import { campaignColors } from './campaign-colors';

export interface SheetCampaign extends BankCampaign {
  /** HTML to show in place of the plain text. */
  html?: string;
}

interface CampaignSheetProps {
  campaign?: SheetCampaign;
  onClose: () => void;
  /** Whether the page behind "Detayları Gör" is being opened. */
  isOpening: boolean;
  onDetails: () => void;
}

export function CampaignSheet({ campaign, onClose, ...details }: CampaignSheetProps) {
  // Still drawn while the sheet slides away.
  const [lastShown, setLastShown] = useState(campaign);
  if (campaign && campaign !== lastShown) setLastShown(campaign);
  const [fromColor, toColor] = campaignColors(lastShown);
  return (
    <BottomSheet
      label="Kampanya"
      visible={campaign !== undefined}
      onDismiss={onClose}
      renderBackground={() => <LinearGradientBackground fromColor={fromColor} toColor={toColor} />}
    >
      {lastShown && <CampaignBottomSheetContent data={lastShown} {...details} />}
    </BottomSheet>
  );
}

interface CampaignBottomSheetContentProps extends Pick<CampaignSheetProps, 'isOpening' | 'onDetails'> {
  data: SheetCampaign;
}

function CampaignBottomSheetContent({ data, isOpening, onDetails }: CampaignBottomSheetContentProps) {
  const color = data.popupTextColor || undefined;
  const title = data.tooltipTitlePlain || data.popupTitle;
  return (
    <ScrollView showsVerticalScrollIndicator={false} style={styles.area} contentContainerStyle={styles.content}>
      {!!data.image && <Picture source={data.image} contentFit="contain" contentPosition="left" style={styles.logo} />}
      {!!title && (
        <Text fontFamily="bold" fontSize={18} color={color} style={styles.gap}>
          {title}
        </Text>
      )}
      {data.html !== undefined && <HtmlView html={data.html} color={color} style={styles.gap} />}
      {data.html === undefined && !!data.popupContentPlain && (
        <Text color={color} style={styles.gap}>
          {data.popupContentPlain}
        </Text>
      )}
      {data.listData?.map((section) => (
        <View key={section.id} style={styles.gap}>
          <Text look="price" color={color}>
            {section.listTitle}
          </Text>
          {section.get_items?.map((item) => (
            <View key={item.id} style={styles.item}>
              {!!item.icon && <Picture source={item.icon} contentFit="contain" style={styles.icon} />}
              <Text color={item.color || color} style={styles.itemText}>
                {item.text}
              </Text>
            </View>
          ))}
        </View>
      ))}
      <Touchable
        testID="campaign-sheet-details-button"
        disabled={isOpening}
        hitSlop={12}
        onPress={onDetails}
        style={[styles.link, isOpening && styles.busy]}
      >
        {isOpening ? (
          <ActivityIndicator size="small" color={color ?? colors.white} />
        ) : (
          <Text look="strong" color={color}>
            Detayları Gör
          </Text>
        )}
      </Touchable>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  area: { width: '100%', height: screenHeight * 0.7 },
  content: { padding: 24, paddingBottom: 64 },
  logo: { width: 124, height: 33 },
  gap: { marginTop: 16 },
  item: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 10 },
  icon: { width: 20, height: 20 },
  itemText: { flexShrink: 1 },
  link: { alignSelf: 'center', marginTop: 24, borderBottomWidth: 1, borderBottomColor: colors.white },
  busy: { opacity: 0.7 },
});
