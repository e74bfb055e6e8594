/*
 * Derives the choices of the tour filter from the tours themselves and tests tours against the
 * chosen ids. Each group lists the ids that a tour has in it; groupsFor collects them as choices,
 * and fitsFilters compares them with the chosen ones. An id alone tells its group: months have six
 * digits, and the hundreds of the others equal the group's index in the array, not its own id. A
 * group therefore can't move without new ids. Features are kept apart, with ids of their own.
 */
import type { TourFilterGroup, TourFilterItem } from '@/core/records/tour';
import { departuresOf } from './departures';
import { tours, transportNames, type Tour } from './tour';

/** Icons on a card, by the name of the feature. */
export const features: Record<string, { id: number; icon: string; color: string }> = {
  'Kampanyalı Tur': { id: 1, icon: 'stars', color: '#8437BC' },
  'Vizesiz Tur': { id: 2, icon: 'world', color: '#0A7B55' },
  'Kesin Kalkışlı': { id: 3, icon: 'bus', color: '#115BB9' },
  'ZentraVoya Öneriyor': { id: 4, icon: 'zv-short-logo', color: '#C2570C' },
  Promosyon: { id: 5, icon: 'stars', color: '#B0146A' },
};

type Choice = [id: number, name: string];

/**
 * Upper limits in rising order, because the first that fits is taken: 3 nights exceed 0 and 2 but
 * not 4, which gives 303. Infinity at the end makes sure that one is found.
 */
const lengths: [...Choice, most: number][] = [
  [301, 'Günübirlik', 0],
  [302, '1 - 2 Gece', 2],
  [303, '3 - 4 Gece', 4],
  [304, '5 Gece ve Üzeri', Infinity],
];

const transports: Record<Tour['transport'], Choice> = {
  bus: [201, transportNames.bus],
  flight: [202, transportNames.flight],
  none: [203, 'Ulaşımsız'],
};

const numbered = (first: number, names: string[]) => {
  // Ids follow the first appearance of a name, so reordering the tours can change them. There is
  // room for 99 names: a hundredth would get 200 and count as the next group.
  const all = [...new Set(names)];
  return (name: string): Choice => [first + all.indexOf(name), name];
};
const startPoint = numbered(
  101,
  tours.map(({ from }) => from),
);
const city = numbered(
  401,
  tours.flatMap(({ legs }) => legs.map((leg) => leg.city)),
);

/** Groups in the order of the filter, each with its choices for a tour. */
const groups: { id: number; name: string; choicesOf: (tour: Tour) => Choice[] }[] = [
  {
    id: 1,
    name: 'Dönem',
    // "2030-07" becomes 203007, which sorts by time and is large enough for groupOf to tell it
    // from other ids.
    choicesOf: (tour) => departuresOf(tour).map(({ month, season }) => [Number(month.replace('-', '')), season]),
  },
  { id: 2, name: 'Kalkış Noktası', choicesOf: ({ from }) => [startPoint(from)] },
  { id: 3, name: 'Ulaşım', choicesOf: ({ transport }) => [transports[transport]] },
  {
    id: 4,
    name: 'Tur Süresi',
    choicesOf: ({ nights }) => {
      const [id, name] = lengths.find(([, , most]) => nights <= most)!;
      return [[id, name]];
    },
  },
  { id: 5, name: 'Şehir', choicesOf: ({ legs }) => legs.map((leg) => city(leg.city)) },
];

export const groupsFor = (found: Tour[]): TourFilterGroup[] =>
  groups.map(({ id, name, choicesOf }) => {
    // The map keeps one entry for each id, however many tours share it.
    const names = new Map(found.flatMap(choicesOf));
    const children = [...names]
      .sort(([a], [b]) => a - b)
      .map(([childId, childName]): TourFilterItem => ({ id: childId, name: childName, mainCategoryName: name }));
    return { id, name, children };
  });

export const featuresOf = (found: Tour[]): TourFilterItem[] =>
  Object.entries(features)
    .filter(([name]) => found.some(({ flags }) => flags.includes(name)))
    .map(([name, { id }]) => ({ id, name }));

/** Whether a tour fits one of the choices in every group that has any, and has all chosen features. */
export function fitsFilters(tour: Tour, chosen: number[], chosenFeatures: number[]) {
  // With 201, 202 and 303 chosen, a tour must go by bus or flight and last 3 or 4 nights. A group
  // without a chosen id lets every tour pass.
  const isFit = groups.every(({ choicesOf }, index) => {
    const ofGroup = chosen.filter((id) => groupOf(id) === index);
    return !ofGroup.length || choicesOf(tour).some(([id]) => ofGroup.includes(id));
  });
  return isFit && chosenFeatures.every((id) => tour.flags.some((name) => features[name]?.id === id));
}

/** Index of the group that an id belongs to. Those of months have six digits. */
const groupOf = (id: number) => (id > 999 ? 0 : Math.floor(id / 100));
