import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { PopoverComp } from '@/components/dialogs/popover-comp';
import { useHotelTheme } from '@/components/hotel-look';
import { Picture } from '@/components/picture';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { navigationRef } from '@/core/navigation/reference';
import type { BankCampaign } from '@/core/records/hotel-search';
import { HotelSearchService } from '@/core/services/hotel-search-service';

import { campaignLines, CampaignWords } from './campaign-words';

/** Campaign pages are named by the last segment of their address. */
function openCampaignPage({ link }: BankCampaign) {
  const slug = link?.split('/').pop();
  if (slug) void HotelSearchService.routing(slug, navigationRef);
}

interface BankCampaignChipProps {
  campaign: BankCampaign;
  /** Puts the campaign's own colours, which are made for a light page, on white. */
  isOnDark?: boolean;
}

/** Shows the campaign's explanation if it has one, else opens its page. */
export function BankCampaignChip({ campaign, isOnDark = false }: BankCampaignChipProps) {
  const { isPremium } = useHotelTheme();
  const testID = `hotel-campaign-${campaign.id}`;
  const words = campaignLines(campaign.contentParsed)
    .map(({ text }) => text)
    .join(' ');
  const look = [
    styles.chip,
    isPremium ? styles.premium : { borderColor: campaign.borderColor || chipColors.border },
    isOnDark && styles.light,
  ];
  const face = (
    <>
      {!!campaign.iconFile && <Picture source={campaign.iconFile} contentFit="contain" style={styles.icon} />}
      <View style={styles.words}>
        {!!campaign.image && <Picture source={campaign.image} contentFit="contain" style={styles.logo} />}
        <CampaignWords
          parts={campaign.contentParsed}
          fontSize={10}
          color={isPremium ? colors.white : undefined}
          isCentred
        />
      </View>
    </>
  );
  if (!campaign.tooltipContentPlain && !campaign.tooltipFile) {
    return (
      <Touchable testID={testID} accessibilityHint={words} onPress={() => openCampaignPage(campaign)} style={look}>
        {face}
      </Touchable>
    );
  }
  return (
    <PopoverComp
      testID={testID}
      accessibilityHint={words}
      style={look}
      backgroundColor={campaign.tooltipColor || colors.black}
      froms={face}
      content={
        <View style={styles.explanation}>
          {!!campaign.tooltipContentPlain && (
            <Text look="caption" color={colors.white} style={styles.explanationText}>
              {campaign.tooltipContentPlain}
            </Text>
          )}
          {!!campaign.tooltipFile && (
            <Picture source={campaign.tooltipFile} contentFit="contain" style={styles.explanationPicture} />
          )}
        </View>
      }
    />
  );
}

const chipColors = { border: '#782b90', premiumBorder: 'rgb(49, 112, 179)', premiumGround: 'rgb(13, 44, 71)' };

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 10,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 30,
  },
  premium: { borderColor: chipColors.premiumBorder, backgroundColor: chipColors.premiumGround },
  light: { backgroundColor: colors.white },
  icon: { width: 24, height: 24 },
  words: { alignItems: 'center' },
  logo: { width: 40, height: 12 },
  explanation: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    minWidth: 250,
    maxWidth: 300,
    padding: 12,
  },
  explanationText: { flex: 1 },
  explanationPicture: { width: 60, height: 60 },
});
