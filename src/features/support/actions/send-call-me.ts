import { pause } from '@/core/helpers/pause';
import type { CallMeContext } from '@/core/records/hotel-page';
import { callMeService } from '@/core/services/call-me-service';
import { showAndThrow, showSuccessMessage } from '@/core/services/messages';
import { store } from '@/core/store';
import { selectIpAddress } from '@/core/store/config';
import { selectHotelAccommodationDate, selectHotelCustomers } from '@/core/store/hotel';

import type { CallMeFormValues } from '../logic/call-me-form';
import { mapFormToPayload, withSearch } from '../logic/call-me-request';

/** An iPhone shows no message while a dialog or a page is closing. */
const DIALOG_CLOSES_MS = 400;
const PAGE_CLOSES_MS = 500;

/** Requests the call and shows the outcome, whatever screen is open by then. */
export async function sendCallMe(values: CallMeFormValues, context: CallMeContext, otpCode: string) {
  const state = store.getState();
  const search = withSearch(context, selectHotelAccommodationDate(state), selectHotelCustomers(state));
  const request = mapFormToPayload(values, search, { ip: selectIpAddress(state), otpCode });
  await pause(DIALOG_CLOSES_MS);
  await callMeService.sendCallMeRequest(request).catch(showAndThrow);
  const text = 'Talebiniz alınmıştır. Müşteri temsilcimiz size en kısa sürede ulaşacaktır.';
  setTimeout(() => showSuccessMessage(text), PAGE_CLOSES_MS);
}
