import type { TaxOffice } from '@/core/records/reservation';
import type * as Call from '@/core/records/reservation-calls';

import { appApiClient } from './app-api-client';
import { post } from './operation';

const addServices = post<
  Call.BookingCall & { list: Omit<Call.AdditionalServiceRequest, 'bookingId'>[] },
  Call.PriceAnswer
>('/reservation/add-additional-service');

/** Calls for the open booking: its guests and extras. */
export const ReservationAPI = {
  initReservation: post<Call.ReservationInitRequest, Call.ReservationInitResult>('/reservation/init-reservation'),
  continueToPayment: post<Call.ContinueReservationRequest, Call.PriceAnswer>('/reservation/continue-reservation'),

  addAdditionalService: ({ bookingId, serviceId, customerId }: Call.AdditionalServiceRequest) =>
    addServices({ bookingId, list: [{ serviceId, customerId }] }),
  removeAdditionalService: post<Call.AdditionalServiceRequest, Call.PriceAnswer>(
    '/reservation/remove-additional-service',
  ),
  addCancellationInsurance: post<Call.BookingCall, Call.PriceAnswer>('/reservation/add-insurance'),
  removeCancellationInsurance: post<Call.BookingCall, Call.PriceAnswer>('/reservation/remove-insurance'),
  addReservationNote: post<Call.AddNoteRequest, Call.AddNoteAnswer>('/reservation/add-note'),

  addReservationInvoice: post<Call.InvoiceInfoRequest>('/reservation/add-invoice-info'),
  getTaxOfficeList: () => appApiClient.get<TaxOffice[]>('/reservation/tax-list'),
  getAddressInfo: () => appApiClient.post<Call.AddressInfo>('/common/address-info', {}),

  searchAirports: post<{ term: string }, Call.AirportResult>('/common/search-airport'),
  getAirlines: () => appApiClient.get<unknown>('/common/airlines'),
  searchFlights: post<Call.FlightSearchCall, Call.FlightSearchAnswer>('/reservation/search-flight'),
  searchTransfers: post<Call.TransferSearchCall, Call.TransferSearchAnswer>('/reservation/search-transfer'),
  addFlight: post<Call.FlightChoiceRequest, Call.PriceAnswer>('/reservation/add-flight'),
  removeFlight: post<Call.FlightChoiceRequest, Call.PriceAnswer>('/reservation/remove-flight'),
  addTransfer: post<Call.AddTransferRequest, Call.PriceAnswer>('/reservation/add-transfer'),
  removeTransfer: post<Call.TransferChoiceRequest, Call.PriceAnswer>('/reservation/remove-transfer'),
};
