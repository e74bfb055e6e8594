import type { NavigatorScreenParams } from '@react-navigation/native';

import type { PreferredClass, PriceSortingOption, SelectWay } from '@/core/helpers/flight-enums';
import type { FlightSegment } from '@/core/records/flight';
import type {
  CallMeContext,
  CampaignDetailData,
  CheckoutStartParams,
  GalleryEntry,
  GuestComment,
  HotelPhoto,
  HotelRoom,
  PickedTransport,
  ReservationType,
} from '@/core/records/hotel-page';
import type { MemberBooking, MemberComment } from '@/core/records/member-calls';
import type { InvoiceType } from '@/core/records/reservation';
import type { TourChildPrice } from '@/core/records/tour';

/*
 * Every route of the app and what it is opened with. `undefined` means nothing, a union with it means optional.
 * These have to be type aliases: the navigation library takes no interfaces.
 */

type ProductId = string | number;

/** Screens that both hotel stacks hold, so that they open over the page that asked for them. */
export type HotelPageRoutes = {
  HotelDetailScreen: {
    id: ProductId;
    hotelName: string;
    fromList?: boolean;
    /** The page opens as a package, with these flights and transfers as far as they are still offered. */
    transport?: PickedTransport;
  };
  ImageScreen: { images: HotelPhoto[] };
  HotelGalleryScreen: { images?: GalleryEntry[]; hotelName: string; videoUrl?: string; videoImage?: string };
  HotelGalleryFullscreenScreen: { images?: GalleryEntry[]; initialIndex?: number };
  TourImageScreen: { images: { url?: string }[]; initialIndex?: number; tourName: string; tourId: ProductId };
  AllCommentsModalScreen: { comments: GuestComment[] };
  HotelDetailMapScreen: undefined;
};

export type HotelStackRoutes = HotelPageRoutes & {
  HotelListScreen:
    { url?: string; type?: 'hotel'; favoriteId?: ProductId; favoriteType?: 'hotel' | 'tour' } | undefined;
  TourList: undefined;
  PremiumHotelDetailScreen: { id: ProductId; hotelName: string };
  TourDetail: { id?: ProductId; tourName: string; url?: string };
  CheckoutCustomer: CheckoutStartParams;
  CheckoutPayment: { roomId: ProductId };
  CheckoutConfirm: { roomId: ProductId };
};

/** Callbacks of the bank's page, called once it has closed. */
type Payment3dParams = {
  paymentUrl: string;
  onPaymentSuccess(result: string): void;
  onPaymentError?(): void;
  /** Called when the traveller left without a result. */
  onClose?(): void;
};

export type HotelModalRoutes = HotelPageRoutes & {
  HotelSearchScreen: { fromList: boolean };
  TourSearch: { fromList?: boolean } | undefined;
  TourCalendar: { screen?: 'List' | 'Detail' } | undefined;
  TourCategories: { url: string; title: string; fromSearch?: boolean; fromList?: boolean };
  HotelThemes: { fromSearch?: boolean; fromList?: boolean } | undefined;
  HotelCalendarScreen: { fromHome: boolean };
  HotelCalendarScreen2: { fromHome: false };
  CustomerNumber: { type: 'hotel' | 'tour'; fromHome?: boolean; childAcceptance?: boolean };
  RoomAvailableScreen: undefined;
  RoomAvailableScreen2: { roomTypeId: string };
  /** Without `rooms` there are no prices: checkout shows what has been booked. */
  RoomDetailScreen: Pick<HotelRoom, 'attributes' | 'area'> & {
    id: string;
    name: string;
    img?: string;
    gallery?: string[];
    rooms?: HotelRoom[];
    isPremium?: boolean;
    /** Type of a booking at these prices. */
    reservationType?: ReservationType;
  };
  InstallmentList: {
    id: ProductId;
    type: 'hotel' | 'basket';
    currency: string;
    price: number;
    contractType?: string | number;
  };
  PlaneAdd: undefined;
  PlaneAndTransferAdd: { transportationType: string };
  ReservationAirportSearch: { tripType: 'departure' | 'return' };
  TransferAdd: undefined;
  ReservationNote: undefined;
  AddInvoice: undefined;
  TransportationScreen: undefined;
  CheckoutPayment3d: Payment3dParams;
  FilterScreen: undefined;
  TourFilter: undefined;
  SortScreen: { tour: boolean };
  MapScreen: undefined;
  CampaignDetail: { data: CampaignDetailData };
  CallMeModalScreen: { context?: CallMeContext } | undefined;
  PremiumLanding: undefined;
  AddCustomer: { index: number; shouldSkipValidation?: boolean };
  TaxOfficeList: { invoiceType: InvoiceType };
  CategoryCampaignScreen: undefined;
  CampaignConditionsScreen: { url: string; showType: 'card' | 'accordion' };
  TextViewScreen: { title: string; content: string };
  AirportSearch: { type: string; searchType: 'flight' | 'dynamicPack' };
  TourDetailChildPrice: { childPrices: TourChildPrice[]; currency?: string };
  CookieScreen: undefined;
};

export type FlightStackRoutes = {
  FlightList: { wayTurn: SelectWay; selectedClass: PreferredClass } | undefined;
  FlightPayment: undefined;
};

export type FlightModalRoutes = {
  FlightCalendarScreen: { wayTurn: SelectWay };
  FlightFilterModal: undefined;
  FlightDetailScreen: { flights: FlightSegment[] };
  SortingPriceModal: { selectedSorting: PriceSortingOption; onSelectSorting(sorting: PriceSortingOption): void };
  AirportSearch: { type: string; searchType: 'flight' | 'dynamicPack' };
  FlightPassengerScreen: undefined;
  SelectClassScreen: undefined;
  /** The address holds the card: it is never logged, stored or linked to. */
  Payment3dScreen: Omit<Payment3dParams, 'onPaymentError'> & { onPaymentError(message: string): void };
  FlightSuccessModal: undefined;
};

export type SearchStackRoutes = { SearchScreen: undefined };

export type CategoryStackRoutes = {
  Category: undefined;
  HotelThemes: { fromSearch?: boolean } | undefined;
  TourCategories: { url: string; title: string; fromSearch?: boolean; fromList?: boolean };
  TourListScreen: undefined;
  PremiumLanding: undefined;
  PublicHolidayScreen: undefined;
  WinterHotels: undefined;
  /** `screen` is the resort's path on the web site. */
  WinterHotelDetail: { screen: string };
};

export type AccountStackRoutes = {
  AccountMain: { fromLoginProcess?: boolean } | undefined;
  WhatIsZvClub: undefined;
  AboutUs: undefined;
  ChangePassword: undefined;
  AccountInfo: undefined;
  Favorites: undefined;
  Review: undefined;
  Reservations: { fromAccountScreen: boolean };
  /** Without `fromAccountScreen` the way back leads to the tab of trips. */
  ReservationDetailScreen: { reservation: MemberBooking; fromAccountScreen: boolean };
  LoyaltyAccountDetail: undefined;
  LoyaltyAccountPointCampaigns: undefined;
  SignInUp: undefined;
  PhoneConfirm: undefined;
  EmailConfirm: undefined;
  ForgetPassword: { email: string };
  EmailCheckScreen: { email: string };
  SignInPassword: undefined;
  SignInUpComplete: undefined;
  MakeCommentScreen: { otel: MemberComment };
  Permissions: undefined;
  PasswordUpdate: undefined;
  SupportScreen: undefined;
  SalesOfficesScreen: undefined;
  CustomerRelationsScreen: undefined;
  GroupRequestFormScreen: undefined;
  SalesOfficeApplicationScreen: undefined;
  CallMeModalScreen: { context?: CallMeContext } | undefined;
};

/** The routes inside each tab; "Reservation" is a screen itself. */
export type TabStacks = {
  Search: SearchStackRoutes;
  Reservation: Record<never, undefined>;
  Home: SearchStackRoutes;
  Category: CategoryStackRoutes;
  AccountStack: AccountStackRoutes;
};

export type TabRoutes = {
  Search: NavigatorScreenParams<SearchStackRoutes> | undefined;
  Reservation: undefined;
  Home: NavigatorScreenParams<SearchStackRoutes> | undefined;
  Category: NavigatorScreenParams<CategoryStackRoutes> | undefined;
  AccountStack: NavigatorScreenParams<AccountStackRoutes> | undefined;
};

export type RootRoutes = {
  Splash: undefined;
  TabNavigator: NavigatorScreenParams<TabRoutes> | undefined;
  FlightStack: NavigatorScreenParams<FlightStackRoutes> | undefined;
  FlightModal: NavigatorScreenParams<FlightModalRoutes> | undefined;
  HotelStack: NavigatorScreenParams<HotelStackRoutes> | undefined;
  HotelModal: NavigatorScreenParams<HotelModalRoutes> | undefined;
};

/** Every screen inside a stack. */
export type ScreenName = keyof (HotelStackRoutes &
  HotelModalRoutes &
  FlightStackRoutes &
  FlightModalRoutes &
  SearchStackRoutes &
  CategoryStackRoutes &
  AccountStackRoutes);

/** The props of a screen: `ScreenProps<HotelModalRoutes, 'SortScreen'>`. */
export interface ScreenProps<Routes, Name extends keyof Routes> {
  route: { params: Routes[Name] };
}

declare global {
  // Types `useNavigation()` wherever no other type is given.
  namespace ReactNavigation {
    // eslint-disable-next-line @typescript-eslint/no-empty-object-type -- only an interface can be merged
    interface RootParamList extends RootRoutes {}
  }
}
