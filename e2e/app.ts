import { test as base, expect, type Locator, type Page } from '@playwright/test';

import { Services } from '../local-services/remote';
import { startServices } from '../local-services/server';

/** Test in which the app talks to services of its own. An uncaught error in the page fails it. */
export const test = base.extend<{ services: Services }, { dist?: string; server: Services }>({
  /** Folder of the built pages. */
  dist: [process.env.APP_DIST, { option: true, scope: 'worker' }],
  server: [
    async ({ dist }, provide) => {
      const { address, close } = await startServices({ port: 0, dist });
      await provide(new Services(address));
      await close();
    },
    { scope: 'worker' },
  ],
  services: [
    async ({ server }, provide) => {
      await server.reset();
      await provide(server);
    },
    // Also for tests that don't use them: the test before may have left them refusing.
    { auto: true },
  ],
  baseURL: async ({ server }, provide) => provide(server.address),
  // Uses the services, so that a test never meets what another one did to them.
  page: async ({ page, services: _ }, provide) => {
    const faults: string[] = [];
    page.on('pageerror', (error) => faults.push(error.message));
    page.on('requestfailed', (call) => {
      const { hostname, origin } = new URL(call.url());
      if (call.resourceType() !== 'xhr' || hostname === 'localhost') return;
      faults.push(`The app calls ${origin}: dist/ was built with settings, npm test builds it without`);
    });
    // Guests are invited once a run, which would cover the next press.
    const close = page.getByTestId('sign-up-invitation-close-button');
    const dismiss = () => close.click({ timeout: 1000 }).catch(() => {});
    await page.addLocatorHandler(close, dismiss, { noWaitAfter: true });
    // Presses wait until it has gone. Without this they scroll to and fro to get past it.
    await page.addLocatorHandler(page.getByTestId('second-tap-catcher').first(), async () => {});
    await provide(page);
    expect(faults).toEqual([]);
  },
});

export { expect, Services };

const INVITATION_MS = 2500;

/** Opens the app and waits for its tabs. */
export async function openApp(page: Page) {
  const answer = await page.goto('/');
  if (answer?.status() === 503) throw new Error('Nothing is built yet: npm run build:web');
  await expect(page.getByTestId('bottom-tab-home')).toBeVisible();
  // Guests are invited a moment after the start, which would cover the next press.
  const invitation = page.getByTestId('sign-up-invitation');
  const isInvited = await invitation.waitFor({ timeout: INVITATION_MS }).then(
    () => true,
    () => false,
  );
  if (isInvited) await page.keyboard.press('Escape');
}

/** Taps twice in a row. The second tap meets whatever lies there by then. */
export async function tapTwice(page: Page, target: Locator) {
  await target.click({ trial: true });
  const { x, y, width, height } = (await target.boundingBox())!;
  const tap = () => page.touchscreen.tap(x + width / 2, y + height / 2);
  await Promise.all([tap(), tap()]);
}

/** Starts the app with a link, as a phone does when one is followed. */
export const launchWith = (page: Page, link: string) => page.goto(`/?link=${encodeURIComponent(link)}`);

/** Opens a link while the app runs. */
export const openLink = (page: Page, link: string) =>
  page.evaluate((detail) => window.dispatchEvent(new CustomEvent('app-link', { detail })), link);

/**
 * Scrolls what lies in the middle of the screen, and waits until the page has nothing left to do for it. Slow pages hear
 * of it late and draw the rows piece by piece: the next step would skip some.
 */
const scrollOn = (page: Page) =>
  page.evaluate(async () => {
    let part = document.elementFromPoint(195, 500);
    while (part && !/auto|scroll/.test(getComputedStyle(part).overflowY)) part = part.parentElement;
    part?.scrollBy(0, 1200);

    let hasChanged = true;
    const observer = new MutationObserver(() => (hasChanged = true));
    observer.observe(document.body, { subtree: true, childList: true });
    while (hasChanged) {
      hasChanged = false;
      await new Promise((resolve) => requestAnimationFrame(resolve));
      await new Promise((resolve) => setTimeout(resolve, 100));
      await new Promise((resolve) => requestIdleCallback(resolve));
    }
    observer.disconnect();
  });

/**
 * Scrolls to a row: a long list holds only those around the screen, and draws others a moment after it has scrolled.
 */
export async function scrollTo(page: Page, testId: string) {
  const target = page.getByTestId(testId);
  while (!(await target.count())) await scrollOn(page);
  await target.scrollIntoViewIfNeeded();
}

/** Calls of the app to an outside service's SDK. */
export const platformCalls = (page: Page, facility: string) =>
  page.evaluate(
    (name) =>
      (
        (globalThis as { platformCalls?: { facility: string; call: string; details?: unknown }[] }).platformCalls ?? []
      ).filter((entry) => entry.facility === name),
    facility,
  );

/** Stores a record before the app starts, such as a member who signed in earlier. */
export async function store(page: Page, record: unknown) {
  const text = typeof record === 'string' ? record : JSON.stringify(record);
  await page.addInitScript((value) => {
    // A document's frame has no storage.
    if (window !== window.top) return;
    if (!sessionStorage.getItem('stored')) localStorage.setItem('root', value);
    sessionStorage.setItem('stored', 'once');
  }, text);
}
