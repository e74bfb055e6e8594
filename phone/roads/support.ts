/*
 * Follows a guest who seeks contact: asking for a call, writing a complaint, and ringing a number
 * from the list of offices or from a web page. The roads that begin in the account tab share one
 * opening, and then go from view to view by test ID. Each ends with what shows its success: a
 * text, a view, a position that hasn't changed, or an address that the phone was asked to open.
 */
import assert from 'node:assert/strict';
import { setTimeout as pause } from 'node:timers/promises';

import type { Roads, Traveller } from '../traveller';

/**
 * Leaves the traveller on the page behind one option of the account tab. It opens the app itself,
 * so a road calls it first and doesn't open the app on its own.
 */
async function openAccount(option: string, { open, press }: Traveller) {
  await open();
  await press('bottom-tab-accountstack');
  await press(option);
}

export const roads: Roads = {
  'a guest asks to be called about a booking': async (traveller) => {
    const { press, type, read, until } = traveller;
    await openAccount('account-contact-option', traveller);
    await press('support-call-back-button');
    await press('call-me-topic-picker');
    await press('call-me-topic-picker_modal-item-İptal Talebi');
    await press('call-me-topic-picker_modal-done-button');
    await type('call-me-phone-input', '5321234567');
    await type('call-me-name-input', 'Ayşe');
    await type('call-me-surname-input', 'Kaya');
    await type('call-me-reservation-input', '4100590');
    await type('call-me-description-input', 'Gelemiyoruz');
    for (const consent of ['explicit', 'commercial', 'phone']) await press(`call-me-${consent}-consent-checkbox`);
    await press('call-me-send-button');
    await type('call-me-otp-modal-hidden-input', '123456');
    await press('call-me-otp-modal-verify-button');
    await read('Talebiniz alınmıştır.');
    await press('alert-modal-ok-button');
    // Closing the alert must lead back to the page where the request began.
    await until('support-call-back-button');
  },

  'a complaint is written above the keyboard and sent': async (traveller) => {
    const { press, type, read } = traveller;
    await openAccount('account-contact-option', traveller);
    await press('support-customer-relations-option');
    await press('customer-relations-tab-1');
    // Sent while still empty, the form must name a required field; the same form is then filled in
    // and sent again.
    await press('customer-relations-form-send-button');
    await read('Bu alan zorunludur');
    await type('customer-relations-form-name-surname', 'Ayşe Kaya');
    await type('customer-relations-form-email', 'ayse@example.com');
    await type('customer-relations-form-phone', '5321234567');
    await type('customer-relations-form-message', 'Odamız hazır değildi.');
    await press('customer-relations-form-send-button');
    await read('Formunuz gönderilmiştir.');
  },

  'a form stays where it was scrolled to when the keyboard closes': async (traveller) => {
    const { press, type, back, find } = traveller;
    await openAccount('account-contact-option', traveller);
    await press('support-customer-relations-option');
    await type('customer-relations-form-name-surname', 'Ayşe Kaya');
    // Reaching the checkbox may scroll the form, so its position is taken after this press and not
    // before.
    await press('customer-relations-newsletter-checkbox');
    // A function, because the view has to be looked up again once the keyboard is gone.
    const top = () => find('customer-relations-newsletter-checkbox')?.place.y;
    const before = top();
    await back();
    // The form could also jump a moment after the key, so it gets 300 ms before the second look.
    await pause(300);
    assert.equal(top(), before);
  },

  'an office is found by its city and rung': async (traveller) => {
    const { press, read, phone, until } = traveller;
    await openAccount('account-sales-offices-option', traveller);
    await press('filter-picker');
    await press('filter-picker_modal-item-Zonguldak');
    await press('filter-picker_modal-done-button');
    await read('Zonguldak Satış Ofisi');
    await press('sales-office-0-phone-link');
    // The press may be over before the app asks for the address, so this waits for it.
    await until(() => phone.openedAddresses.includes('tel:08500001100'));
  },

  'a number on a page of the web site is rung': async ({ open, follow, until, phone }) => {
    await open({ link: 'zentravoya://gizlilik-sozlesmesi' });
    // The link is part of the web page: it is named by its address inside the web view, not by a
    // test ID of its own.
    await follow('web-view-modal-page', 'tel:08500001100');
    await until(() => phone.openedAddresses.includes('tel:08500001100'));
  },
};
