/*
 * Follows the app from its opening to the home tab: the start-up request, a missing connection, a
 * refused answer, forced and optional updates, and a stored record that cannot be read. Special
 * answers are arranged with services.behave before the page is opened, because the request goes
 * out while the app starts. Tests that expect something to stand in the way of the home tab call
 * page.goto and look for the alert themselves.
 */
import { expect, openApp, store, test } from './app';

const alertBox = 'alert-modal';
const ok = 'alert-modal-ok-button';

test('a first start loads the start-up data once and opens the home tab', async ({ page, services }) => {
  await openApp(page);

  // Taking the first request apart from the rest lets one line prove that there was no second.
  const [request, ...more] = await services.requests('/home/splash');
  expect(more).toEqual([]);
  expect(request).toMatchObject({
    method: 'GET',
    query: 'platform=android',
    headers: {
      'content-type': 'application/json',
      'x-app-id': 'zentravoya-mobile',
      'x-app-version': '1.1.2',
      'x-device-os': 'android',
      'x-device-app-version': '5.0.0',
    },
  });
  const tabs = ['search', 'reservation', 'home', 'category', 'accountstack'];
  // Promise.all keeps the order of the tabs, so each label is compared with that of its own tab.
  const labels = await Promise.all(tabs.map((tab) => page.getByTestId(`bottom-tab-${tab}`).innerText()));
  expect(labels.map((label) => label.trim())).toEqual(['Ara', 'Seyahatler', '', 'Kategoriler', 'Profil']);
  await expect(page.getByTestId('bottom-tab-home')).toHaveAttribute('aria-selected', 'true');
  expect(new URL(page.url()).pathname + new URL(page.url()).search).toBe('/');

  await page.reload();
  await expect(page.getByTestId('bottom-tab-home')).toBeVisible();
  // The list still holds the request of the first start, which reported 5.0.0; the last one is
  // that of the reload.
  expect((await services.requests('/home/splash')).at(-1)?.headers['x-device-app-version']).toBe('5.3.1');
});

test('a start without a connection waits for it and goes on by itself', async ({ page, context, services }) => {
  // The page itself has to be loaded: the connection is lost right after it.
  await page.addInitScript(() => {
    const online = Object.getOwnPropertyDescriptor(Navigator.prototype, 'onLine')!;
    let isFirstLook = true;
    Object.defineProperty(Navigator.prototype, 'onLine', {
      configurable: true,
      get() {
        // Each read gives false until the online event, not just the first one. After that the
        // browser's own getter answers; it needs the real navigator as this.
        if (isFirstLook) return false;
        return online.get!.call(this);
      },
    });
    // Registered first and for the capture phase, so the flag has changed before the app's own
    // listeners read onLine.
    window.addEventListener('online', () => (isFirstLook = false), { capture: true });
  });
  await page.goto('/');
  await expect(page.getByTestId(alertBox)).toContainText('Uyarı');
  await expect(page.getByTestId(alertBox)).toContainText('Lütfen internet bağlantınızı kontrol ediniz.');
  expect(await services.requests('/home/splash')).toEqual([]);

  // The browser was connected all the while, so it has to go offline first: only the change back
  // fires the online event.
  await context.setOffline(true);
  await context.setOffline(false);
  await expect(page.getByTestId('bottom-tab-home')).toBeVisible();
  await expect(page.getByTestId(alertBox)).toBeHidden();
});

for (const kind of ['refuse', 'unauthorised'] as const) {
  test(`a failed start (${kind}) can be tried again from its alert`, async ({ page, services }) => {
    const errors = { member: ['Bakımdayız.'] };
    // Only the first request fails, so the one started from the alert gets the ordinary answer.
    await services.behave({ path: '/home/splash', kind, message: 'Bakımdayız.', errors, times: 1 });
    await page.goto('/');
    await expect(page.getByTestId(alertBox)).toContainText('Bakımdayız.');
    await expect(page.getByTestId('bottom-tab-home')).toBeHidden();
    await page.getByTestId(ok).click();
    await expect(page.getByTestId('bottom-tab-home')).toBeVisible();
  });
}

test('a forced update leaves no way into the app', async ({ page, services }) => {
  // The optional update is the newer of the two, yet it may not soften the forced one.
  const getMobileVersion = [
    { version: '5.3.2', action: 'force-update' },
    { version: '5.4.0', action: 'info' },
  ];
  await services.behave({ path: '/home/splash', kind: 'answer', data: { getMobileVersion } });
  await page.goto('/');
  await expect(page.getByText('Hayalinizdeki tatile ulaşmak için lütfen uygulamayı güncelleyiniz!')).toBeVisible();
  // Escape is the usual way to close a dialog from the keyboard; this one has to outlast it.
  await page.keyboard.press('Escape');
  await expect(page.getByText('Dikkat!')).toBeVisible();
  // A count of zero asks for more than toBeHidden, which would also accept an element that is
  // present but not shown.
  await expect(page.getByTestId('version-alert-close-button')).toHaveCount(0);
  await expect(page.getByTestId('bottom-tab-home')).toHaveCount(0);
});

test('an offered update can be put off', async ({ page, services }) => {
  const getMobileVersion = [{ version: '5.4.0', action: 'info' }];
  await services.behave({ path: '/home/splash', kind: 'answer', data: { getMobileVersion } });
  await page.goto('/');
  await page.getByTestId('version-alert-close-button').click();
  await expect(page.getByText('Dikkat!')).toBeHidden();
  await expect(page.getByTestId('bottom-tab-home')).toBeVisible();
});

test('a damaged stored record means a guest, not a crash', async ({ page }) => {
  // The record breaks off inside the word true, so parsing it as JSON throws.
  await store(page, '{"account":{"isLogin":tr');
  await openApp(page);
  await page.reload();
  await expect(page.getByTestId('bottom-tab-home')).toBeVisible();
});
