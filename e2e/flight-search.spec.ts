import type { Page } from '@playwright/test';

import { expect, tapTwice, test } from './app';
import { expectMessage } from './booking';
import { flightChoices, openFlightForm, pickAirport, searchFlights } from './flights';

const alertBox = 'alert-modal';
const title = 'flight-list-header-title';
const price = 'flight-total-price';
const noFlights = 'Seçtiğiniz tarih, güzergah veya kişi sayısına uygun bir uçuş bulunamadı.';

const amountOf = (text: string) => Number(text.replace(/[^\d,]/g, '').replace(',', '.'));
const prices = async (page: Page) =>
  (await page.getByText(/^[\d.]+,\d\d TL$/).allInnerTexts()).map((text) => amountOf(text));

/** Day of a list: "02.01.2027" in the header of the way there. */
const dayIn = (page: Page) => page.getByTestId('flight-list-search-display-mode').innerText();

test('without airports nothing is searched for', async ({ page, services }) => {
  await openFlightForm(page);
  await page.getByTestId('flight-search-button').click();
  await expect(page.getByTestId(alertBox)).toContainText('Lütfen nereden/nereye uçacağınızı seçin');
  expect(await services.requests('/flight/Search')).toEqual([]);
});

test('a round trip from its search to its price', async ({ page, services }) => {
  await searchFlights(page);
  const search = await services.requests('/flight/Search');
  expect(search).toHaveLength(1);
  expect(search[0]!.body).toMatchObject({ Departure: 'IST', Arrival: 'ADB', AllPortInCity: 1 });
  for (const day of ['DepartureDate', 'ArrivalDate']) expect(search[0]!.body![day]).toMatch(/^\d\d\.\d\d\.\d{4}$/);

  await flightChoices(page).first().click();
  await expect(page.getByTestId('flight-cancel-departure')).toBeVisible();
  expect(await services.requests('/flight/FareList')).toEqual([]);
  await expect(page.getByTestId('flight-buy-button')).toBeHidden();

  await flightChoices(page).first().click();
  await expect(page.getByTestId('flight-buy-button')).toBeVisible();
  const [fares, ...more] = await services.requests('/flight/FareList');
  expect(more).toEqual([]);
  expect(fares!.body!.FlightIdList).toEqual([
    expect.stringMatching(/^(IST|SAW)-ADB/),
    expect.stringMatching(/^ADB-(IST|SAW)/),
  ]);
  const [there, back, total] = await prices(page);
  expect(total).toBeCloseTo(there! + back!);
  // Another day's button stands there as soon as the flight is given up.
  await tapTwice(page, page.getByTestId('flight-cancel-arrival'));
  await expect(page.getByTestId('flight-buy-button')).toBeHidden();
  expect(await services.requests('/flight/Search')).toHaveLength(1);
});

test('a way back on the same day leaves after the way there has landed', async ({ page }) => {
  await searchFlights(page);
  for (let days = 5; days > 0; days--) {
    await page.getByTestId('flight-arrival-previous-day').click();
    await expect(page.getByTestId(title)).toContainText('(');
  }
  // At 10:00, and back at 12:40 or at 7:15.
  await flightChoices(page).nth(2).click();
  await flightChoices(page).nth(2).click();
  await expectMessage(page, 'Dönüş uçuşunuz, gidiş uçuşunuz varmadan kalkıyor.');
  await expect(page.getByTestId('flight-buy-button')).toBeHidden();
  await flightChoices(page).first().click();
  await expect(page.getByTestId('flight-buy-button')).toBeVisible();
});

test('abroad one choice is both ways', async ({ page }) => {
  await searchFlights(page, { to: 'berlin' });
  await expect(page.getByText('Gidiş-Dönüş', { exact: true })).toBeVisible();
  await expect(page.getByTestId('flight-departure-next-day')).toBeHidden();
  await flightChoices(page).first().click();
  await expect(page.getByTestId('flight-buy-button')).toBeVisible();
  const [chosen, total] = await prices(page);
  expect(total).toBe(chosen);
});

test('the filter hides what it doesn’t mean, and the dearest come first when asked for', async ({ page }) => {
  await searchFlights(page);
  const count = await page.getByTestId(title).innerText();
  await page.getByTestId('flight-list-filter-button').click();
  await expect(page.getByTestId('flight-filter-price-min-input')).toHaveValue(/^\d+(,\d\d?)?$/);
  await page.getByTestId('flight-filter-departure-time-low-thumb').focus();
  for (let step = 0; step < 20; step++) await page.keyboard.press('ArrowRight');
  await page.getByTestId('flight-filter-departure-time-high-thumb').focus();
  for (let step = 0; step < 28; step++) await page.keyboard.press('ArrowLeft');
  await expect(page.getByTestId('flight-filter-departure-time-from')).toHaveText('10:00');
  await expect(page.getByTestId('flight-filter-departure-time-to')).toHaveText('10:00');
  await page.getByTestId('flight-filter-show-results-button').click();
  await expect(page.getByTestId(title)).toHaveText('Uçuş Listesi (6)');
  await expect(page.getByText('10:00', { exact: true })).toHaveCount(2);

  await page.getByTestId('flight-list-sort-button').click();
  await page.getByTestId('flight-sort-option-descending').click();
  await expect
    .poll(async () => {
      const [first, second] = await prices(page);
      return first! > second!;
    })
    .toBe(true);

  await page.getByTestId('flight-list-filter-button').click();
  await page.getByTestId('flight-filter-clear-button').click();
  await expect(page.getByTestId(title)).toHaveText(count);
});

test.describe('on a small phone in New York', () => {
  test.use({ timezoneId: 'America/New_York', viewport: { width: 320, height: 640 } });

  test('a flight at midnight is found by its hour, and keeps its day', async ({ page }) => {
    await searchFlights(page, { isOneWay: true });
    const [date, day, year] = /(\d\d)\.\d\d\.(\d{4})/.exec(await dayIn(page))!;
    await page.getByTestId('flight-list-filter-button').click();
    await page.getByTestId('flight-filter-departure-time-high-thumb').press('Home');
    await page.getByTestId('flight-filter-show-results-button').click();
    await expect(page.getByTestId(title)).toHaveText('Uçuş Listesi (1)');

    await page.getByText('Detay', { exact: true }).click();
    await expect(page.getByTestId('flight-leg-0')).toContainText(`${date} 00:00`);
    const staysInColumn = await page.getByText('Havayolu', { exact: true }).evaluate((heading) => {
      const [own, column] = [heading, heading.parentElement!].map((each) => each.getBoundingClientRect());
      return own!.left >= column!.left && own!.right <= column!.right;
    });
    expect(staysInColumn).toBe(true);
    await page.getByTestId('close-button').click();

    await flightChoices(page).click();
    await page.getByTestId('flight-buy-button').click();
    await expect(page.getByTestId('flight-summary-departure')).toContainText(
      new RegExp(`Tarih:${Number(day)} \\S+ ${year}`),
    );
  });
});

test('a price that can’t be had leaves no other one there', async ({ page, services }) => {
  await searchFlights(page, { isOneWay: true });
  await flightChoices(page).first().click();
  await expect(page.getByTestId(price)).toBeVisible();
  await page.getByTestId('flight-cancel-departure').click();
  await services.behave({ path: '/flight/FareList', kind: 'drop', times: 1 });
  await flightChoices(page).nth(1).click();
  await expect(page.getByTestId(alertBox)).toContainText('İnternet bağlantınızı kontrol ediniz.');
  await expect(page.getByTestId(price)).toBeHidden();
  await page.getByTestId('alert-modal-ok-button').click();

  await page.getByTestId('flight-cancel-departure').click();
  await flightChoices(page).nth(1).click();
  await expect(page.getByTestId(price)).toBeVisible();
});

test('another day has its own flights, or none', async ({ page, services }) => {
  await searchFlights(page);
  const day = await dayIn(page);
  const first = await prices(page);
  await page.getByTestId('flight-departure-next-day').click();
  await expect(page.getByTestId(title)).toContainText('(');
  expect(await dayIn(page)).not.toBe(day);
  await expect.poll(() => prices(page)).not.toEqual(first);

  await services.behave({ path: '/flight/Search', kind: 'error', times: 1 });
  await page.getByTestId('flight-departure-next-day').click();
  await expect(page.getByTestId(alertBox)).toContainText('Beklenmedik bir hata oluştu.');
  await page.getByTestId('alert-modal-ok-button').click();
  await expect(page.getByText(noFlights)).toBeVisible();
  expect(await prices(page)).toEqual([]);

  // The form stands on the day that was asked for, and finds its flights now.
  await page.getByTestId('flight-list-edit-button').click();
  await page.getByTestId('flight-list-editor').getByTestId('flight-search-button').click();
  await expect(flightChoices(page).first()).toBeVisible();
  const days = (await services.requests('/flight/Search')).map(({ body }) => body!.DepartureDate);
  expect(days).toEqual([days[0], days[1], days[2], days[2]]);
  expect(new Set(days).size).toBe(3);
});

test('what is picked in the editor counts only once it is searched for', async ({ page, services }) => {
  await searchFlights(page, { isOneWay: true });
  await flightChoices(page).first().click();
  const summary = page.getByTestId('flight-list-search-display-mode');
  const before = await summary.innerText();

  await page.getByTestId('flight-list-edit-button').click();
  await pickAirport(page, 'arrival', 'anta');
  await page.getByTestId('flight-list-editor').getByTestId('flight-search-round-trip').click();
  // The chosen flight and its price are still those that were searched for.
  await expect(page.getByText('ADB', { exact: true }).last()).toBeVisible();
  await expect(page.getByTestId('flight-buy-button')).toBeVisible();
  await page.getByTestId('flight-list-close-edit-button').click();
  await expect(summary).toHaveText(before.replace(/\n/g, ''));
  await page.getByTestId('flight-list-edit-button').click();
  await expect(page.getByTestId('flight-list-editor').getByTestId('flight-search-arrival-airport')).toContainText(
    'ADB',
  );
  expect(await services.requests('/flight/Search')).toHaveLength(1);
  await page.getByTestId('flight-buy-button').click();
  await expect(page.getByTestId('flight-payment-route')).toHaveText('İstanbul (ISTALL) - İzmir (ADB)');
});

test('a session that has ended is replaced, and one that can’t be had is asked for again', async ({
  page,
  services,
}) => {
  await services.behave({ path: '/Auth/CreateSession', kind: 'drop', times: 1 });
  await openFlightForm(page);
  await pickAirport(page, 'departure', 'ista');
  await pickAirport(page, 'arrival', 'izm');
  await page.getByTestId('flight-search-button').click();
  await expect(page.getByTestId(alertBox)).toContainText('İnternet bağlantınızı kontrol ediniz.');
  await page.getByTestId('alert-modal-ok-button').click();
  await page.getByTestId('flight-list-header-back-button').click();
  await page.getByTestId('flight-search-button').click();
  await expect(flightChoices(page).first()).toBeVisible();

  const [search] = await services.requests('/flight/Search');
  const { AuthId } = search!.body!;
  await page.request.post('/gtc/Auth/KillSession', { data: { AuthId } });
  await page.getByTestId('flight-departure-next-day').click();
  await expect.poll(async () => (await services.requests('/flight/Search')).length).toBe(2);
  await expect(flightChoices(page).first()).toBeVisible();
  await expect(page.getByTestId(alertBox)).toBeHidden();
});
