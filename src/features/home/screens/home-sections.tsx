import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { FaultBoundary } from '@/components/fault-boundary';
import { Text } from '@/components/text';
import { getResponsiveFontSize, getTabletSize } from '@/core/helpers/size';
import type { HomepageData } from '@/core/records/home';
import { selectIsLogin, selectUser, selectVisitedHotels } from '@/core/store/account';
import { useAppSelector } from '@/core/store/hooks';

import { useNewsletter } from '../actions/use-newsletter';
import { listChoices } from '../logic/hotel-lists';
import { EmailSubscribe } from '../parts/sections/email-subscribe';

import { HotelLists } from './sections/hotel-lists';
import { HotelTypes } from './sections/hotel-types';
import { MembershipCard } from './sections/membership-card';
import { HeroSlides, InfoCards, PromoCards } from './sections/promotions';
import { Tours } from './sections/tours';

interface Traveller {
  isInClub: boolean;
  hasVisited: boolean;
}

type DrawSection = (data: HomepageData, traveller: Traveller) => ReactNode;

/** Sections in the order of the page. One that has nothing to show is left out, with the space around it. */
const sections: DrawSection[] = [
  ({ homepageInfoCard: cards }) => cards?.length && <InfoCards cards={cards} />,
  () => (
    <Text role="heading" fontFamily="semibold" fontSize={getResponsiveFontSize(16, 20)} style={styles.heading}>
      {"Türkiye'nin En Güzel Tatilleri Burada!"}
    </Text>
  ),
  ({ homepageOpportunitySlide: slides }) => slides?.length && <HeroSlides slides={slides} />,
  ({ homepageOpportunityCard: cards }) => cards?.length && <PromoCards cards={cards} />,
  (_, { isInClub }) => !isInClub && <MembershipCard />,
  ({ homepageSummerOpportunityCategory: lists = [] }, { hasVisited }) =>
    listChoices(lists, hasVisited).length > 0 && <HotelLists categories={lists} />,
  ({ HomepageTourCategoryResource: tours, homepageTourArea: areas }) =>
    tours?.length && <Tours tours={tours} area={areas?.[0]} />,
  ({ homepageUndecidedArea: areas }) => areas?.[0] && <HotelTypes area={areas[0]} />,
  () => <Newsletter />,
];

const Newsletter = () => <EmailSubscribe onSend={useNewsletter()} />;

const FIRST_SECTIONS = 2;

/** Draws the first screenful at once and the others one by one: each blocks presses for a moment. */
function useGrowing(all: number) {
  const [count, setCount] = useState(FIRST_SECTIONS);
  useEffect(() => {
    if (count >= all) return;
    const timer = setTimeout(() => setCount(count + 1));
    return () => clearTimeout(timer);
  }, [all, count]);
  return count;
}

export function HomeSections({ data }: { data: HomepageData }) {
  const count = useGrowing(sections.length);
  const isInClub = useAppSelector((state) => selectIsLogin(state) && !!selectUser(state).isLoyaltyMember);
  const hasVisited = useAppSelector((state) => selectVisitedHotels(state).length > 0);
  return (
    <View testID="home-sections" style={styles.sections}>
      {sections.slice(0, count).map((draw, index) => (
        <FaultBoundary key={index}>
          <Section draw={draw} data={data} traveller={{ isInClub, hasVisited }} />
        </FaultBoundary>
      ))}
    </View>
  );
}

function Section({ draw, data, traveller }: { draw: DrawSection; data: HomepageData; traveller: Traveller }) {
  const section = draw(data, traveller);
  return section ? <View>{section}</View> : null;
}

const styles = StyleSheet.create({
  sections: { gap: getTabletSize(28, 40), paddingTop: getTabletSize(25, 35), paddingBottom: 28 },
  heading: { paddingHorizontal: 20 },
});
