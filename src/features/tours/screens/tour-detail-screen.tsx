import { AnimatedHeaderTitle } from '@/components/bars/animated-header-title';
import { NavigationBar } from '@/components/bars/navigation-bar';
import { InnerLoader } from '@/components/inner-loader';
import { useScrollManagement } from '@/components/product-page/use-scroll-management';
import { EmptyNotice } from '@/components/results/empty-notice';
import { Screen } from '@/components/screen';
import type { HotelStackRoutes, ScreenProps } from '@/core/navigation/routes';
import { store } from '@/core/store';
import { removeTourDetailData } from '@/core/store/tour';
import { useGarbageCollector } from '@/core/store/use-garbage-collector';
import { useStayOfToday } from '@/features/hotel-search/actions/use-stay-of-today';

import { noTourText, useTourDetail } from '../actions/use-tour-detail';
import { sectionKeys, sectionTabs } from '../logic/page-sections';

import { TourPageContent } from './tour-page-content';

type TourPageProps = HotelStackRoutes['TourDetail'];

/** The key mounts a new page when a link replaces the tour. */
export function TourDetailScreen({ route }: ScreenProps<HotelStackRoutes, 'TourDetail'>) {
  const { id, url } = route.params;
  return <TourPage key={`${id} ${url}`} {...route.params} />;
}

function TourPage({ id, tourName, url }: TourPageProps) {
  useGarbageCollector('tour');
  useStayOfToday();
  const { tour, setLoading, reload } = useTourDetail({ id, url });
  const tabs = tour ? sectionTabs(tour) : [];
  const scroll = useScrollManagement(tabs, sectionKeys);
  return (
    <Screen
      scrolls={false}
      edges="upper"
      testID="tour-detail-header"
      header={
        <NavigationBar
          testID="tour-detail-header"
          title={tourName}
          longestTitle={LONGEST_TITLE}
          titleView={
            tour && (
              <AnimatedHeaderTitle
                scrollY={scroll.scrollY}
                triggerY={scroll.nameEnd}
                title={tourName || (tour.name ?? '')}
              />
            )
          }
          onBackPressAfter={() => store.dispatch(removeTourDetailData())}
        />
      }
    >
      {!tour && <InnerLoader />}
      {tour && !tour.headerId && <EmptyNotice text={noTourText} />}
      {!!tour?.headerId && (
        <TourPageContent tour={tour} url={url} tabs={tabs} scroll={scroll} onReload={reload} setLoading={setLoading} />
      )}
    </Screen>
  );
}

const LONGEST_TITLE = 29;
