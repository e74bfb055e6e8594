import type { Roads, Traveller } from '../traveller';

async function pick({ press }: Traveller, field: string, value: string) {
  await press(field);
  await press(`${field}_modal-item-${value}`);
  await press(`${field}_modal-done-button`);
}

export const roads: Roads = {
  'from the home screen to a ticket': async (traveller) => {
    const { open, press, type, until, shown, back } = traveller;
    await open();
    await press('search-tab-flight');
    for (const [end, letters] of Object.entries({ departure: 'ista', arrival: 'izm' })) {
      await press(`flight-search-${end}-airport`);
      await type('airport-search-input', letters);
      await press('airport-item-0');
    }
    await press('flight-search-one-way');
    await press('flight-search-button');
    const isChoice = (id = '') => id.startsWith('flight-item-') && id.endsWith('-select-button');
    const flight = await until(() => shown().find(({ node }) => isChoice(node.props.testID)));
    await press(flight.node.props.testID);
    await press('flight-buy-button');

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
    await type('card-payment-number-input', '5400610000001111');
    await pick(traveller, 'card-payment-month-input', '12');
    await pick(traveller, 'card-payment-year-input', String(new Date().getFullYear() + 1));
    await type('card-payment-cvv-input', '123');
    await press('flight-consent');
    await press('flight-pay-button');
    await until('flight-success-pnr');

    // Neither the checkout nor the list lies below.
    await back();
    await until('search-tab-flight');
  },
};
