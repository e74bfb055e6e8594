import { ReservationCustomerState } from '@/core/store/reservation-customer';

import { honeymoonChange } from './honeymoon';

const guest = (id: string) =>
  Object.assign(new ReservationCustomerState(1, 'adult', 0, [], ''), { gender: { id, name: '' } });
const late = { id: 1, name: 'Geç Çıkış', canBeAdded: true };
const honeymoon = (canBeAdded: boolean) => ({ id: 2, name: 'Balayı', rule: 'honeymoon', canBeAdded });
const [open, closed] = [honeymoon(true), honeymoon(false)];

test.each([
  ['is closed until the second guest is known', [late, open], [], 'F', ['', ''], { actions: [late, closed] }],
  ['stays closed without telling so again', [late, closed], [], 'F', ['', 'F'], undefined],
  ['opens for a couple', [late, closed], [], 'F', ['', 'M'], { actions: [late, open] }],
  ['stays open for it', [late, open], [open], 'F', ['', 'M'], undefined],
  [
    'is taken off the booking when the two are none',
    [late, open],
    [open, late],
    'M',
    ['', 'M'],
    { actions: [late, closed], removal: { actionId: 2, selectedActions: [late] } },
  ],
  ['is left alone for one guest', [late, open], [open], 'F', [''], undefined],
  ['is left alone for three', [late, open], [open], 'F', ['', 'F', 'F'], undefined],
  ['may not be offered', [late], [], 'F', ['', 'F'], undefined],
  ['nor anything else', null, [], 'F', ['', 'F'], undefined],
])('the honeymoon offer %s', (_, actions, selectedActions, firstGenderId, genders, change) => {
  expect(honeymoonChange({ actions, selectedActions }, genders.map(guest), firstGenderId)).toEqual(change);
});
