/*
 * Shows a campaign's conditions, and below them other campaigns that lead on to conditions of
 * their own. On mount it requests the conditions and the list of campaigns together, with the
 * global loader shown meanwhile. Pressing a card puts it into the sheet; the sheet's details
 * button then navigates to this same screen with another url. The route's showType narrows the
 * lists to one kind.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';

import { Header } from '@/components/bars/header';
import { CampaignSheet } from '@/components/hotel/campaign-sheet';
import { HtmlView } from '@/components/html/html-view';
import { Screen } from '@/components/screen';
import { Text } from '@/components/text';
import { navigate } from '@/core/navigation/reference';
import type { HotelModalRoutes, ScreenProps } from '@/core/navigation/routes';
import type { CampaignCard, CampaignConditionsDetail, CampaignsData } from '@/core/records/campaign';
import { CampaignAPI } from '@/core/services/campaign-api';
import { useRequest } from '@/core/services/use-request';
import { store } from '@/core/store';
import { hideLoader, showLoader } from '@/core/store/loader';

import { openCampaignButton } from '../actions/open-campaign-button';
import { campaignsOf, mapToCampaignBannerData } from '../logic/campaigns';
import { HolidayCampaigns, OtherPaymentCampaigns } from '../parts/campaign-cards';
import { ConditionsDetail } from '../parts/conditions-detail';

type Params = HotelModalRoutes['CampaignConditionsScreen'];

/** Legal conditions of a campaign. Another campaign begins with an empty page. */
export function CampaignConditionsScreen({ route }: ScreenProps<HotelModalRoutes, 'CampaignConditionsScreen'>) {
  const { url, showType } = route.params ?? {};
  // The key makes React mount a new Conditions for each url, so detail, lists and opened sheet
  // start empty. A late answer for the previous url can set state only in the instance that is
  // gone.
  return <Conditions key={url} url={url} showType={showType} />;
}

function Conditions({ url, showType }: Partial<Params>) {
  const { send } = useRequest();
  const [detail, setDetail] = useState<CampaignConditionsDetail>();
  const [all, setAll] = useState<CampaignsData>({});
  // The campaign in the sheet; undefined means that the sheet is closed.
  const [opened, setOpened] = useState<CampaignCard>();

  // As an effect event it may read url without being a dependency of the effect. Running once per
  // mount is enough, because a new url brings a new mount.
  const load = useEffectEvent(() => {
    if (!url) return;
    // Comes after the url check, so a page without an address never raises a loader that nothing
    // would hide. The finally below is its counterpart and runs on success and failure alike.
    store.dispatch(showLoader());
    // Both requests share one signal, and Promise.all needs both: if either fails, the other's
    // answer is not shown.
    send(
      (signal) =>
        Promise.all([CampaignAPI.getConditions({ url }, signal), CampaignAPI.getCampaigns(signal)]).finally(() =>
          store.dispatch(hideLoader()),
        ),
      // Destructured here, so that an empty answer counts as a failure.
      ([{ campaignDetail }, { campaignsData, componentData }]) => {
        setDetail(campaignDetail?.[0]);
        setAll({ campaignsData, componentData });
      },
    );
  });
  useEffect(() => load(), []);

  function openConditions() {
    // Closes the sheet first. The variable opened still holds the campaign for the rest of this
    // call, since the new state is seen only in the next render.
    setOpened(undefined);
    if (!opened?.webLink) return;
    // The kind goes into the params, so the next page lists only campaigns like the one it was
    // opened from.
    const kind = opened.showType ?? 'accordion';
    navigate('HotelModal', { screen: 'CampaignConditionsScreen', params: { url: opened.webLink, showType: kind } });
  }

  // With 'card' only the payment list remains, with 'accordion' only the holiday list. Without a
  // kind both are drawn: the payment list takes the cards out of the full list, the holiday list
  // shows all of it.
  const listed = campaignsOf(all, showType);
  // Takes the first RichText component that has a detail; one without it is passed over, so a
  // later one can still be used.
  const richText = all.componentData?.richText?.find(({ component, detail }) => component === 'RichText' && detail);
  return (
    <Screen
      header={<Header left text="Kampanya Koşulları" testID="campaign-conditions" />}
      scrollProps={{ showsVerticalScrollIndicator: false }}
      contentStyle={styles.content}
    >
      {detail && <ConditionsDetail detail={detail} onButton={openCampaignButton} />}
      {showType !== 'accordion' && (
        <OtherPaymentCampaigns campaigns={campaignsOf({ campaignsData: listed }, 'card')} onOpen={setOpened} />
      )}
      {showType !== 'card' && (
        <HolidayCampaigns campaigns={listed} onOpen={(campaign) => setOpened({ ...campaign, showType: 'accordion' })} />
      )}
      {richText?.detail && (
        <>
          <Text role="heading" look="heading">
            {richText.detail.name}
          </Text>
          <HtmlView html={richText.detail.content} fontFamily="regular" fontSize={12} tags={headings} />
        </>
      )}
      <CampaignSheet
        campaign={opened && mapToCampaignBannerData(opened)}
        isOpening={false}
        onClose={() => setOpened(undefined)}
        onDetails={openConditions}
      />
    </Screen>
  );
}

const heading = { fontFamily: 'semibold', fontSize: 12, lineHeight: 20 } as const;
const headings = { h2: heading, h3: heading };

const styles = StyleSheet.create({ content: { gap: 24, paddingTop: 12 } });
