/*
 * Builds the first block of the hotel page from the page data: tourism licence, score, features,
 * highlights, rules and bank campaigns, in that order. Each part depends on its own data and drops
 * out without it, so a sparse hotel gives a shorter block. The notes are used twice:
 * FeaturedFeatures filters them for its list, while the highlighted type is joined here into one
 * text.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { BankCampaignSection } from '@/components/hotel/bank-campaign-section';
import { useHotelTheme } from '@/components/hotel-look';
import { Text } from '@/components/text';
import type { HotelDetailData } from '@/core/records/hotel-page';
import { Drawing } from '@/icons/drawing';

import { FeaturedFeatures } from './featured-features';
import { HotelRules } from './hotel-rules';
import { HotelScore } from './hotel-score';

interface OverviewProps {
  otelInfo: HotelDetailData;
  /** Missing if there are no comments. */
  onScrollClick?: () => void;
}

/**
 * FeaturedFeatures excludes the same type. If one side changes alone, a note appears twice or not
 * at all.
 */
const HIGHLIGHTED = '3';

export function Overview({ otelInfo, onScrollClick }: OverviewProps) {
  const { isPremium, textColor, overviewBgColor, ministryBg, ministryTitleColor } = useHotelTheme();
  // The defaults stand in for undefined only; a null would pass through.
  const { hotel = {}, notes = [], hotelRules, bankCampaign, comments } = otelInfo;
  const { tourismDocumentType, tourismDocumentNo } = hotel;
  // Uses the note's text and not its title, so an untitled note still counts, while one without
  // text is skipped. 'Yeni açıldı.' and 'Kumlu plaj.' become "Yeni açıldı. Kumlu plaj."; with no
  // match the result is '' and the box is left out.
  const highlights = notes.flatMap(({ NoteType, Note }) => (NoteType === HIGHLIGHTED && Note ? [Note] : [])).join(' ');
  // The double negations matter for the lengths: a bare 0 would be rendered as text outside a
  // Text, which React Native rejects.
  return (
    <View style={[styles.block, { backgroundColor: overviewBgColor }]}>
      {!!tourismDocumentType && (
        <View testID="hotel-detail-tourism-document" style={styles.licence}>
          <Text look="caption" color={textColor} style={styles.centred}>
            {`Kültür ve Turizm Bakanlığı - ${tourismDocumentType}:`}
            {!!tourismDocumentNo && `\n${tourismDocumentNo}`}
          </Text>
        </View>
      )}
      {hotel.showScore && (
        <HotelScore hotel={hotel} commentCount={comments?.commentCount ?? 0} onAllComments={onScrollClick} />
      )}
      <FeaturedFeatures notes={notes} />
      {!!highlights && (
        <View testID="hotel-detail-highlights" style={[styles.highlights, { backgroundColor: ministryBg }]}>
          <Drawing name="PurpleIcon" width={18} />
          <Text look="caption" color={ministryTitleColor} style={styles.text}>
            {highlights}
          </Text>
        </View>
      )}
      {!!hotelRules?.length && <HotelRules rules={hotelRules} />}
      {!!bankCampaign?.length && (
        <>
          <View style={[styles.divider, { backgroundColor: isPremium ? colors.white : colors.line }]} />
          <BankCampaignSection bankCampaign={bankCampaign} isOnPage />
        </>
      )}
    </View>
  );
}

/**
 * The divider uses it as a negative margin to cancel the block's padding, so the line runs from
 * edge to edge.
 */
const side = 16;

const styles = StyleSheet.create({
  block: { paddingHorizontal: side, paddingBottom: 22 },
  licence: { marginTop: 16, padding: 10, borderWidth: 1, borderColor: colors.line, borderRadius: 8 },
  centred: { textAlign: 'center' },
  highlights: { flexDirection: 'row', gap: 10, marginTop: 8, padding: 12, borderRadius: 8 },
  text: { flexShrink: 1 },
  divider: { height: 1, marginVertical: 20, marginHorizontal: -side },
});
