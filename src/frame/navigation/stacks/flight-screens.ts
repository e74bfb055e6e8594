/*
 * All flight screens in one bundle: once a flight is found, it can be paid for even if later code could not be fetched,
 * and what the screens share needn't be loaded when the app starts.
 */
export { FlightCalendarScreen } from '@/features/flights/screens/flight-calendar-screen';
export { FlightDetailScreen } from '@/features/flights/screens/flight-detail-screen';
export { FlightFilterScreen } from '@/features/flights/screens/flight-filter-screen';
export { FlightListScreen } from '@/features/flights/screens/flight-list-screen';
export { FlightPaymentScreen } from '@/features/flights/screens/payment/flight-payment-screen';
export { FlightSuccessScreen } from '@/features/flights/screens/payment/flight-success-screen';
export { Payment3dScreen } from '@/features/flights/screens/payment/payment3d-screen';
export { SortingPriceModalScreen } from '@/features/flights/screens/sorting-price-modal-screen';
