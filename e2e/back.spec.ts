/*
 * Plays the browser's history against the layers that the app stacks up: screens, dialogs and a
 * web page in a sheet. Each test opens the guests' screen with the age list above it, then goes
 * back and checks which layer has gone and which still stands.
 */
import type { Page } from '@playwright/test';

import { expect, openApp, openLink, test } from './app';

const guests = 'hotel-search-customer-input';
const agePicker = 'customer-number-child-age-picker-0';

/** Opens the guests' screen with the list of a child's ages. */
async function openAges(page: Page) {
  await page.getByTestId(guests).click();
  await page.getByTestId('customer-number-children-increase-button').click();
  await page.getByTestId(agePicker).click();
  // Back must not be pressed before the list is there, or it would close the wrong layer.
  await expect(page.getByTestId(`${agePicker}-item-7`)).toBeVisible();
}

/** A press of the browser's Back button. It doesn't wait for a page to load, since none should. */
const pressBack = (page: Page) => page.evaluate(() => history.back());

test("the browser's Back button closes dialogs and screens, and leaves only from the first one", async ({ page }) => {
  // Gives the tab an entry from before the app, for the last Back to return to.
  await page.goto('/stores/google-play');
  const before = page.url();
  await openApp(page);
  const address = page.url();

  await openAges(page);
  await pressBack(page);
  await expect(page.getByTestId(`${agePicker}-item-7`)).toBeHidden();
  await expect(page.getByTestId(agePicker)).toBeVisible();
  await pressBack(page);
  await expect(page.getByTestId(agePicker)).toBeHidden();
  await expect(page.getByTestId(guests)).toBeVisible();

  await page.getByTestId('bottom-tab-category').click();
  await expect(page.getByTestId('category-header')).toBeVisible();
  await pressBack(page);
  await expect(page.getByTestId(guests)).toBeVisible();
  // Going back from the tab kept the address, so only the next press, with nothing left to close,
  // may leave the app.
  expect(page.url()).toBe(address);
  await pressBack(page);
  await page.waitForURL(before);
});

test('neither Forward nor a reload gets in its way', async ({ page }) => {
  await openApp(page);
  await openAges(page);
  await page.evaluate(() => history.forward());
  await expect(page.getByTestId(`${agePicker}-item-7`)).toBeVisible();

  // A reload drops the open layers but not the tab's history. Entries from before it must not use
  // up the two presses that follow.
  await page.reload();
  await openAges(page);
  await pressBack(page);
  await expect(page.getByTestId(`${agePicker}-item-7`)).toBeHidden();
  await pressBack(page);
  await expect(page.getByTestId(agePicker)).toBeHidden();
  await expect(page.getByTestId(guests)).toBeVisible();
});

test('a web page in a sheet stays where it is', async ({ page, services }) => {
  await openApp(page);
  await openLink(page, `${services.address}/gizlilik-sozlesmesi`);
  const web = page.getByTestId('web-view-modal-page').locator('iframe').contentFrame();
  const heading = (name: string) => expect(web.getByRole('heading', { name })).toBeVisible();
  await heading('Gizlilik Sözleşmesi');
  // Moving on inside the frame adds an entry to the history it shares with the whole tab, so Back
  // could turn the frame's page back.
  await web.locator('body').evaluate(() => location.assign('/uyelik-sozlesmesi'));
  await heading('Üyelik Sözleşmesi');

  await pressBack(page);
  await pressBack(page);
  // The heading already stands, so without a pause the check could pass before a late move back.
  await page.waitForTimeout(300);
  await heading('Üyelik Sözleşmesi');
  await page.getByTestId('web-view-modal-close-button').click();
  await openAges(page);
  await pressBack(page);
  await expect(page.getByTestId(`${agePicker}-item-7`)).toBeHidden();
  await expect(page.getByTestId(agePicker)).toBeVisible();
});
