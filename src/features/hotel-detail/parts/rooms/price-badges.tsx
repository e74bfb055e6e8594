/*
 * Draws the badges that belong to one price: loyalty points, the best price guarantee with its
 * explanation, and a note for each gift. Points and guarantee depend on the price itself, whereas
 * the gifts and the maximum of points come from the surroundings shared by the rooms. The link
 * within the explanation leads back to the caller through actions.onBestPriceTerms.
 */
import { StyleSheet } from 'react-native';

import { colors } from '@/components/colors';
import { CampaignNoteContent } from '@/components/hotel/campaign-note-content';
import { LoyaltyBadge } from '@/components/hotel/loyalty-badge';
import { PriceBadge } from '@/components/hotel/price-badge';
import { fonts, Text } from '@/components/text';
import { getResponsiveFontSize } from '@/core/helpers/size';
import type { RoomPrice } from '@/core/records/hotel-page';
import { settings } from '@/core/settings';

import type { RoomSurroundings } from '../../logic/room-surroundings';

interface PriceBadgesProps extends RoomSurroundings {
  roomPrice: RoomPrice;
  testID: string;
}

/** Points, guarantee and gifts of a price. */
export function PriceBadges({ roomPrice, maximumPoints, gifts, actions, testID }: PriceBadgesProps) {
  // A fragment, so that the parent's container spaces the badges: PriceRow puts 8 between them.
  return (
    <>
      <LoyaltyBadge cards={roomPrice.cards} maximum={maximumPoints} {...look} testID={`${testID}-loyalty-points`} />
      {roomPrice.bestPrice && (
        <PriceBadge
          {...look}
          type="bestPrice"
          testID={`${testID}-best-price`}
          explanation={<BestPriceTerms onPress={actions.onBestPriceTerms} />}
          backgroundColor={colors.explanation}
          opacity={1}
        />
      )}
      {gifts.map(({ Icon, Note = '' }, index) => (
        <CampaignNoteContent key={index} isCompact icon={Icon} note={Note} containerStyle={styles.gift} />
      ))}
    </>
  );
}

/**
 * Handed over as the explanation of the guarantee's badge. The link is a Text within a Text, so it
 * flows and wraps with the sentence and still takes its own press.
 */
function BestPriceTerms({ onPress }: { onPress: () => void }) {
  return (
    <Text look="caption" color={colors.white} style={styles.terms}>
      ZentraVoya&apos;dan &quot;En İyi Fiyat Garantisi&quot;. ZentraVoya, &quot;En İyi Fiyat Garantisi&quot; yazılı
      otellerde en iyi fiyatı vermektedir. Bu garanti; oteli satın alma tarihi, konaklama dönemi, konaklama konsepti,
      oda tipi, aynı olan otel odası rezervasyonları için geçerlidir. Şartları ve detayları için{' '}
      <Text
        testID="best-price-terms"
        accessibilityRole="link"
        look="caption"
        color={colors.white}
        onPress={onPress}
        style={styles.link}
      >
        {`En İyi Fiyat Garantisi - ${settings.SITE_DOMAIN}`}
      </Text>{' '}
      tıklayınız.
    </Text>
  );
}

// Larger than on the result list's cards.
const words = { fontSize: getResponsiveFontSize(11, 14), lineHeight: getResponsiveFontSize(16, 20) };
/**
 * Spread into the loyalty and guarantee badges, which keeps their labels and values at one size.
 * The gifts don't use it.
 */
const look = { labelStyle: words, valueStyle: words };

const styles = StyleSheet.create({
  gift: { borderRadius: 8 },
  terms: { maxWidth: 300, paddingVertical: 10, paddingHorizontal: 14 },
  link: { fontFamily: fonts.semibold, textDecorationLine: 'underline' },
});
