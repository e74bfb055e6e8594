import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { extractInnerText } from '@/components/html/html-texts';
import { InView } from '@/components/lists/in-view';
import { Swiper } from '@/components/lists/swiper';
import { getTabletSize } from '@/core/helpers/size';
import type { HomepageInfoCard, HomepageOpportunityCard, HomepageOpportunitySlide } from '@/core/records/home';
import { store } from '@/core/store';
import { setDirectNavigationInfo } from '@/core/store/hotel';

import { openLink, reportListOrigin, reportPress, reportView } from '../../actions/promotions';
import { useSliderReports } from '../../actions/use-slider-reports';
import { heroPicture } from '../../logic/hero';
import { HeroSlide } from '../../parts/sections/hero-slide';
import { InfoCard } from '../../parts/sections/info-card';
import { Promo } from '../../parts/sections/promo';

const TURNS_EVERY_MS = 5000;

/** Distance above the page's lower edge from which something counts as seen. */
export const LOWER_MARGIN = 100;

const slider = { isEndless: true, turnsEvery: TURNS_EVERY_MS, hasDots: true, reach: 1 } as const;

export function InfoCards({ cards }: { cards: HomepageInfoCard[] }) {
  const { width } = useWindowDimensions();
  const { setInView, setPage } = useSliderReports((index) => {
    const { id, title, titlePlain, icon } = cards[index] ?? {};
    reportView('homepage_slider_banner', { id, name: titlePlain || title, picture: icon, index });
  });

  function press({ id, titlePlain, icon, webLink }: HomepageInfoCard, index: number) {
    reportPress('homepage_slider_banner', { id, name: titlePlain ?? '', picture: icon, index });
    reportListOrigin('homepage_slider_banner');
    openLink(webLink);
  }

  return (
    <InView onInViewChange={setInView} lowerMargin={LOWER_MARGIN}>
      <Swiper
        {...slider}
        testID="homepage-slider"
        pageCount={cards.length}
        width={width}
        onPageChange={setPage}
        style={styles.infoCards}
        drawPage={(index) => {
          const card = cards[index] ?? {};
          return <InfoCard card={card} testID={`homepage-slider-item-${index}`} onPress={() => press(card, index)} />;
        }}
      />
    </InView>
  );
}

export function HeroSlides({ slides }: { slides: HomepageOpportunitySlide[] }) {
  const { width } = useWindowDimensions();
  const { setInView, setPage } = useSliderReports((index) => {
    const slide = slides[index] ?? {};
    const name = slide.titlePlain || slide.title;
    reportView('hero_banner', { id: slide.id, name, picture: heroPicture(slide), index });
  });

  function press(slide: HomepageOpportunitySlide, index: number) {
    const name = extractInnerText(slide.title);
    reportPress('hero_banner', { id: slide.id, name, picture: heroPicture(slide), index });
    reportListOrigin('hero_banner');
    openLink(slide.webLink);
  }

  return (
    <InView onInViewChange={setInView} lowerMargin={LOWER_MARGIN}>
      <Swiper
        {...slider}
        hasLightDots
        testID="homepage-hero"
        pageCount={slides.length}
        width={width}
        onPageChange={setPage}
        drawPage={(index) => {
          const slide = slides[index] ?? {};
          return (
            <HeroSlide
              slide={slide}
              testID={`homepage-hero-banner-${index}`}
              buttonTestID={`homepage-hero-banner-button-${index}`}
              onPress={() => press(slide, index)}
            />
          );
        }}
      />
    </InView>
  );
}

export function PromoCards({ cards }: { cards: HomepageOpportunityCard[] }) {
  const isFocused = useIsFocused();
  const promotion = ({ id, title, image }: HomepageOpportunityCard, index: number) => ({
    id,
    picture: image,
    index,
    title,
  });

  function press(card: HomepageOpportunityCard, index: number) {
    reportPress('homepage_multi_banner', { ...promotion(card, index), name: extractInnerText(card.title) });
    const origin = { listId: 'promotion_banner', listName: 'Promotion Banner', locationId: 'homepage' };
    store.dispatch(setDirectNavigationInfo(origin));
    openLink(card.webLink);
  }

  return (
    <View style={styles.promos}>
      {cards.map((card, index) => (
        <InView
          key={card.id ?? index}
          lowerMargin={LOWER_MARGIN}
          onInViewChange={(isInView) => {
            if (isInView && isFocused) {
              reportView('homepage_multi_banner', { ...promotion(card, index), name: card.title });
            }
          }}
        >
          <Promo card={card} testID={`homepage-promo-button-${index}`} onPress={() => press(card, index)} />
        </InView>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  infoCards: { height: getTabletSize(130, 160) },
  promos: { gap: getTabletSize(38, 50) },
});
