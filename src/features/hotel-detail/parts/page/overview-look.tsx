/*
 * Turns the page data into the list of sections and draws each by its key. shownSections decides
 * which sections there are and in what order, PageSections lays them out, and the table here maps
 * a key to its component. All sections receive the same props and pick what they need, so
 * callbacks and choices stay with the parent.
 */
import type { ReactNode } from 'react';
import type { LayoutChangeEvent } from 'react-native';

import { PageSections } from '@/components/product-page/page-sections';
import type { GuestComment, HotelCampaign, HotelDetailData, TransportLegs } from '@/core/records/hotel-page';
import type { HotelSearchType } from '@/core/records/hotel-search';

import type { RoomSurroundings } from '../../logic/room-surroundings';
import { shownSections, type SectionKey } from '../../logic/sections';
import { CustomerComments } from '../comments/customer-comments';
import { Overview } from '../overview/overview';
import { PackageSwitch } from '../overview/package-switch';
import { Preferences, type PreferencesProps } from '../overview/preferences';
import { HotelDetailCard } from '../rooms/hotel-detail-card';
import { NoRoomsNotice } from '../rooms/no-rooms-notice';
import { CampaignHotel } from '../sections/campaign-hotel';
import { Events } from '../sections/events';
import { FacilityFeatures } from '../sections/facility-features';

import { PackageLists, type PackageListsProps } from './package-lists';

export interface OverviewLookProps {
  hotelDetail: HotelDetailData;
  /** The page is drawn anew, as it was. */
  isAgain: boolean;
  /**
   * Its dynamicPack also decides which side of the package switch is chosen and whether flights
   * and transfers are listed.
   */
  preferences: PreferencesProps;
  /** Missing if the hotel has no packages. */
  onSearchType?: (searchType: HotelSearchType) => void;
  selectedTransport: TransportLegs;
  onTransport: PackageListsProps['onSelect'];
  rooms: RoomSurroundings;
  onConditions: (campaign: HotelCampaign) => void;
  onAllComments: (comments: GuestComment[]) => void;
  onShowSection: (key: SectionKey) => void;
  onSectionLayout: (key: SectionKey, event: LayoutChangeEvent) => void;
}

/**
 * The Record type makes the compiler demand a component for each section key, so a new key can't
 * be left without a look.
 */
const sectionLooks: Record<SectionKey, (props: OverviewLookProps) => ReactNode> = {
  genelbakis: function Beginning({ hotelDetail, preferences, onSearchType, onShowSection, ...transport }) {
    const { dynamicPack } = preferences;
    // The link to the comments is offered only if their section is on the page; otherwise there
    // would be nothing to scroll to.
    const hasComments = shownSections(hotelDetail).some(({ key }) => key === 'yorumlar');
    return (
      <>
        <Overview otelInfo={hotelDetail} onScrollClick={hasComments ? () => onShowSection('yorumlar') : undefined} />
        <Preferences {...preferences} />
        {onSearchType && <PackageSwitch searchType={dynamicPack ? 'package' : 'hotel'} onChange={onSearchType} />}
        {dynamicPack && (
          <PackageLists
            journey={{ stay: preferences.criteria.stay, customersText: preferences.criteria.guests.customersText }}
            options={hotelDetail.calculateHotelPrice ?? {}}
            selected={transport.selectedTransport}
            onSelect={transport.onTransport}
          />
        )}
      </>
    );
  },
  odalar: function Rooms({ hotelDetail: { calculateHotelPrice }, rooms, isAgain }) {
    // A missing price, a missing list and an empty list all lead to the notice. The rooms list
    // follows the spread, so it wins over a field of the same name in the surroundings.
    return calculateHotelPrice?.rooms?.length ? (
      <HotelDetailCard {...rooms} rooms={calculateHotelPrice.rooms} isAtOnce={isAgain} />
    ) : (
      <NoRoomsNotice />
    );
  },
  etkinlikler: ({ hotelDetail }) => <Events activities={hotelDetail.component?.componentData?.Activity ?? []} />,
  kampanyalar: ({ hotelDetail, onConditions }) => (
    <CampaignHotel campaigns={hotelDetail.campaigns ?? []} onConditions={onConditions} />
  ),
  ozellikler: ({ hotelDetail }) => <FacilityFeatures hotelDetail={hotelDetail} />,
  yorumlar: ({ hotelDetail: { comments, cmsComments }, onAllComments }) => (
    <CustomerComments comments={comments} cmsComments={cmsComments} onShowAll={onAllComments} />
  ),
};

export const OverviewLook = (props: OverviewLookProps) => (
  <PageSections
    keys={shownSections(props.hotelDetail).map(({ key }) => key)}
    isAgain={props.isAgain}
    onSectionLayout={props.onSectionLayout}
    draw={(key) => {
      // The component comes from a constant table, so its identity stays the same between renders.
      // A function created here would make React remount the section and lose its state each time.
      const Section = sectionLooks[key];
      return <Section {...props} />;
    }}
  />
);
