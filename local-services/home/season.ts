/** Months in which something is offered, the first and the last; they may run over the turn of the year. */
export type Months = [first: number, last: number];

const isInSeason = (month: number, [first, last]: Months) =>
  first <= last ? month >= first && month <= last : month >= first || month <= last;

/** Entries offered at this time of the year, so that the sample data never advertise snow in July. */
export function inSeason<Entry extends object>(entries: (Entry & { months?: Months })[], day: string): Entry[] {
  return entries
    .filter(({ months = [1, 12] }) => isInSeason(Number(day.slice(5, 7)), months))
    .map(({ months, ...entry }) => entry as Entry);
}
