/*
 * Searches for hotels and checks what the app tells the tracking services: that events arrive,
 * that they carry none of the checked details of the member, and that a failing service doesn't
 * show to the traveller. Reports go out in their own time, so the tests poll the requests that the
 * local services recorded instead of reading them once.
 */
import type { Page } from '@playwright/test';

import { members } from '../local-services/member/data/members';

import { expect, openApp, platformCalls, store, test, type Services } from './app';

const search = 'hotel-search-button';
const firstCard = 'hotel-card-0';

async function reported(services: Services) {
  return (await services.requests('/push/hardal')).map(({ body }) => (body?.payload as { name: string }).name);
}

async function searchHotels(page: Page) {
  await page.getByTestId(search).click();
  await expect(page.getByTestId(firstCard)).toBeVisible();
}

test('a search is reported to every service, and none learns who searched', async ({ page, services }) => {
  const { id: memberId, loginId: memberLoginId, email, phoneNumber, firstName, lastName } = members[0]!;
  const user = { memberId, memberLoginId, email, phoneNumber, name: firstName, surname: lastName };
  // Has to come before openApp: an init script acts only on documents loaded after it is added.
  await store(page, { account: { isLogin: true, user } });
  const lines: string[] = [];
  page.on('console', (line) => lines.push(line.text()));

  await openApp(page);
  await searchHotels(page);
  await expect.poll(() => reported(services)).toContain('view_item_list');
  // The order of the names fixes the indexes below: 0 is product analytics, 1 is attribution.
  const calls = await Promise.all(
    ['product-analytics', 'attribution', 'crash-reporter', 'marketing-push'].map((name) => platformCalls(page, name)),
  );
  expect(calls[0]).toContainEqual(expect.objectContaining({ call: 'logEvent' }));
  expect(calls[1]).toContainEqual(expect.objectContaining({ call: 'trackEvent' }));

  const traces = JSON.stringify([lines, calls, await services.requests('/push/hardal')]);
  // The last ten digits are found with or without a country prefix.
  for (const secret of [memberLoginId, email, phoneNumber.slice(-10), lastName]) expect(traces).not.toContain(secret);
});

for (const behaviour of [{ kind: 'slow', ms: 20_000 }, { kind: 'error' }, { kind: 'drop' }] as const) {
  test(`the traveller never notices tracking that fails (${behaviour.kind})`, async ({ page, services }) => {
    // Set before the app opens, so that its first report already meets the fault.
    await services.behave({ path: '/push/hardal', ...behaviour });
    await openApp(page);
    await searchHotels(page);
    await expect.poll(() => reported(services)).toContain('view_item_list');

    await page.getByTestId('hotel-list-header-back-button').click();
    await searchHotels(page);
    await expect.poll(async () => (await reported(services)).length).toBeGreaterThan(1);
    // Checked last, since an earlier look could pass before an alert had time to open.
    await expect(page.getByTestId('alert-modal')).toBeHidden();
  });
}
