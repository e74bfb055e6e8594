/*
 * Draws two headed lists of campaign cards, one for payment offers and one for holidays. Both take
 * the same props and return nothing for an empty list, so no heading stands alone. They keep no
 * state: a press hands the campaign to onOpen, and the parent decides what opens.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Picture } from '@/components/picture';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import type { CampaignCard } from '@/core/records/campaign';
import { FeaturesSvg } from '@/icons/features-svg';

import { cardColors } from '../logic/campaigns';

interface CampaignCardsProps {
  campaigns: CampaignCard[];
  /**
   * Receives the campaign object just as it stands in the list, without a kind added or changed.
   */
  onOpen: (campaign: CampaignCard) => void;
}

/** Offers of banks and their cards, each in its bank's colours. */
export function OtherPaymentCampaigns({ campaigns, onOpen }: CampaignCardsProps) {
  if (!campaigns.length) return null;
  return (
    <View style={styles.list}>
      <Title>Diğer Ödeme Kampanyaları</Title>
      {campaigns.map((campaign, index) => {
        // A gradient needs at least two colours, so a single one is used twice: ['#111'] becomes
        // ['#111', '#111'] and gives a plain area. With three colours the default is not used and
        // all three go in, in their order.
        const [first, second = first, ...others] = cardColors(campaign);
        // Only the button opens a payment card, not the card itself. An empty titleColor falls
        // back to white just as a missing one does, because || also passes over an empty string.
        return (
          <LinearGradient
            key={index}
            colors={[first, second, ...others]}
            start={{ x: 0, y: 0 }}
            end={{ x: 1, y: 1 }}
            style={styles.payment}
          >
            {!!campaign.cardImage && <Picture source={campaign.cardImage} contentFit="contain" style={styles.logo} />}
            <Text look="strong" numberOfLines={3} color={campaign.titleColor || colors.white} style={styles.centred}>
              {campaign.cardTitle}
            </Text>
            <Touchable testID={`payment-campaign-${index}`} onPress={() => onOpen(campaign)} style={styles.button}>
              <Text look="label">Kampanya Şartları</Text>
            </Touchable>
          </LinearGradient>
        );
      })}
    </View>
  );
}

/**
 * Here the whole card is the button, so the arrow in the caption is only a sign and has no press
 * handler.
 */
export function HolidayCampaigns({ campaigns, onOpen }: CampaignCardsProps) {
  if (!campaigns.length) return null;
  return (
    <View style={styles.list}>
      <Title>Tatil Kampanyaları</Title>
      {campaigns.map((campaign, index) => {
        // With || an empty image also gives way to cardImage. If both are empty, the double
        // negation below turns the value into false; a bare empty string inside a View can make
        // React Native complain about text outside a Text.
        const picture = campaign.image || campaign.cardImage;
        return (
          <Touchable
            key={index}
            testID={`holiday-campaign-${index}`}
            onPress={() => onOpen(campaign)}
            style={styles.holiday}
          >
            {!!picture && <Picture source={picture} contentFit="cover" style={styles.picture} />}
            <View style={styles.caption}>
              <Text look="strong" numberOfLines={2} style={styles.name}>
                {campaign.cardTitle}
              </Text>
              <FeaturesSvg icon="campaign-arrow-down" />
            </View>
          </Touchable>
        );
      })}
    </View>
  );
}

const Title = ({ children }: { children: string }) => (
  <Text role="heading" look="title">
    {children}
  </Text>
);

/**
 * The holiday card hides its overflow so that the picture, which fills the top without padding, is
 * clipped to the rounded corners.
 */
const styles = StyleSheet.create({
  list: { gap: 20 },
  payment: { alignItems: 'center', gap: 14, padding: 20, borderRadius: 12 },
  logo: { width: 123, height: 32 },
  centred: { textAlign: 'center' },
  button: { paddingVertical: 8, paddingHorizontal: 20, borderRadius: 20, backgroundColor: colors.white },
  holiday: { borderWidth: 1, borderColor: colors.cardLine, borderRadius: 12, overflow: 'hidden' },
  picture: { height: 200, backgroundColor: colors.picture },
  caption: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  name: { flex: 1 },
});
