/** Members of tours, and of their search, that are lists. */
const lists = new Set([
  ...['items', 'top', 'bottom', 'categories', 'flags', 'children', 'images', 'seasonPeriods', 'transportPoints'],
  ...['accommodations', 'facilities', 'seasonPrices', 'seasons', 'childPrices', 'priceList'],
  ...['programs', 'Directions', 'Visits', 'visaTypes', 'VisaInfo', 'additionalServices'],
]);

/** An answer without the members that should be lists and aren't, at any depth: they are as good as missing. */
export function withTrueLists<Answer>(answer: Answer): Answer {
  if (Array.isArray(answer)) return answer.map(withTrueLists) as Answer;
  if (typeof answer !== 'object' || !answer) return answer;
  const members = Object.entries(answer).filter(([name, value]) => Array.isArray(value) || !lists.has(name));
  return Object.fromEntries(members.map(([name, value]) => [name, withTrueLists(value)])) as Answer;
}
