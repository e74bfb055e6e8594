import { StyleSheet, View } from 'react-native';

import { ModalHeader } from '@/components/bars/modal-header';
import { colors } from '@/components/colors';
import { InnerLoader } from '@/components/inner-loader';
import { Screen } from '@/components/screen';
import { Text } from '@/components/text';
import type { CategoryStackRoutes, ScreenProps } from '@/core/navigation/routes';
import { settings } from '@/core/settings';
import { Drawing } from '@/icons/drawing';
import { WebPage } from '@/platform/web-page';

import { useWinterHotels } from '../actions/use-winter-hotels';
import { resortFigures } from '../logic/winter';
import { WinterBanner } from '../parts/winter-banner';

/** Parts of the web site's page around the cameras, to be hidden. */
const surroundings = [
  ...['c-section', 'c-section--pale-gray', 'w-banner', 'd-info', 'l-navbar', 'l-footer__bottom-col'],
  ...['l-footer__bottom-row', 'header', 'l-wrapper--navbar', 'component'],
];
const hideSurroundings = `document.querySelectorAll('${surroundings.map((name) => `.${name}`).join()}')
  .forEach((element) => { element.style.display = 'none'; });`;

/** One ski resort: weather, slopes and its live cameras. Another resort begins with an empty page. */
export function WinterHotelDetail({ route }: ScreenProps<CategoryStackRoutes, 'WinterHotelDetail'>) {
  const { screen } = route.params;
  return <Resort key={screen} screen={screen} />;
}

function Resort({ screen }: { screen: string }) {
  const resort = useWinterHotels(screen)?.data;
  const header = <ModalHeader left text="Kış Otelleri Detay" />;
  if (!resort) {
    return (
      <Screen header={header} scrolls={false}>
        <InnerLoader />
      </Screen>
    );
  }
  const banner = resort.bannerData?.[0];
  return (
    <Screen isWide header={header} contentStyle={styles.content}>
      {banner && <WinterBanner banner={{ ...banner, content: undefined }} height={225} />}
      <View style={styles.box}>
        {resortFigures(resort).map(({ icons, figures }) => (
          <View key={icons[0]}>
            <View style={styles.strip}>
              {icons.map((icon) => (
                <Drawing key={icon} name={icon} width={32} height={32} />
              ))}
            </View>
            <View style={styles.figures}>
              {figures.map(([title, value]) => (
                <View key={title} style={styles.figure}>
                  <Text look="body">{title}</Text>
                  <Text fontFamily="bold" fontSize={20}>
                    {value}
                  </Text>
                </View>
              ))}
            </View>
          </View>
        ))}
      </View>
      <View style={styles.live}>
        <Drawing name="LiveIcon" width={24} />
        <Text role="heading" fontFamily="bold" fontSize={20}>
          Canlı Kameralar
        </Text>
      </View>
      <WebPage
        testID="winter-hotel-cameras"
        address={`${settings.RUVUR_BACKREF}${screen}?onlyCam=1`}
        script={hideSurroundings}
        scrollEnabled={false}
        style={styles.cameras}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { gap: 20 },
  box: { borderWidth: 1, borderColor: colors.line, borderRadius: 12, overflow: 'hidden' },
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-around',
    height: 72,
    backgroundColor: colors.tint,
  },
  figures: { flexDirection: 'row', paddingVertical: 16 },
  figure: { flex: 1, alignItems: 'center' },
  live: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  cameras: { height: 600 },
});
