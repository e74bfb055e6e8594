import type { Roads, Traveller } from '../traveller';

/** From the guest's page through the password back to the account home. */
export async function signIn(address: string, { open, press, type, read }: Traveller) {
  await open();
  await press('bottom-tab-accountstack');
  await press('account-login-button');
  await type('signinup-email-input', address);
  await press('signinup-continue-button');
  await type('signin-password-input', 'Tatil2030');
  await press('signin-login-button');
  await read('Hoşgeldin');
}

export const roads: Roads = {
  'a member of the club sees the points and signs out': async (traveller) => {
    const { press, read } = traveller;
    await signIn('nazli@example.com', traveller);
    await read('12345');
    await press('account-zv-club-option');
    await press('account-club-history-option');
    await traveller.back();
    await press('account-logout-button');
    await read('Hoşgeldiniz');
  },

  'a member finds a trip, its voucher and a stay to review': async (traveller) => {
    const { phone, press, read, type, back, until } = traveller;
    await signIn('elif@example.com', traveller);
    await press('bottom-tab-reservation');
    await press('reservation-item-0-detail-button');
    await read('84.960,00 TL');
    await press('reservation-detail-voucher-button');
    await until(() => traveller.shown().find(({ node }) => node.name === 'RNPDFPdfView'));
    const isKept = () => [...phone.files.keys()].some((path) => /\/cache\/.+\.pdf$/.test(path));
    await until(isKept);
    await press('pdf-modal-download-button');
    await until(() => phone.dialogs.find(({ message }) => message === 'Dosya başarıyla indirildi.'));
    const [saved] = [...phone.files].find(([path]) => /\/Download\/rezervasyon-belgesi-\d+\.pdf$/.test(path)) ?? [];
    if (!saved) throw new Error('The voucher is not among the downloads');
    await press('pdf-modal-back-button');
    await until(() => !isKept());
    await back();
    await read('Rezervasyonunuz mu var?');

    await press('bottom-tab-accountstack');
    await press('account-comment-section');
    await press('review-item-0-review-button');
    for (const field of ['cleaning', 'food', 'room', 'price', 'location', 'service']) {
      await press(`make-comment-${field}-5`);
    }
    await press('make-comment-holiday-picker');
    await press('make-comment-holiday-picker_modal-item-2');
    await press('make-comment-holiday-picker_modal-done-button');
    await type('make-comment-text-input', 'Odamızdan balonları izledik. '.repeat(3));
    await press('make-comment-send-button');
    await read('Yorum başarıyla gönderildi!');
    await press('alert-modal-ok-button');
    await press('tab-pastComments');
    await read('Odamızdan balonları izledik.');
    await back();
    await press('account-logout-button');
  },

  'a member lets a favourite go': async (traveller) => {
    const { press, read, back, until } = traveller;
    await signIn('elif@example.com', traveller);
    await press('account-favorite-section');
    await read('Büyük Karadeniz Turu');
    await press('favorites-item-3-favorite-button');
    await press('warning-modal-confirm-button');
    await read('Favorilerden kaldırıldı');
    await press('alert-modal-ok-button');
    await until(() => !traveller.texts().includes('Büyük Karadeniz Turu'));
    await back();
    await read('Hoşgeldin');
  },

  'a guest looks up a reservation, and both ways back lead to the look-up': async (traveller) => {
    const { open, press, read, type, back } = traveller;
    await open();
    await press('bottom-tab-reservation');
    await type('reservation-email-input', 'zeynep@example.com');
    await type('reservation-number-input', '4100600');
    await press('reservation-search-button');
    await type('reservation-otp-modal-hidden-input', '123456');
    await press('reservation-otp-modal-verify-button');
    await read('Rezervasyon bulundu');
    await press('alert-modal-ok-button');
    for (const goBack of [back, () => press('navigation-bar-back-button')]) {
      await press('reservation-found-item-detail-button');
      await read('24.800,00 TL');
      await goBack();
      await read('Rezervasyonunuz mu var?');
    }
  },

  'a member changes name, phone and address': async (traveller) => {
    const { press, type, read } = traveller;
    await signIn('deniz@example.com', traveller);
    await press('account-info-option');
    await press('account-personal-edit-button');
    await type('account-personal-name-input', 'Derya');
    await type('account-personal-phone-input', '05321234567');
    await press('account-personal-save-button');
    await type('otp-verify-modal-hidden-input', '123456');
    await press('otp-verify-modal-verify-button');
    await read('Hesap bilgileri başarıyla güncellendi.');
    await press('alert-modal-ok-button');
    await read('Hoşgeldin, Derya');

    await press('account-info-option');
    await press('account-address-edit-button');
    const picker = 'account-address-district-picker';
    await press(picker);
    await press(`${picker}_modal-item-3501`);
    await press(`${picker}_modal-done-button`);
    await type('account-address-input', 'Gül Sokak 1');
    await press('account-address-save-button');
    await read('Hesap bilgileri başarıyla güncellendi.');
  },
};
