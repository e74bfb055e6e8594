import type { Roads, Traveller } from '../traveller';

/** From the guest's page through the password back to the account home. */
async function signIn(address: string, { open, press, type, read }: Traveller) {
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
