import type { Roads, Traveller } from '../traveller';

/** A guest presses a hotel's heart, agrees to sign in and gives an address. */
async function pressHeart(card: number, address: string, { press, type }: Traveller) {
  await press(`hotel-card-${card}-favorite-button`);
  await press('warning-modal-confirm-button');
  await type('signinup-email-input', address);
  await press('signinup-continue-button');
}

async function beginWith(address: string, traveller: Traveller) {
  await traveller.open();
  await traveller.press('hotel-search-button');
  await pressHeart(0, address, traveller);
}

async function enterCode(dialog: string, { press, type }: Traveller) {
  await type(`${dialog}-hidden-input`, '123456');
  await press(`${dialog}-verify-button`);
}

export const roads: Roads = {
  'a heart leads through the password back to the hotels': async (traveller) => {
    const { press, type, read, until } = traveller;
    await beginWith('hakan@example.com', traveller);
    await type('signin-password-input', 'Tatil2030');
    await press('signin-login-button');
    await read('Favorilerinize başarıyla eklendi!');
    await press('alert-modal-ok-button');
    await until('hotel-card-0-favorite-button');
  },

  'a heart far down the list leads back to its hotel': async (traveller) => {
    const { open, press, drag, type, until } = traveller;
    await open({ link: 'search?type=otel&url=antalya-otelleri' });
    // Campaigns stand in the places between.
    for (const card of [0, 1, 4, 5, 6, 7, 8, 9]) {
      await drag(`hotel-card-${card}-favorite-button`, { x: 0, y: -400 });
    }
    await pressHeart(10, 'hakan@example.com', traveller);
    await type('signin-password-input', 'Tatil2030');
    await press('signin-login-button');
    await press('alert-modal-ok-button');
    await until('hotel-card-10-favorite-button');
  },

  'a new address signs up': async (traveller) => {
    const { press, type, read } = traveller;
    await beginWith('yeni@example.com', traveller);
    await press('signinup-membership-contract-checkbox');
    await press('signinup-continue-button');
    await press('emailconfirm-send-code-button');
    await enterCode('emailconfirm-otp-modal', traveller);
    await type('phoneconfirm-phone-input', '5321234567');
    await press('phoneconfirm-send-code-button');
    await enterCode('phoneconfirm-otp-modal', traveller);

    await type('signinup-complete-name-input', 'Ada');
    await type('signinup-complete-surname-input', 'Deniz');
    await type('signinup-complete-citizen-input', '12345678950');
    const picker = 'signinup-complete-birthdate-picker';
    await press(picker);
    await press(`${picker}-wheel-year-2005`);
    await press(`${picker}-confirm-button`);
    await type('signinup-complete-password-input', 'Abcdefg1');
    await type('signinup-complete-repassword-input', 'Abcdefg1');
    await press('signinup-complete-kvkk-checkbox');
    await press('signinup-complete-register-button');
    await read('Favorilerinize başarıyla eklendi!');
  },
};
