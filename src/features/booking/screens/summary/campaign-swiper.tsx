/*
 * Draws the campaigns from the app's configuration as swipeable cards, one to a page, each with a
 * link to its conditions. The container is measured first, because the swiper needs a width in
 * numbers. Each card then sizes its picture from the proportions of the loaded image and hands its
 * whole record to the detail screen when the link is pressed.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Swiper } from '@/components/lists/swiper';
import { Picture } from '@/components/picture';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { navigate } from '@/core/navigation/reference';
import type { ConfigCampaign } from '@/core/records/start-up';
import { selectCampaigns } from '@/core/store/config';
import { useAppSelector } from '@/core/store/hooks';

import { CheckoutCard } from '../../parts/summary/checkout-card';

/** Campaigns of banks and of the agency. Nothing is drawn without any. */
export function CampaignSwiper() {
  const campaigns = useAppSelector(selectCampaigns);
  // Zero means not measured yet. The first render lays out an empty view, `onLayout` stores its
  // width, and the swiper is mounted on the render after that.
  const [width, setWidth] = useState(0);
  // Stays below the hooks: the list may be filled while this is mounted, and React needs the same
  // hooks in each render.
  if (!campaigns?.length) return null;
  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={styles.area}>
      {width > 0 && (
        <Swiper
          testID="checkout-campaigns"
          pageCount={campaigns.length}
          width={width}
          hasDots
          style={styles.area}
          drawPage={(page) => <SwiperCheckout data={campaigns[page]!} />}
        />
      )}
    </View>
  );
}

/** Width by height of a campaign's picture. */
const WIDEST = 120;
const HEIGHT = 50;

/**
 * The picture is left out when the image is missing, empty or the literal text 'null'. An empty
 * title colour falls back to the campaign colour as well.
 */
function SwiperCheckout({ data }: { data: ConfigCampaign }) {
  const { id, image, title, title_color: titleColor } = data;
  // Starts at 120 / 50 = 2.4, which gives the full width until the image has loaded. A 200 x 100
  // image then has ratio 2 and is drawn 100 wide; a 400 x 100 one would need 200, is held at 120
  // and is fitted inside by `contain`.
  const [ratio, setRatio] = useState(WIDEST / HEIGHT);
  return (
    <CheckoutCard style={styles.card}>
      <View style={styles.row}>
        {!!image && image !== 'null' && (
          <Picture
            source={image}
            contentFit="contain"
            onLoad={({ source }) => setRatio(source.width / source.height)}
            style={{ width: Math.min(WIDEST, HEIGHT * ratio), height: HEIGHT }}
          />
        )}
        <Text look="strong" numberOfLines={3} color={titleColor || colors.campaign} style={styles.title}>
          {title}
        </Text>
      </View>
      <View style={styles.line} />
      <Touchable
        testID={`checkout-campaign-${id}-conditions`}
        accessibilityHint={`${title ?? ''}: kampanya şartları`}
        hitSlop={8}
        onPress={() => navigate('HotelModal', { screen: 'CampaignDetail', params: { data } })}
        style={styles.conditions}
      >
        <Text look="note" style={styles.underlined}>
          {'Kampanya şartları >'}
        </Text>
      </Touchable>
    </CheckoutCard>
  );
}

/**
 * `area` is used for the measured view and the swiper alike. Its fixed height keeps the place
 * while the width is still unknown, so the content below doesn't jump.
 */
const styles = StyleSheet.create({
  area: { height: 150 },
  // Keeps space for the dots below the text.
  card: { flex: 1, gap: 10, paddingBottom: 20 },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1 },
  line: { height: 1, backgroundColor: colors.separator },
  conditions: { alignSelf: 'flex-start' },
  underlined: { textDecorationLine: 'underline' },
});
