import { store } from '@/core/store';
import { selectHotelState } from '@/core/store/hotel';
import { productAnalytics } from '@/platform/product-analytics';

import {
  buildHardalMeta,
  buildHardalViewItemData,
  HOTEL_EVENTS_FOR_HARDAL_MAPPING,
  mapToHardalData,
  sendHardalEvent,
  type HardalMappingContext,
} from './hardal';

export type Params = Record<string, unknown>;

/** Details of the search for events whose own parameters lack them. */
function mappingContext(): HardalMappingContext {
  const { analyticsListId, customers, accommodationDate } = selectHotelState(store.getState());
  const { firstDay, endDay, nights } = accommodationDate;
  const { adults, children } = customers;
  return { listId: analyticsListId, adults, children, nights, checkin: firstDay, checkout: endDay };
}

function hardalData(name: string, params: Params) {
  if (!HOTEL_EVENTS_FOR_HARDAL_MAPPING.has(name)) return params;
  const context = mappingContext();
  return name === 'view_item' ? buildHardalViewItemData(params, context) : mapToHardalData(name, params, context);
}

/** Drops failures, so that no outlet breaks the next one or a screen. */
async function attempt(report: () => unknown) {
  try {
    await report();
  } catch {}
}

/** Sends an event to every outlet, in their order. Only product analytics is waited for. */
export async function logEvent(name: string, params: Params = {}) {
  await attempt(() => productAnalytics.logEvent(name, params));
  if (name !== 'otel_filtreleme') {
    void attempt(() => sendHardalEvent(name, hardalData(name, params), buildHardalMeta(name, params)));
  }
  if (process.env.EXPO_PUBLIC_DEV_TOOLS_ENABLED === 'true') {
    const { socket } = store.getState().appWatcher;
    void attempt(() => socket?.connected && socket.emit('apiData', { eventName: name, params }));
  }
}
