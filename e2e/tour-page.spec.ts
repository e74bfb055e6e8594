import type { Page } from '@playwright/test';

import { expect, openApp, openLink, test, type Services } from './app';
import { bookings, expectMessage, fill, fillContact, pay, press, typeCard } from './booking';
import { openAs } from './members';

const gap = 'firattan-dicleye-gap-turu';
const total = 'tour-detail-chosen-total';
const due = 'price-summary-due';

async function openTour(page: Page, slug: string) {
  await openLink(page, `zentravoya://${slug}`);
  await expect(page.getByTestId('tour-detail-name')).toBeVisible();
}

/** Requested tour pages, the oldest first. */
const details = async (services: Services) => (await services.requests('/tour/detail')).map(({ body }) => body);

test('a hotel for each leg, and no booking without a price', async ({ page, services }) => {
  await openApp(page);
  await openTour(page, gap);
  const selected = page.getByTestId('tour-detail-selected-button');
  const others = page.getByTestId('tour-detail-select-button');
  await expect(selected).toHaveCount(2);
  await expect(page.getByTestId(total)).toContainText('42.000,00 TL');

  // The second hotel of the first leg takes no guests on this departure.
  await others.first().click();
  await expect(page.getByTestId(total)).toContainText('47.000,00 TL');
  await press(page, 'tour-detail-make-reservation');
  await expectMessage(page, 'Lütfen bir tarih seçiniz.');

  await others.first().click();
  await others.last().click();
  await expect(selected).toHaveCount(2);
  expect(await details(services)).toHaveLength(1);
  await page.getByTestId('tour-detail-make-reservation').dblclick();
  await expect(page.getByTestId(due)).toHaveText('46.800,00 TL');
  const opened = await services.requests('/reservation/init-reservation');
  expect(opened.map(({ body }) => body?.priceId)).toEqual([
    [expect.stringContaining('831-0-0'), expect.stringContaining('831-1-1')],
  ]);
});

test('each price of a table is what the page then asks for, and the booking costs the same', async ({
  page,
  services,
}) => {
  test.slow();
  await openApp(page);
  await openTour(page, gap);
  const guests = page.getByTestId('tour-detail-customer-input');
  for (const [kind, text, price] of [
    ['singlePrice', '1 Yetişkin', '17.220,00 TL'],
    ['perPerson', '2 Yetişkin', '24.600,00 TL'],
    ['extraBed', '3 Yetişkin', '34.440,00 TL'],
  ] as const) {
    await page.getByTestId('tour-detail-other-options-button').nth(1).click();
    await page.getByTestId(`tour-season-0-${kind}`).click();
    await expect(guests).toContainText(text);
    await expect(page.getByTestId('tour-detail-price').nth(1)).toHaveText(price);
    await expect(page.getByTestId('tour-detail-hotel-card-title').nth(1)).toBeInViewport();
  }
  const asked = await details(services);
  expect(asked.map((body) => body?.adultCount)).toEqual([2, 1, 2, 3]);
  expect(new Set(asked.map((body) => body?.startDate)).size).toBe(2);
  const sum = await page.getByTestId(total).innerText();
  await press(page, 'tour-detail-make-reservation');
  expect(sum).toContain(await page.getByTestId(due).innerText());
});

test('another departure waits for the button, and a booking for it, too', async ({ page, services }) => {
  await openApp(page);
  await openTour(page, gap);
  await press(page, 'tour-detail-date-input');
  const departure = page.getByTestId('tour-calendar-radio-3');
  const name = await departure.innerText();
  await departure.click();
  await press(page, 'tour-calendar-apply-button');
  await expect(page.getByTestId('tour-detail-date-input')).toContainText(name);
  await expect(page.getByTestId('tour-detail-warning-message')).toBeVisible();

  await press(page, 'tour-detail-make-reservation');
  await expectMessage(page, '"Güncelle" butonuna basarak');
  await expect(page.getByTestId('tour-detail-update-button')).toBeInViewport();
  expect(await details(services)).toHaveLength(1);
  await press(page, 'tour-detail-update-button');
  await expect(page.getByTestId('tour-detail-date-range').first()).toContainText(name.split(' - ')[0]!);
  await expect(page.getByTestId('tour-detail-warning-message')).toBeHidden();
  expect(await details(services)).toHaveLength(2);
});

test('a day tour has no hotels, and one that is sold by telephone no price', async ({ page }) => {
  await openApp(page);
  await openTour(page, 'gunubirlik-bursa-ve-cumalikizik-turu');
  await expect(page.getByTestId('tour-detail-date-input')).toHaveText(/^Gitmek İstediğiniz Dönem\d\d \S+ \d{4}$/);
  await expect(page.getByTestId('tour-detail-price')).toHaveText('2.610,00 TL');
  await expect(page.getByTestId('tour-detail-other-options-button')).toHaveCount(0);

  await openTour(page, 'kacamak-uskup-turu');
  await expect(page.getByTestId('tour-detail-name')).toHaveText('Kaçamak Üsküp Turu');
  await expect(page.getByTestId('tour-detail-price')).toHaveCount(0);
  await press(page, 'tour-detail-call-me');
  await expect(page.getByText('Sizi Arayalım', { exact: true })).toBeVisible();
});

test('all photos, one of them enlarged until it is tapped', async ({ page }) => {
  await openApp(page);
  await openTour(page, gap);
  await press(page, 'tour-detail-all-photos');
  await press(page, 'tour-image-screen-photo-2');
  await expect(page.getByTestId('tour-image-screen-viewer-page')).toHaveText('3');
  await expect(page.getByTestId('tour-image-screen-viewer-count')).toHaveText(' / 3');
  const photo = page.getByTestId('photo-reel-2');
  const width = async () => (await photo.boundingBox())?.width ?? 0;
  const whole = await width();
  await photo.dblclick();
  await expect.poll(width).toBeGreaterThan(whole * 1.5);
  await photo.click();
  await expect(photo).toHaveCount(0);
});

async function choosePoint(page: Page, form: string) {
  await press(page, `${form}-transport-point-picker`);
  await press(page, 'transportation-modal-point-2');
  await press(page, 'alert-modal-ok-button');
}

/** Fills in two adults; with `hasStops` also their pick-up points. */
async function fillTravellers(page: Page, hasStops: boolean) {
  await fillContact(page);
  if (hasStops) await choosePoint(page, 'customers-info');
  await press(page, 'customers-info-guest-1');
  await press(page, 'add-customer-radio-button-male');
  await fill(page, 'add-customer-name-input', 'Can');
  await fill(page, 'add-customer-surname-input', 'Kaya');
  await fill(page, 'add-customer-identity-input', '10000000214');
  if (hasStops) await choosePoint(page, 'add-customer');
  await press(page, 'add-customer-add-button');
}

/** Goes on to the payment step, and puts a card in. */
async function chooseCard(page: Page) {
  await press(page, 'checkout-continue-button');
  await press(page, 'payment-options-method-row-card');
  await typeCard(page, '5400611111111111');
  await press(page, 'checkout-payment-checkbox-payment-forms');
}

for (const { slug, name, member, price, costs, charge, hasStops = false, mayNeedVisa = false } of [
  { slug: gap, name: 'Fırat’tan Dicle’ye GAP Turu', member: 'elif', price: '42.000,00 TL', charge: 42_000 },
  {
    slug: 'gunubirlik-bursa-ve-cumalikizik-turu',
    name: 'Günübirlik Bursa ve Cumalıkızık Turu',
    price: '2.610,00 TL',
    charge: 2610,
    hasStops: true,
  },
  {
    slug: 'bastan-basa-italya-turu',
    name: 'Baştan Başa İtalya Turu',
    member: 'elif',
    price: '1.360,00 EUR',
    charge: 57_800,
    mayNeedVisa: true,
  },
  {
    slug: 'buyuk-karadeniz-turu',
    name: 'Büyük Karadeniz Turu',
    price: '37.800,00 TL',
    // Tickets that everyone needs are added.
    costs: '38.160,00 TL',
    charge: 38_160,
    hasStops: true,
    mayNeedVisa: true,
  },
]) {
  test(`${name}: booked by a ${member ? 'member' : 'guest'}`, async ({ page, services }) => {
    test.setTimeout(90_000);
    await (member ? openAs(page, member) : openApp(page));
    await openTour(page, slug);
    await expect(page.getByTestId('tour-detail-hotel-card-container')).toContainText(price);
    await press(page, 'tour-detail-make-reservation');
    await expect(page.getByTestId(due)).toHaveText(costs ?? price);
    await expect(page.getByTestId('customers-info-transport-point-picker')).toHaveCount(hasStops ? 1 : 0);
    await expect(page.getByTestId('additional-options-visa')).toHaveCount(mayNeedVisa ? 1 : 0);
    await fillTravellers(page, hasStops);
    await chooseCard(page);
    await pay(page);
    await expect(page.getByTestId('reservation-confirm-success-title')).toBeVisible();
    await expect(page.getByTestId('tour-checkout-name').last()).toHaveText(name);
    expect(await bookings(services)).toMatchObject([{ product: name, charges: [charge] }]);

    if (!member) return;
    await press(page, 'reservation-confirm-home-button');
    await press(page, 'bottom-tab-reservation');
    await press(page, 'tab-TOUR');
    await expect(page.getByTestId('reservation-item-0')).toContainText(name);
    await press(page, 'reservation-item-0-detail-button');
    await expect(page.getByTestId('reservation-detail-guests')).toContainText('Can Kaya');
  });
}

test('a tour stays with its booking, whatever page a link opens while it is paid for', async ({ page, services }) => {
  test.setTimeout(90_000);
  await openApp(page);
  await openTour(page, gap);
  await press(page, 'tour-detail-make-reservation');
  await fillTravellers(page, false);
  await chooseCard(page);
  await services.behave({ path: '/reservation/complete', kind: 'slow', isHeld: true, times: 1 });
  await pay(page);
  await openLink(page, 'search?type=otel&url=deniz-yildizi-otel');
  await expect(page.getByTestId('hotel-detail-hotel-name')).toBeVisible();
  await services.letGo('/reservation/complete');
  await expect(page.getByTestId('reservation-confirm-success-title')).toBeVisible();
  await expect(page.getByTestId('tour-checkout-name').last()).toHaveText('Fırat’tan Dicle’ye GAP Turu');
});
