const lira = ['TRY', 'TRL'];

/** Whether an amount needs its price in lira beside it. Without a code it is in lira. */
export const isForeign = (currency?: string) => !!currency && !lira.includes(currency.toUpperCase());
