/*
 * Shows a campaign purely from the data in the route params, without any request. Picture, icon
 * and code are optional, while the heading and the HTML area are always drawn. The code can be
 * copied with a press, and a link pressed in the HTML opens in a web view over the page.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { NavigationBar } from '@/components/bars/navigation-bar';
import { colors } from '@/components/colors';
import { WebViewModal } from '@/components/dialogs/web-view-modal';
import { HtmlView, officeTags } from '@/components/html/html-view';
import { Picture } from '@/components/picture';
import { Screen } from '@/components/screen';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import type { HotelModalRoutes, ScreenProps } from '@/core/navigation/routes';
import { FeaturesSvg } from '@/icons/features-svg';
import { copyText } from '@/platform/clipboard';

import { orNothing } from '../logic/campaign-texts';

/** The conditions of one campaign, as the page that opened it knows them. */
export function CampaignDetailsScreen({ route }: ScreenProps<HotelModalRoutes, 'CampaignDetail'>) {
  // The text can come under either spelling, so both are taken out here, and below the capitalised
  // one is used when the other is missing or empty. Without any data the fallback object leaves
  // every field undefined, and the page still renders.
  const { content, Content, ...campaign } = route.params?.data ?? {};
  // One string holds both the address and whether the web view is visible. A pressed link sets it,
  // which opens the web view; closing sets it back to the empty string.
  const [link, setLink] = useState('');
  // An empty string and the text "null" both become undefined, while 'YAZ10' stays as it is. That
  // is why image and icon can be tested below without a double negation: an empty string never
  // reaches the View.
  const code = orNothing(campaign.campaign_code);
  const image = orNothing(campaign.image);
  const icon = orNothing(campaign.Icon);
  // Copying is started without waiting for its result, and the page shows no message of its own
  // about it. The accessibility hint names the code together with the word for copying, so a
  // screen reader tells what the press does.
  return (
    <Screen
      header={<NavigationBar testID="campaign-detail-header" title="Kampanya Koşulları" />}
      contentStyle={styles.content}
    >
      {image && (
        <Picture
          testID="campaign-detail-image"
          source={image}
          contentFit="contain"
          contentPosition="left"
          style={styles.picture}
        />
      )}
      {icon && <Picture source={icon} contentFit="contain" contentPosition="left" style={styles.icon} />}
      {code !== undefined && (
        <View>
          <Text look="body">Kampanya Kodu</Text>
          <Touchable
            testID="campaign-detail-code"
            accessibilityHint={`${code}, kopyala`}
            hitSlop={8}
            onPress={() => void copyText(code)}
            style={styles.code}
          >
            <Text fontFamily="bold" fontSize={18}>
              {code}
            </Text>
            <FeaturesSvg icon="copy" width={18} height={18} color={colors.ink} />
          </Touchable>
        </View>
      )}
      <Text role="heading" look="heading">
        {'Kampanya Şartları >'}
      </Text>
      <HtmlView
        testID="campaign-detail-content"
        html={content || Content}
        fontFamily="regular"
        lineHeight={32}
        leftOut={officeTags}
        onLinkPress={setLink}
      />
      <WebViewModal title="Kampanya Detayları" url={link} visible={link !== ''} closeModal={() => setLink('')} />
    </Screen>
  );
}

/**
 * The code row aligns itself to the start so that the area to press is only as wide as the code
 * and its icon, not the whole page.
 */
const styles = StyleSheet.create({
  content: { gap: 16, paddingBottom: 40 },
  picture: { width: 160, height: 80 },
  icon: { width: 120, height: 60 },
  code: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 10 },
});
