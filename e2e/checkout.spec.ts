/*
 * Walks through the hotel checkout in a browser, from a room's price over the guests' form and the
 * extras to the payment, and compares the screen with what the local services received. Answers
 * set with `services.behave` are in place before the press that asks for them. Recorded calls are
 * read once the screen has shown their result, because reading them doesn't wait. The payment step
 * lies on top of the form, which stays in the page, so the header is then looked up with
 * `.last()`.
 */
import type { Page } from '@playwright/test';

import { expect, tapTwice, test } from './app';
import {
  bookings,
  expectMessage,
  fill,
  fillContact,
  fillGuests,
  pay,
  pick,
  press,
  reserveRoom,
  typeCard,
} from './booking';
import { openHotelList } from './hotels';

/** Hotel whose booking has every extra. */
const hotel = 'bal-petegi-faralya';
const title = 'checkout-header-title';
const total = 'price-summary-due';
const goOn = (page: Page) => press(page, 'checkout-continue-button');

test('two travellers reach the payment step, and the agency knows them', async ({ page, services }) => {
  await reserveRoom(page, hotel);
  await expect(page.getByTestId(title)).toHaveText('Kişi Bilgileri');
  // Leaves room for a slow start: 10:00 and 09:50 to 09:59 pass, 09:49 doesn't.
  await expect(page.getByTestId('countdown-timer-time')).toHaveText(/^(10:00|09:5\d)$/);
  await fillGuests(page);
  // Two presses in quick succession must send the guests once, which the list of a single body
  // checks further down.
  await page.getByTestId('checkout-continue-button').dblclick();
  await expect(page.getByTestId(title).last()).toHaveText('Ödeme Bilgileri');

  expect(await services.requests('/reservation/init-reservation')).toHaveLength(1);
  const sent = await services.requests('/reservation/continue-reservation');
  // Lists have to agree in length, while further fields of an object are ignored. The phone was
  // typed as 5321234567 and goes out with +90 before it.
  expect(sent.map(({ body }) => body)).toMatchObject([
    {
      bookingEmail: 'ayse@example.com',
      bookingPhone: '+905321234567',
      customers: [
        { firstName: 'Ayşe', gender: 'F', identityCardNumber: '10000000146' },
        { firstName: 'Can', gender: 'M' },
      ],
    },
  ]);

  // The form is still filled in on the way back, which is one step at a time.
  await tapTwice(page, page.getByTestId('checkout-header-back-button').last());
  await expect(page.getByTestId('customers-info-name')).toHaveValue('Ayşe');
});

test('what is missing or refused is told, and the same press goes on once it is mended', async ({ page, services }) => {
  await reserveRoom(page, 'gelincik-tarlasi-konak');
  await goOn(page);
  await expectMessage(page, 'Lütfen cinsiyet seçiniz.');
  await fillContact(page);
  const path = '/reservation/continue-reservation';
  // `times: 1` spends the refusal on the next press, so the one after it succeeds with the form
  // unchanged.
  await services.behave({ path, kind: 'refuse', message: 'Lütfen yeniden deneyiniz.', times: 1 });
  await goOn(page);
  await expectMessage(page, 'Lütfen yeniden deneyiniz.');
  await goOn(page);
  await expect(page.getByTestId(title).last()).toHaveText('Ödeme Bilgileri');
});

test('a room that is gone leads back to its hotel', async ({ page, services }) => {
  const path = '/reservation/init-reservation';
  // Has to be set before the room is reserved, since pressing the price is what asks for the
  // reservation. The second press below finds the refusal used up.
  await services.behave({ path, kind: 'refuse', message: 'Bu oda az önce satıldı.', times: 1 });
  await reserveRoom(page, hotel);
  await expectMessage(page, 'Bu oda az önce satıldı.');
  await press(page, 'room-card-0-reserve');
  await expect(page.getByTestId(title)).toHaveText('Kişi Bilgileri');
});

test('each extra changes the price, and only once the agency has agreed', async ({ page, services }) => {
  await reserveRoom(page, hotel);
  // Early arrival costs 450 (6.150 to 6.600) and so does the insurance (6.600 to 7.050). Taking
  // early arrival off again gives 7.050 - 450 = 6.600.
  await expect(page.getByTestId(total)).toHaveText('6.150,00 TL');
  const insurance = page.getByTestId('customers-info-cancellation-insurance');
  const earlyArrival = page.getByTestId('customers-info-service-0-11');

  await earlyArrival.click();
  await expect(page.getByTestId(total)).toHaveText('6.600,00 TL');
  await services.behave({ path: '/reservation/add-insurance', kind: 'refuse', message: 'Eklenemedi.', times: 1 });
  await insurance.click();
  await expectMessage(page, 'Eklenemedi.');
  await expect(insurance).toHaveAttribute('aria-checked', 'false');
  await expect(page.getByTestId(total)).toHaveText('6.600,00 TL');
  await insurance.click();
  await expect(page.getByTestId(total)).toHaveText('7.050,00 TL');
  await earlyArrival.click();
  await expect(page.getByTestId(total)).toHaveText('6.600,00 TL');
  // 6.600 was also the total with early arrival alone, so the check mark has to tell which of the
  // two extras is left.
  await expect(earlyArrival).toHaveAttribute('aria-checked', 'false');
});

test('flights and transfers for the stay', async ({ page }) => {
  await reserveRoom(page, hotel);
  await press(page, 'additional-options-transport');
  await press(page, 'transportation-option-1');
  for (const end of ['departure', 'return']) {
    await press(page, `plane-and-transfer-add-${end}-airport`);
    await fill(page, 'reservation-airport-input', 'ist');
    await press(page, 'reservation-airport-item-0');
  }
  await press(page, 'plane-and-transfer-add-search-button');
  // Another direction begins anew, so that no flight is added that isn't on the screen.
  await press(page, 'package-return-flight-0');
  // Moves to direction 1 and back to 0, after which the return flight pressed above has to be
  // chosen once more with the other legs.
  for (const direction of [1, 0]) {
    await press(page, `plane-and-transfer-add-radio-button-${direction}`);
    await expect(page.getByTestId('plane-and-transfer-add-search-button')).toBeVisible();
  }
  // The return transfer is left out on purpose: the add button must ask for the missing leg before
  // it accepts the rest.
  for (const leg of ['outbound-flight-0', 'outbound-transfer-1', 'return-flight-0']) {
    await press(page, `package-${leg}`);
  }
  await press(page, 'plane-and-transfer-add-button');
  await page.getByText('Lütfen dönüş transferini seçin.').waitFor();
  await page.getByText('Tamam', { exact: true }).click();
  await press(page, 'package-return-transfer-1');
  await press(page, 'plane-and-transfer-add-button');
  await expect(page.getByTestId('transportation-option-name')).toHaveText('Uçak + Transfer');
  await press(page, 'transportation-navigation-bar-back-button');
  await expect(page.getByTestId('additional-options-transport')).toHaveText('Konaklamanıza Ulaşım Eklendi');
  // 6.150 for the room and 4.000 for the flights and transfers.
  await expect(page.getByTestId(total)).toHaveText('10.150,00 TL');

  // Flights need an identity or passport number.
  await press(page, 'customers-info-guest-1');
  await expect(page.getByTestId('add-customer-identity-input')).toBeVisible();
});

test('a package found on the map is booked with its flights, which the confirmation shows', async ({
  page,
  services,
}) => {
  test.setTimeout(60_000);
  await openHotelList(page, 'kibris-otelleri');
  await press(page, 'hotel-list-map-button');
  await press(page, 'map-marker-0');
  await press(page, 'map-card-0');
  await press(page, 'hotel-detail-switch-1');
  await expect(page.getByTestId('hotel-detail-starting-price')).toContainText('24.000 TL');
  await page.getByTestId('room-card-0-reserve').first().click();
  // Waits for an extra that is on offer here. `toHaveCount(0)` is content with a page that hasn't
  // been drawn yet, so on its own the next check would prove nothing.
  await expect(page.getByTestId('additional-options-invoice')).toBeVisible();
  await expect(page.getByTestId('additional-options-transport')).toHaveCount(0);
  await fillContact(page);
  // `fillGuests` won't do here, because it gives the second guest no identity number, which a
  // booking with flights asks for.
  await press(page, 'customers-info-guest-1');
  await press(page, 'add-customer-radio-button-male');
  await fill(page, 'add-customer-name-input', 'Can');
  await fill(page, 'add-customer-surname-input', 'Kaya');
  await fill(page, 'add-customer-identity-input', '10000000214');
  await press(page, 'add-customer-add-button');
  await press(page, 'checkout-continue-button');

  await press(page, 'payment-options-method-row-card');
  await typeCard(page, '5400611111111111');
  await press(page, 'checkout-payment-checkbox-payment-forms');
  await pay(page);
  await expect(page.getByTestId('reservation-confirm-success-title')).toBeVisible();
  // The hotel's page, which offered them, still lies below.
  await expect(page.getByText('Ercan Havalimanı').last()).toBeVisible();
  // One booking with one charge, equal to the price seen on the hotel's page.
  expect(await bookings(services)).toMatchObject([{ charges: [24_000] }]);

  await press(page, 'reservation-confirm-home-button');
  await expect(page.getByTestId('hotel-search-button')).toBeVisible();
  // The way home must also clear away the map and not merely lay the search over it.
  await expect(page.getByTestId('map-view')).toHaveCount(0);
});

test('the invoice of a company opens as it was saved', async ({ page, services }) => {
  await reserveRoom(page, hotel);
  const openInvoice = () => press(page, 'additional-options-invoice');
  // The keys are the middle part of the fields' test ids, so one table both fills the form and
  // checks it later: `email` becomes `add-invoice-email-input`.
  const texts = {
    'company-title': 'Deniz Ltd',
    'tax-number': '1234567890',
    email: 'muhasebe@example.com',
    address: 'Moda Caddesi 5',
  };
  await openInvoice();
  await press(page, 'add-invoice-radio-button-corporate');
  for (const [field, text] of Object.entries(texts)) await fill(page, `add-invoice-${field}-input`, text);
  await press(page, 'add-invoice-tax-office-input');
  await fill(page, 'tax-office-search-input', 'kadıköy');
  await page.getByText('İstanbul Kadıköy Vergi Dairesi').click();
  await pick(page, 'add-invoice-city-picker', '34');
  await pick(page, 'add-invoice-district-picker', '3406');
  await press(page, 'add-invoice-save-button');
  await expect(page.getByTestId('additional-options-invoice')).toHaveText('Fatura Bilgisi Eklendi');

  await openInvoice();
  for (const [field, text] of Object.entries(texts)) {
    await expect(page.getByTestId(`add-invoice-${field}-input`)).toHaveValue(text);
  }
  await expect(page.getByTestId('add-invoice-tax-office-input')).toHaveText('İstanbul Kadıköy Vergi Dairesi');
  await expect(page.getByTestId('add-invoice-city-picker')).toHaveText('İstanbul');
  await expect(page.getByTestId('add-invoice-district-picker')).toHaveText('Kadıköy');
  // Read after the second opening, so the single body also shows that opening the form saves
  // nothing. The tax office goes out as a code, although the form shows its name.
  expect((await services.requests('/reservation/add-invoice-info')).map(({ body }) => body)).toMatchObject([
    { invoiceInfo: { type: 'corporate', taxOffice: '007061', cityName: 'İstanbul', areaName: 'Kadıköy' } },
  ]);
});
