import { CurrencyDisplay, getCurrencySymbol } from '@/core/helpers/labels';
import type { HotelDetailData, HotelRoom } from '@/core/records/hotel-page';
import { store } from '@/core/store';
import type { PaymentMethodState } from '@/core/store/payment-methods';
import {
  selectReservationCouponCode,
  selectReservationPriceSummary,
  selectReservationSelectedInstallmentInfo,
  selectReservationSelectedPaymentOption,
} from '@/core/store/reservation';

import { sendAdjustEvent, type AdjustEventData } from './adjust-events';
import { calcAdditionalFee, safeNumber } from './hardal';
import {
  buildAnalyticsItem,
  buildEventBase,
  hotelState,
  resolveItemSource,
  stockStatus,
  type AnalyticsItemSource,
} from './items';
import { logEvent, type Params } from './log-event';

/** Events of a room, from its page to the paid reservation. */

type Room = HotelRoom | undefined;
type Page = HotelDetailData | undefined;

interface Details {
  /** Parameters to add to those of every room event, or to replace them. */
  params?: Params;
  /** Parameters for the attribution service, used in the same way. */
  attributed?: AdjustEventData;
}

type Describe = (source: AnalyticsItemSource) => Details;

function report(name: string, room: Room, page: Page, describe: Describe = () => ({})) {
  return resolveItemSource(room, page, async (source) => {
    const { hotelData, index, isDirect, roomPrice: price, posterPrice } = source;
    // "view_item" names the room type of the hotel's list row.
    const roomName =
      name === 'view_item' ? hotelData.roomTypeName || room?.name : (room?.name ?? hotelData.roomTypeName);
    const item = buildAnalyticsItem({ hotelData, roomName, price, posterPrice, currentIndex: index, isDirect });
    const base = buildEventBase(price, isDirect ? hotelState().directNavigationInfo?.locationId : undefined);
    // Read before anything is waited for: a paid reservation is soon cleared.
    const { params, attributed } = describe(source);
    await logEvent(name, { ...base, cd_stock_status: 'in_stock', items: [item], ...params });
    sendAdjustEvent(name, { item, hotelData, stock_status: 'in_stock', ...attributed });
  });
}

export const logAddToCart = (room: Room, hotelDetail: Page) => report('add_to_cart', room, hotelDetail);
export const logRemoveFromCart = (room: Room, hotelDetail: Page) => report('remove_from_cart', room, hotelDetail);
export const logViewCart = (room: Room, hotelDetail: Page) => report('view_cart', room, hotelDetail);

export const logViewItem = (room: Room, hotelDetail: Page) =>
  report('view_item', room, hotelDetail, ({ hotelData }) => {
    // A hotel's own page tells the rooms left with each price.
    const status = stockStatus({ quota: hotelData.quota ?? room?.prices?.[0]?.quota });
    return { params: { cd_stock_status: status }, attributed: { stock_status: status } };
  });

/** Fees beyond the room's price, out of a total in lira. A price in another currency can't tell them. */
function additionalFee(total: unknown, room: Room) {
  const price = room?.prices?.[0];
  const isInLira = price && getCurrencySymbol(price.currencyCode || CurrencyDisplay.TL) === CurrencyDisplay.TL;
  return isInLira ? calcAdditionalFee(total, price.price) : 0;
}

export const logBeginCheckout = (room: Room, revenue: unknown, hotelDetail: Page) =>
  report('begin_checkout', room, hotelDetail, () => ({
    params: { additional_service_fee: additionalFee(revenue, room) },
  }));

/** Value of the event in lira, and the fees in it. */
const valueAndFee = (value: unknown, room: Room) => ({
  value: safeNumber(value),
  additional_service_fee: additionalFee(value, room),
});

export const logAddShippingInfo = (room: Room, value: unknown, hotelDetail: Page) =>
  report('add_shipping_info', room, hotelDetail, () => ({
    params: { ...valueAndFee(value, room), shipping_tier: '' },
  }));

export interface PaymentInfoDetails {
  paymentType?: string;
  cartType?: string;
  cartBankInfo?: string;
  cartInstalmentAmount?: string;
}

export function logAddPaymentInfo(
  room: Room,
  value: unknown,
  paymentInfo: string | PaymentInfoDetails | undefined,
  hotelDetail: Page,
) {
  const details = typeof paymentInfo === 'string' ? { paymentType: paymentInfo } : paymentInfo;
  return report('add_payment_info', room, hotelDetail, () => ({
    params: { ...valueAndFee(value, room), payment_type: '', shipping_tier: '' },
    attributed: {
      payment_type: details?.paymentType,
      cart_type: details?.cartType,
      cart_bank_info: details?.cartBankInfo,
      cart_instalment_amount: details?.cartInstalmentAmount,
    },
  }));
}

const paymentTypeLabels: Record<string, string> & Record<PaymentMethodState['paymentOption'], string> = {
  creditcard: 'Kredi Kartı',
  worldpay: 'World Pay',
  hepsipay: 'Hepsipay',
  Loan: 'Tatil Kredisi',
  nocreditcard: 'Kartsız Rezervasyon',
  nopay: 'Ödeme Yok',
};

/** Name of a payment method in reports; "" while none is chosen. */
export const getPaymentTypeLabel = (method = '') => paymentTypeLabels[method] ?? method;

function purchaseList({ hotelData, isDirect }: AnalyticsItemSource) {
  const { directNavigationInfo: from, analyticsListId, analyticsLocationId } = hotelState();
  return {
    item_list_id: isDirect ? (from?.listId ?? '') : analyticsListId,
    item_list_name: (isDirect ? from?.listName : hotelData.pageName) ?? '',
    cd_item_list_location: isDirect ? (from?.locationId ?? '') : analyticsLocationId,
  };
}

/** Payment of the reservation, for the attribution service alone. */
function purchasePayment(): AdjustEventData {
  const state = store.getState();
  const installment = selectReservationSelectedInstallmentInfo(state);
  const discounts = selectReservationPriceSummary(state)?.discounts ?? [];
  return {
    payment_type: getPaymentTypeLabel(selectReservationSelectedPaymentOption(state)?.paymentOption),
    cart_type: installment?.cardName,
    cart_bank_info: installment?.bankName,
    cart_instalment_amount: installment?.installmentAmount,
    cart_discount_amount: discounts.reduce((sum, { localAmount }) => sum + safeNumber(localAmount), 0),
    // A count: the reports have always read it so.
    cart_discount_rate: discounts.length,
  };
}

export const logPurchase = (room: Room, value: unknown, transactionId: string, hotelDetail: Page) =>
  report('purchase', room, hotelDetail, (source) => {
    const list = purchaseList(source);
    const coupon = selectReservationCouponCode(store.getState()) ?? '';
    return {
      params: {
        ...valueAndFee(value, room),
        sale_source: 'online',
        transaction_id: transactionId,
        coupon,
        tax: 0,
        shipping: 0,
        shipping_tier: '',
        ...list,
      },
      attributed: { ...list, ...purchasePayment(), transaction_id: transactionId, value: safeNumber(value), coupon },
    };
  });
