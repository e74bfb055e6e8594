/*
 * All flight screens, fetched as one: whoever has found a flight can also pay for it when the line is lost, and what they
 * share needn't be fetched when the app starts.
 */
export { FlightCalendarScreen } from '@/features/flights/screens/flight-calendar-screen';
export { FlightDetailScreen } from '@/features/flights/screens/flight-detail-screen';
export { FlightFilterScreen } from '@/features/flights/screens/flight-filter-screen';
export { FlightListScreen } from '@/features/flights/screens/flight-list-screen';
export { FlightPaymentScreen } from '@/features/flights/screens/payment/flight-payment-screen';
export { FlightSuccessScreen } from '@/features/flights/screens/payment/flight-success-screen';
export { Payment3dScreen } from '@/features/flights/screens/payment/payment3d-screen';
export { SortingPriceModalScreen } from '@/features/flights/screens/sorting-price-modal-screen';
