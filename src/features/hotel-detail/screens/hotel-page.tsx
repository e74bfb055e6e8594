/*
 * Holds the state of a hotel page and shows either a loader or the loaded content. The chosen
 * search type goes into useHotelDetail, whose data yields the tabs, which in turn feed the scroll
 * management and decide on the price bar. The content sends changes back up: a new search type is
 * stored here, while picked transport and reloads go straight to the detail hook. Header and
 * content share one scroll object, so the title can follow the position of the hotel's name.
 */
import { useState } from 'react';

import { AnimatedHeaderTitle } from '@/components/bars/animated-header-title';
import { NavigationBar } from '@/components/bars/navigation-bar';
import { HotelLook } from '@/components/hotel-look';
import { InnerLoader } from '@/components/inner-loader';
import { useScrollManagement } from '@/components/product-page/use-scroll-management';
import { Screen } from '@/components/screen';
import type { PickedTransport } from '@/core/records/hotel-page';
import type { HotelSearchType } from '@/core/records/hotel-search';
import { store } from '@/core/store';
import { useAppSelector } from '@/core/store/hooks';
import { selectHotelListData, selectSearchTerm, setHotelListSearchType } from '@/core/store/hotel';
import { useGarbageCollector } from '@/core/store/use-garbage-collector';
import { useStayOfToday } from '@/features/hotel-search/actions/use-stay-of-today';

import { useHotelDetail } from '../actions/use-hotel-detail';
import { firstRoom } from '../logic/page-data';
import { reservationType } from '../logic/reservation-type';
import { sectionKeys, sectionTabs } from '../logic/sections';

import { HotelPageContent } from './hotel-page-content';

interface HotelPageProps {
  id: string | number;
  /** The name known where the page was opened; may be empty. */
  hotelName: string;
  /** Opened from the results: begins with their search type. */
  fromList?: boolean;
  /** Premium pages offer rooms without packages. */
  isPremium?: boolean;
  /** Opens as a package with these flights and transfers. */
  transport?: PickedTransport;
}

/** The standard and the premium hotel page. */
export function HotelPage({ id, hotelName, fromList = false, isPremium = false, transport }: HotelPageProps) {
  useGarbageCollector('hotel');
  useStayOfToday();
  // Falls back to 'hotel' without list data. It stays in use after opening, as premium pages take
  // their reservation type from it even though they load as 'hotel'.
  const listType = useAppSelector((state) => selectHotelListData(state)?.searchType) ?? 'hotel';
  // Runs at mount only, so a later change of the list's type does not turn an open page. Transport
  // wins over everything else; with a list type of 'package', a standard page from the results
  // starts as 'package' and a premium one as 'hotel'.
  const [searchType, setSearchType] = useState<HotelSearchType>(() => {
    if (transport) return 'package';
    return fromList && !isPremium ? listType : 'hotel';
  });
  const { hotelDetail, picked, pickTransport, setLoading, reload } = useHotelDetail({
    hotelId: id,
    hotelName,
    hotelDetailType: searchType,
    isPremium,
    transport,
  });
  // Empty until the data is there, because the scroll hook below has to be called on every render,
  // loaded or not.
  const tabs = hotelDetail ? sectionTabs(hotelDetail) : [];
  const scroll = useScrollManagement(tabs, sectionKeys);
  // The bar leads to the rooms, so it is left out while their section is the chosen one or if
  // there is no room. The chosen index may point to no tab, hence the optional access.
  const hasPriceBar = !!hotelDetail && !!firstRoom(hotelDetail) && tabs[scroll.chosen]?.key !== 'odalar';

  // Turns the page in every case, but the list below only if the page came from it and its search
  // term has packages. The term is read from the store at the press, so it is the current one and
  // not that of the last render.
  function changeSearchType(next: HotelSearchType) {
    // A banner's hotel may lie elsewhere than the list's, which have no packages then.
    if (fromList && selectSearchTerm(store.getState()).hasDynamicPack) store.dispatch(setHotelListSearchType(next));
    setSearchType(next);
    reload();
  }

  return (
    <HotelLook isPremium={isPremium}>
      <Screen
        scrolls={false}
        edges="upper"
        header={
          <NavigationBar
            testID="hotel-detail-header"
            titleView={
              <AnimatedHeaderTitle
                scrollY={scroll.scrollY}
                triggerY={scroll.nameEnd}
                title={hotelDetail?.hotel?.name ?? ''}
              />
            }
          />
        }
      >
        {hotelDetail ? (
          <HotelPageContent
            hotelDetail={hotelDetail}
            openedName={hotelName}
            fromList={fromList}
            searchType={searchType}
            reservationType={reservationType(isPremium ? listType : searchType, isPremium)}
            tabs={tabs}
            scroll={scroll}
            hasPriceBar={hasPriceBar}
            picked={picked}
            onTransport={pickTransport}
            onSearchType={isPremium ? undefined : changeSearchType}
            onReload={reload}
            setLoading={setLoading}
          />
        ) : (
          <InnerLoader />
        )}
      </Screen>
    </HotelLook>
  );
}
