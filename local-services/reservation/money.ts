/** Lira for one unit of a currency. */
const rates: Record<string, number> = { TL: 1, EUR: 42.5 };

/** Amount in the currency of a booking, and the same in lira. */
export interface Money {
  amount: number;
  localAmount: number;
}

export const nothing: Money = { amount: 0, localAmount: 0 };

export const toCents = (amount: number) => Math.round(amount * 100) / 100;

const rateOf = (currency: string) => rates[currency] ?? 1;

export const money = (amount: number, currency: string): Money => ({
  amount: toCents(amount),
  localAmount: toCents(amount * rateOf(currency)),
});

export const fromLira = (lira: number, currency: string): Money => ({
  amount: toCents(lira / rateOf(currency)),
  localAmount: toCents(lira),
});

/** Adds up both amounts separately, so that either column of a price list is right. */
export const sum = (all: Money[]): Money =>
  all.reduce(
    (total, each) => ({
      amount: toCents(total.amount + each.amount),
      localAmount: toCents(total.localAmount + each.localAmount),
    }),
    nothing,
  );

export const times = (each: Money, factor: number): Money => ({
  amount: toCents(each.amount * factor),
  localAmount: toCents(each.localAmount * factor),
});

export const less = (from: Money, taken: Money): Money => sum([from, times(taken, -1)]);
