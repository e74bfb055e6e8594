/*
 * Checks which bank a card group leads to, and which plans of that bank are offered at what price.
 * Both tests share one list of banks whose ids are made from the family name, such as id-World.
 */
import { readAnswer } from '@/core/helpers/read-answer';

import { findBank, findPlans, getPlanPrice } from './card-plans';

const banks = ['Ziraat', 'World', 'Paraf'].map((CardFamily) => ({ CardFamily, BankId: `id-${CardFamily}` }));

test.each([
  [9, 'World'],
  [25, 'World'],
  [7, 'Paraf'],
  [23, 'Paraf'],
  [999, 'Ziraat'],
  [undefined, 'Ziraat'],
  // Nobody of that family is on the list.
  [3, 'Ziraat'],
])('a card of group %s is charged by %s', (groupId, family) => {
  expect(findBank(banks, groupId)?.CardFamily).toBe(family);
});

test('flights are paid for at once, without the charge for a plan', () => {
  // BankId is in upper case while the bank has id-World, so the plan is only found if case is
  // ignored.
  const plans = [1, 3, 6].map((InstallmentCount) => ({
    ...{ BankInstallmentId: `plan-${InstallmentCount}`, BankId: 'ID-WORLD', InstallmentCount },
    ...{ MaturityPrice: 15.1, MaturityPriceAddedTotalPrice: 1465.3 },
  }));
  const offered = findPlans(plans, banks[1]);
  expect(offered).toEqual([plans[0]]);
  // The single payment loses the charge, 1465.3 - 15.1 = 1450.2, and three instalments keep the
  // full 1465.3.
  expect([getPlanPrice(plans[0]!), getPlanPrice(plans[1]!)]).toEqual([1450.2, 1465.3]);
  expect(findPlans(plans, undefined)).toEqual([]);
  // This plan has no total, which makes its price NaN, so it must not be offered.
  const free = [{ BankInstallmentId: 'x', BankId: 7, InstallmentCount: 1 }];
  expect(findPlans(readAnswer('/Payment/BankInstallmentList', free), { BankId: '7' })).toEqual([]);
});
