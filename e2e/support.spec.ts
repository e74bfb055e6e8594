/*
 * Fills in the support forms and compares what the visitor sees with what reaches the service:
 * call-back requests confirmed by a code, the customer relations form and three further forms
 * driven by one table. It also filters the sales offices and works the head office map. Most tests
 * enter through openAccount, fill pickers with choose and finish with closeMessage. Where a
 * refusal is tested, it is arranged for one request just before sending, so that the next attempt
 * succeeds with what is still in the fields.
 */
import type { Page } from '@playwright/test';

import { expect, launchWith, openApp, platformCalls, test } from './app';
import { nextYear } from './hotels';

const ok = 'alert-modal-ok-button';

async function openAccount(page: Page, option: string) {
  await openApp(page);
  await page.getByTestId('bottom-tab-accountstack').click();
  await page.getByTestId(option).click();
}

async function closeMessage(page: Page, text: string) {
  await expect(page.getByTestId('alert-modal')).toContainText(text);
  await page.getByTestId(ok).click();
}

/**
 * All ids of a picker grow from its own: district-picker gives district-picker_modal-item-Kadıköy
 * and district-picker_modal-done-button. The value is the item's id, which need not be its label:
 * dugun is sent as Düğün. The picker has to be closed when this is called.
 */
async function choose(page: Page, picker: string, value: string) {
  await page.getByTestId(picker).click();
  await page.getByTestId(`${picker}_modal-item-${value}`).click();
  await page.getByTestId(`${picker}_modal-done-button`).click();
}

/** Fills in name, phone and the consents that are needed. */
async function fillCallBack(page: Page) {
  // Typed without a leading 0 or country code; the request carries +905321234567.
  await page.getByTestId('call-me-phone-input').fill('5321234567');
  await page.getByTestId('call-me-name-input').fill('Ayşe');
  await page.getByTestId('call-me-surname-input').fill('Kaya');
  for (const consent of ['explicit', 'commercial', 'phone']) {
    // Looked at before each press, so the button is seen disabled with none, one and two of the
    // consents given. It is not checked after the third, because a form with a topic still waits
    // for other fields.
    await expect(page.getByTestId('call-me-send-button')).toBeDisabled();
    await page.getByTestId(`call-me-${consent}-consent-checkbox`).click();
  }
}

/**
 * Sending always includes the code, so a second attempt after a refusal has to go through this
 * whole helper again.
 */
async function sendWithCode(page: Page) {
  await page.getByTestId('call-me-send-button').click();
  await page.getByTestId('call-me-otp-modal-hidden-input').fill('123456');
  await page.getByTestId('call-me-otp-modal-verify-button').click();
}

const promised = 'Talebiniz alınmıştır. Müşteri temsilcimiz size en kısa sürede ulaşacaktır.';

test('a guest asks for a call about a booking, and a refusal costs nothing but a new code', async ({
  page,
  services,
}) => {
  test.slow(); // two codes
  await openAccount(page, 'account-contact-option');
  await page.getByTestId('support-call-back-button').click();
  await fillCallBack(page);

  const send = page.getByTestId('call-me-send-button');
  await choose(page, 'call-me-topic-picker', 'Değişiklik Talebi');
  // All consents are given by now, so it is the rest of the form that holds the button back.
  await expect(send).toBeDisabled();
  await choose(page, 'call-me-topic-detail-picker', 'Tarih Değişikliği');
  await page.getByTestId('call-me-reservation-input').fill('4100590');
  await page.getByTestId('call-me-description-input').fill('Bir hafta sonra');
  await expect(send).toBeEnabled();
  // This topic has no detail picker, so the picker has to go, while the booking number typed for
  // the earlier topic stays.
  await choose(page, 'call-me-topic-picker', 'İptal Talebi');
  await expect(page.getByTestId('call-me-topic-detail-picker')).toBeHidden();
  await expect(page.getByTestId('call-me-reservation-input')).toHaveValue('4100590');

  await services.behave({ path: '/common/call-me', kind: 'refuse', message: 'Şu anda olmuyor.', times: 1 });
  await sendWithCode(page);
  await closeMessage(page, 'Şu anda olmuyor.');
  // The refusal may not empty the form: the second attempt is sent without typing anything again.
  await expect(page.getByTestId('call-me-description-input')).toHaveValue('Bir hafta sonra');
  await sendWithCode(page);
  await closeMessage(page, promised);
  await expect(page.getByTestId('support-call-back-button')).toBeVisible();

  const calls = await services.requests('/common/call-me');
  // The refused attempt is recorded too, so the accepted one is at index 1. Its booking number has
  // to be a number, although it was typed as text.
  expect(calls).toHaveLength(2);
  expect(calls[1]?.body).toMatchObject({
    phoneNumber: '+905321234567',
    topicId: '342',
    topicDetail: '',
    bkgNumber: 4100590,
  });
});

test('a call about a hotel without a price leads back to the list', async ({ page, services }) => {
  // These dates enter through the link and are expected again in the request, though the form is
  // never given them by hand.
  const [checkInDate, checkOutDate] = [`${nextYear}-07-01`, `${nextYear}-07-06`];
  const dates = `firstDay=${checkInDate}&endDay=${checkOutDate}`;
  await launchWith(page, `zentravoya://search?type=otel&url=antalya-otelleri&${dates}`);
  // The pattern is tied only to the end of the id, so it finds the button on whichever hotel has
  // one; the first is taken.
  const callBack = page.getByTestId(/call-me-button$/).first();
  await callBack.click();
  await expect(page.getByText('Bu otel için sizi arayalım')).toBeVisible();
  // The form was opened from a hotel, so the hotel is fixed and no topic is asked for.
  await expect(page.getByTestId('call-me-hotel-input')).not.toBeEditable();
  await expect(page.getByTestId('call-me-topic-picker')).toBeHidden();
  await fillCallBack(page);
  await sendWithCode(page);
  await closeMessage(page, promised);
  // The way back has to lead to the same place in the list, not to its top.
  await expect(callBack).toBeInViewport();
  const [call] = await services.requests('/common/call-me');
  // The link names no guests, so two adults and no children are what the app fills in by itself.
  // Both are sent as text.
  expect(call?.body).toMatchObject({ checkInDate, checkOutDate, adult: '2', child: '0' });
});

test('customer relations rings today only in what is left of the day', async ({ page, services }) => {
  // Set before the app is opened, because the times on offer and the date that is sent both depend
  // on it.
  await page.clock.install({ time: '2030-05-06T14:30:00+03:00' });
  await openAccount(page, 'account-contact-option');
  await page.getByTestId('support-customer-relations-option').click();
  const form = 'customer-relations-form';
  await page.getByTestId('customer-relations-tab-4').click();

  await choose(page, `${form}-call-me-day`, 'bugun');
  await page.getByTestId(`${form}-call-me-time`).click();
  // The digit at the end of the pattern leaves out items that are not times. At 14:30 the slot
  // from 13 to 15 is still running and counts as left; it is chosen next and sent as 13:00.
  await expect(page.getByTestId(new RegExp(`^${form}-call-me-time_modal-item-\\d`))).toHaveCount(5);
  await page.getByTestId(`${form}-call-me-time_modal-item-13-15`).click();
  await page.getByTestId(`${form}-call-me-time_modal-done-button`).click();

  await page.getByTestId(`${form}-send-button`).click();
  // Only day and time are filled in so far. The four messages match the four fields completed
  // next: subject, name, e-mail and phone.
  await expect(page.getByText('Bu alan zorunludur')).toHaveCount(4);
  await choose(page, `${form}-subject`, 'kayak-oteller');
  await page.getByTestId(`${form}-name-surname`).fill('Ayşe Kaya');
  await page.getByTestId(`${form}-email`).fill('ayse@example.com');
  await page.getByTestId(`${form}-phone`).fill('5321234567');
  await page.getByTestId('customer-relations-newsletter-checkbox').click();
  await page.getByTestId(`${form}-send-button`).click();
  await closeMessage(page, 'Formunuz gönderilmiştir.');
  // Success empties the form but leaves it open, which is why the subject picker is looked for as
  // well.
  await expect(page.getByTestId(`${form}-name-surname`)).toHaveValue('');
  await expect(page.getByTestId(`${form}-subject`)).toBeVisible();

  const [request] = await services.requests('/common/customer-service-form');
  // The ids of the chosen items are turned into values: kayak-oteller into its label, bugun into
  // the date of the clock set above.
  expect(request?.body).toMatchObject({ subject: 'Kayak Oteller', callMeDay: '2030-05-06', callMeTime: '13:00' });
  // The newsletter box causes a request of its own beside the form's.
  expect(await services.requests('/home/newsletter')).toHaveLength(1);
});

/**
 * The keys of texts and choices are the ends of test ids, put behind id by the test. The sent part
 * names only some of the fields, as toMatchObject ignores the others. An entry without option is
 * the form that the contact page shows straight away.
 */
const forms = [
  {
    name: 'contact',
    id: 'contact-form',
    texts: { 'first-name': 'Ayşe', 'last-name': 'Kaya', email: 'ayse@example.com', phone: '5321234567' },
    choices: { subject: '3' },
    sent: { subject: 'İptal ve Değişiklik', nameSurname: 'Ayşe Kaya' },
    success: 'Formunuz gönderilmiştir.',
  },
  {
    name: 'group-reservation',
    id: 'group-request-form',
    option: 'support-group-request-option',
    texts: { fullname: 'Ayşe Kaya', email: 'ayse@example.com', gsm: '5321234567', amount: '12 500' },
    choices: { 'request-type': 'dugun', 'requester-type': 'kurum' },
    sent: { requestType: 'Düğün', requesterType: 'Kurum', amount: '12500' },
    success: 'Formunuz gönderilmiştir.',
  },
  {
    name: 'sales-office',
    id: 'sales-office-application-form',
    option: 'support-sales-office-application-option',
    texts: {
      'agencies-name': 'Kaya Tur',
      'tursab-no': 'A-1',
      email: 'ayse@example.com',
      address: 'Gül Sokak 1',
      'agencies-phone': '2121234567',
      'name-surname': 'Ayşe Kaya',
      gsm: '5321234567',
      'working-with-operator': 'Yok',
    },
    choices: { 'agencies-type': 'Tabela Acenteliği' },
    sent: { agenciesType: 'Tabela Acenteliği', agenciesPhone: '2121234567' },
    success: 'Başvurunuz gönderilmiştir.',
  },
];

for (const { name, id, option, texts, choices, sent, success } of forms) {
  test(`the ${name} form keeps everything when it is refused, and is empty once it is sent`, async ({
    page,
    services,
  }) => {
    await openAccount(page, 'account-contact-option');
    if (option) await page.getByTestId(option).click();
    const field = (key: string) => page.getByTestId(`${id}-${key}`);
    for (const [key, value] of Object.entries(choices)) await choose(page, `${id}-${key}`, value);
    for (const [key, text] of Object.entries(texts)) await field(key).fill(text);

    // The name also makes the path: sales-office gives /common/sales-office-form.
    const path = `/common/${name}-form`;
    await services.behave({ path, kind: 'refuse', message: 'Şu anda olmuyor.', times: 1 });
    await field('send-button').click();
    await closeMessage(page, 'Şu anda olmuyor.');
    // The fields keep what was typed, not what was sent: the amount still reads 12 500 here, while
    // the request carries 12500.
    for (const [key, text] of Object.entries(texts)) await expect(field(key)).toHaveValue(text);
    await field('send-button').click();
    await closeMessage(page, success);
    for (const key of Object.keys(texts)) await expect(field(key)).toHaveValue('');
    const requests = await services.requests(path);
    // Both attempts have to carry the same data. The arrays must agree in length, so a third
    // request would fail here.
    expect(requests.map(({ body }) => body)).toMatchObject([sent, sent]);
  });
}

test('offices are found by city and district, each with a position on the map', async ({ page, context }) => {
  await openAccount(page, 'account-sales-offices-option');
  // The end of the pattern matters: without it, ids inside a card such as sales-office-0-map-link
  // would be counted as cards.
  const cards = page.getByTestId(/^sales-office-\d+$/);
  const markers = page.getByTestId(/^sales-offices-map-marker-/);
  await expect(cards).toHaveCount(4);
  await expect(markers).toHaveCount(4);

  await page.getByTestId('filter-picker').click();
  const cities = page.getByTestId(/^filter-picker_modal-item-/);
  // A list given to toHaveText fixes the number and the order of the items too, so Çanakkale,
  // İstanbul and İzmir are expected after Zonguldak.
  await expect(cities).toHaveText([
    ...['Şehir', 'Merkez Satış Ofisleri'],
    ...['Ankara', 'Antalya', 'Bursa', 'Zonguldak', 'Çanakkale', 'İstanbul', 'İzmir'],
  ]);
  // The picker is open already, and choose would begin by pressing it again.
  await page.getByTestId('filter-picker_modal-item-İstanbul').click();
  await page.getByTestId('filter-picker_modal-done-button').click();
  await choose(page, 'district-picker', 'Kadıköy');
  await expect(cards).toHaveCount(1);
  await choose(page, 'filter-picker', 'Zonguldak');
  // A new city has to drop the district chosen for the old one, or Kadıköy would still narrow the
  // offices of Zonguldak.
  await expect(page.getByTestId('district-picker')).toContainText('Hepsini Göster');
  await expect(cards).toHaveCount(2);
  // Two offices share a single marker here, so the number of markers does not simply follow the
  // number of cards.
  await expect(markers).toHaveCount(1);

  // The wait is started before the press and awaited after it; otherwise the new page could open
  // before anyone listens.
  const opened = context.waitForEvent('page');
  await page.getByTestId('sales-office-0-map-link').click();
  // Latitude and longitude come first, then the office's name in brackets, percent-encoded as
  // UTF-8: Satış becomes Sat%C4%B1%C5%9F.
  expect((await opened).url()).toContain('?api=1&query=41.4564,31.7987(Zonguldak%20Sat%C4%B1%C5%9F%20Ofisi)');
  await choose(page, 'filter-picker', 'none');
  await expect(cards).toHaveCount(4);
});

test('the head office can be zoomed to, and a press on its map opens the larger one', async ({ page }) => {
  await openAccount(page, 'account-contact-option');
  const lines = page.getByTestId('office-map-view').locator('svg').first();
  // Zooming changes the viewBox of the drawing. The first value is kept because the test only asks
  // for a different one, whatever its size.
  const before = await lines.getAttribute('viewBox');
  await page.getByTestId('office-map-zoom-in-button').click();
  await expect(lines).not.toHaveAttribute('viewBox', before!);
  // The zoom button lies with the map, so its press must not be taken for one that opens the
  // larger map.
  expect(await platformCalls(page, 'links')).toEqual([]);
  await page.getByTestId('office-map-link').click({ position: { x: 200, y: 80 } });
  // The link may be opened a moment after the press, so the record is read until it appears.
  await expect.poll(() => platformCalls(page, 'links')).toHaveLength(1);
});
