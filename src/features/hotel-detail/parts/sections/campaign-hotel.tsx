/*
 * Lists the campaigns of a hotel in one section box, each with an optional banner, an icon, a
 * title, an HTML description and a link to its conditions. The list binds each campaign to its
 * link, so a press reports the whole campaign to the owner of the section. Colours come from the
 * hotel theme unless the campaign brings its own title colour.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { useHotelTheme } from '@/components/hotel-look';
import { HtmlView, officeTags } from '@/components/html/html-view';
import { Picture } from '@/components/picture';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import type { HotelCampaign } from '@/core/records/hotel-page';
import { Drawing } from '@/icons/drawing';

import { SectionBox } from './section-box';

/**
 * An empty list is not caught here: the box and its heading would still be drawn.
 */
interface CampaignHotelProps {
  campaigns: readonly HotelCampaign[];
  /**
   * Receives the campaign itself and not its index, so the receiver needs no access to the list.
   */
  onConditions: (campaign: HotelCampaign) => void;
}

/**
 * The index serves as key because Campaign keeps no state that could end up on another entry after
 * a reorder. A lone campaign gets no line below it.
 */
export function CampaignHotel({ campaigns, onConditions }: CampaignHotelProps) {
  const { textColor, offerColor } = useHotelTheme();
  return (
    <SectionBox>
      <View style={styles.caption}>
        <Drawing name="PercentageIcon" width={32} height={32} color={offerColor} />
        <Text testID="hotel-detail-campaigns-title" look="title" color={textColor}>
          Kampanyalar
        </Text>
      </View>
      {campaigns.map((campaign, index) => (
        <View key={index} style={styles.card}>
          <Campaign campaign={campaign} index={index} onConditions={() => onConditions(campaign)} />
          {campaigns.length > 1 && <View style={styles.line} />}
        </View>
      ))}
    </SectionBox>
  );
}

/**
 * The callback takes no argument, as the campaign is already bound to it by the list.
 */
interface CampaignProps {
  campaign: HotelCampaign;
  index: number;
  onConditions: () => void;
}

/**
 * Returns a fragment, so the banner and the text row become direct children of the card and are
 * spaced by its gap.
 */
function Campaign({ campaign, index, onConditions }: CampaignProps) {
  // The title colour follows the kind of page: a premium page looks at premiumTitleColor only and
  // falls back to the theme's text colour, even when titleColor is set. An empty colour string
  // falls back too.
  const { isPremium, textColor, offerColor } = useHotelTheme();
  // A titleIcon is tinted with the text colour and so loses its own colours, while the banner
  // image keeps them. Without a titleIcon the percentage drawing takes its place at the same size
  // of 16, which keeps the titles aligned.
  const { image, title, titleIcon, titleColor, premiumTitleColor, description } = campaign;
  return (
    <>
      {!!image && <Picture source={image} contentFit="contain" contentPosition="left" style={styles.banner} />}
      <View style={styles.row}>
        {titleIcon ? (
          <Picture source={titleIcon} contentFit="contain" tintColor={textColor} style={styles.icon} />
        ) : (
          <Drawing name="PercentageIcon" width={16} height={16} color={offerColor} />
        )}
        <View style={styles.words}>
          <Text
            testID={`hotel-detail-campaign-title-${index}`}
            look="strong"
            color={(isPremium ? premiumTitleColor : titleColor) || textColor}
          >
            {title}
          </Text>
          <HtmlView
            html={description}
            leftOut={officeTags}
            fontFamily="regular"
            fontSize={12}
            color={textColor}
            tags={{ p: { marginBottom: 0 } }}
          />
          <Touchable testID={`hotel-detail-campaign-conditions-${index}`} hitSlop={8} onPress={onConditions}>
            <Text look="caption" color={textColor} style={styles.link}>
              {'Kampanya Şartları >'}
            </Text>
          </Touchable>
        </View>
      </View>
    </>
  );
}

/**
 * The words column takes the width left by the icon, so long titles wrap beside it. Its flex-start
 * alignment keeps the link's press area as wide as its text instead of the full row.
 */
const styles = StyleSheet.create({
  caption: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  card: { gap: 10 },
  banner: { width: 130, height: 60 },
  row: { flexDirection: 'row', gap: 10 },
  icon: { width: 16, height: 16 },
  words: { flex: 1, alignItems: 'flex-start', gap: 4 },
  link: { textDecorationLine: 'underline' },
  line: { height: 1, marginTop: 6, backgroundColor: colors.separator },
});
