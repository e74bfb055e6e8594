import type { Page } from '@playwright/test';

import { expect, openApp, openLink, type Services } from './app';

export const press = (page: Page, id: string) => page.getByTestId(id).last().click();
export const fill = (page: Page, id: string, text: string) => page.getByTestId(id).last().fill(text);

/** Presses the first price of a hotel. */
export async function reserveRoom(page: Page, hotel: string) {
  await openApp(page);
  await openLink(page, `search?type=otel&url=${hotel}`);
  await page.getByTestId('room-card-0-reserve').first().click();
}

/** Fills in the first guest's form. */
export async function fillContact(page: Page) {
  await press(page, 'customers-info-radio-button-female');
  await fill(page, 'customers-info-name', 'Ayşe');
  await fill(page, 'customers-info-surname', 'Kaya');
  await fill(page, 'customers-info-identity-input', '10000000146');
  await fill(page, 'customers-info-phone-input', '5321234567');
  await fill(page, 'customers-info-email-input', 'ayse@example.com');
}

/** Fills in the forms of two adults. */
export async function fillGuests(page: Page) {
  await fillContact(page);
  await press(page, 'customers-info-guest-1');
  await press(page, 'add-customer-radio-button-male');
  await fill(page, 'add-customer-name-input', 'Can');
  await fill(page, 'add-customer-surname-input', 'Kaya');
  await press(page, 'add-customer-add-button');
  await expect(page.getByTestId('customers-info-guest-1')).toHaveText('2. Kişi Can Kaya');
}

/** Opens a booking of a hotel's first room for two and gives it its guests. */
export async function openPaymentStep(page: Page, hotel = 'deniz-yildizi-otel') {
  await reserveRoom(page, hotel);
  await fillGuests(page);
  await press(page, 'checkout-continue-button');
  await expect(page.getByTestId('payment-options-header')).toBeVisible();
}

export async function pick(page: Page, id: string, value: string) {
  await press(page, id);
  await press(page, `${id}_modal-item-${value}`);
  await press(page, `${id}_modal-done-button`);
}

export const cvv = '737';

/** Types a card into the open card form, and waits for its own plans. */
export async function typeCard(page: Page, number: string) {
  const plans = page.waitForResponse((answer) => answer.url().endsWith('/reservation/installment-list'));
  await fill(page, 'card-payment-number-input', number);
  await plans;
  await fill(page, 'card-payment-name-input', 'Ayşe Kaya');
  await pick(page, 'card-payment-month-input', '12');
  await pick(page, 'card-payment-year-input', String(new Date().getFullYear() + 3));
  await fill(page, 'card-payment-cvv-input', cvv);
}

export const pay = (page: Page) => press(page, 'checkout-payment-complete-button');

/** Answers on the bank's page. */
export const answerBank = (page: Page, answer: 'Onayla' | 'Reddet') =>
  page.getByTestId('bank-page').locator('iframe').contentFrame().getByText(answer, { exact: true }).click();

/** Reads the message box and closes it. */
export async function expectMessage(page: Page, text: string) {
  await expect(page.getByTestId('alert-modal')).toContainText(text);
  await press(page, 'alert-modal-ok-button');
}

interface Booked {
  product: string;
  priceId: string | string[];
  charges: number[];
  number: string;
}

/** Bookings as the agency has them, the oldest first. */
export const bookings = async (services: Services) =>
  (await (await fetch(`${services.address}/__bookings`)).json()) as Booked[];
