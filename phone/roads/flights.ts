import type { Roads, Traveller } from '../traveller';

/** Searches for flights from İstanbul. */
async function search({ open, press, type, until }: Traveller, to: string, isOneWay = false) {
  await open();
  await press('search-tab-flight');
  for (const [end, letters] of Object.entries({ departure: 'ista', arrival: to })) {
    await press(`flight-search-${end}-airport`);
    await type('airport-search-input', letters);
    await press('airport-item-0');
  }
  if (isOneWay) await press('flight-search-one-way');
  await press('flight-search-button');
  await until('flight-list-filter-button');
}

/** Presses the first "Uçuşu Seç" of the flights that leave here. */
async function choose({ press, shown, until }: Traveller, from = '') {
  const isChoice = (id = '') => id.startsWith(`flight-item-${from}`) && id.endsWith('-select-button');
  const flight = await until(() => shown().find(({ node }) => isChoice(node.props.testID)));
  await press(flight.node.props.testID);
}

async function pick({ press }: Traveller, field: string, value: string) {
  await press(field);
  await press(`${field}_modal-item-${value}`);
  await press(`${field}_modal-done-button`);
}

async function openCheckout(traveller: Traveller) {
  await search(traveller, 'izm', true);
  await choose(traveller);
  await traveller.press('flight-buy-button');
}

/** Card that the bank charges without a question. */
const trusted = '5400610000001111';

/** Chooses a flight, fills in its checkout and pays. */
export async function buy(traveller: Traveller, card = trusted) {
  const { press, type } = traveller;
  await openCheckout(traveller);

  const form = 'flight-passenger-form-0';
  await press(`${form}-gender-radio-button-female`);
  await type(`${form}-firstName`, 'Ada');
  await type(`${form}-lastName`, 'Kaya');
  await type(`${form}-phoneNumber`, '5321234567');
  await type(`${form}-email`, 'ada@example.com');
  await press(`${form}-birthDate`);
  await press(`${form}-birthDate-confirm-button`);
  await type(`${form}-idNumber`, '10000000146');
  await type('card-payment-name-input', 'Ada Kaya');
  await type('card-payment-number-input', card);
  await pick(traveller, 'card-payment-month-input', '12');
  await pick(traveller, 'card-payment-year-input', String(new Date().getFullYear() + 1));
  await type('card-payment-cvv-input', '123');
  await press('flight-consent');
  await press('flight-pay-button');
}

export const roads: Roads = {
  'from the home screen to a ticket': async (traveller) => {
    const { until, back } = traveller;
    await buy(traveller);
    await until('flight-success-pnr');

    // Neither the checkout nor the list lies below.
    await back();
    await until('search-tab-flight');
  },

  'a ticket whose answer is lost is told of after a restart': async (traveller) => {
    const { open, read, until, texts, services } = traveller;
    await services.behave({ path: '/flight/TicketIssue', kind: 'drop' });
    await buy(traveller);
    await read('Biletleme sırasında beklenmedik bir hata oluştu.');
    await services.behaveAgain();
    await open();
    await until(() => texts().find((text) => text.startsWith('Önceki uçuş rezervasyonunuz onaylandı.')));
  },

  'a payment during which the app ended at the bank’s page is told of in the next checkout': async (traveller) => {
    await buy(traveller, '4111110000001111');
    await traveller.until('bank-page');
    await openCheckout(traveller);
    await traveller.until('flight-payment-unanswered');
  },

  'there and back, to the checkout and back to the choice': async (traveller) => {
    const { press, read, until, back } = traveller;
    await search(traveller, 'anta');
    await read('Uçuş Listesi (16)');
    await choose(traveller);
    await until('flight-cancel-departure');
    await choose(traveller, 'AYT');
    await press('flight-buy-button');
    await until('flight-pay-button');
    await back();
    await until('flight-buy-button');
  },

  'dates, passengers, class, filter and order open, and the back key closes them': async (traveller) => {
    const { press, until, back } = traveller;
    await search(traveller, 'izm');
    const openAndLeave = async (button: string, part: string, below: string) => {
      await press(button);
      await until(part);
      await back();
      await until(below);
    };
    await openAndLeave('flight-list-filter-button', 'flight-filter-count', 'flight-list-edit-button');
    await openAndLeave('flight-list-sort-button', 'flight-sort-option-default', 'flight-list-edit-button');
    await press('flight-list-edit-button');
    const editor = 'flight-list-close-edit-button';
    await openAndLeave('flight-search-date-input', 'calendar-apply-button', editor);
    await openAndLeave('flight-search-passenger-input', 'flight-passenger-apply-button', editor);
    await openAndLeave('flight-search-class-input', 'flight-class-option-0', editor);
  },
};
