import type { HomepageData } from '@/core/records/home';
import { homePage } from './home-page';

type Entry = Record<string, unknown>;
type Change = (list: Entry[]) => Entry[];

/** Changes every list of the home page, and the lists in their entries. */
function changeLists(change: Change): HomepageData {
  const changeIn = (entry: Entry): Entry =>
    Object.fromEntries(
      Object.entries(entry).map(([name, value]) => [
        name,
        Array.isArray(value) ? change(value as Entry[]).map(changeIn) : value,
      ]),
    );
  return changeIn({ ...homePage() });
}

/** Adds to a text, inside its last element when it is HTML. */
const goOn = (text: unknown, more: string) => String(text).replace(/(<\/[^>]+>)*$/, ` ${more}$&`);

const MANY = 20;
const repeat: Change = (list) =>
  Array.from({ length: list.length && MANY }, (_, i) => {
    const entry = list[i % list.length]!;
    const round = Math.floor(i / list.length) + 1;
    if (round === 1) return entry;
    return { ...entry, id: 1000 + i, ...(entry.title !== undefined && { title: goOn(entry.title, String(round)) }) };
  });

const isText = /title|buttonText|badge(Text)?$|hotelName|^city$/i;
const isColour = /color|bg$/i;
// The app knows this list by its name.
const ownList = 'Son Gezdiğiniz Oteller';
const withLongTexts = (entry: Entry): Entry =>
  Object.fromEntries(
    Object.entries(entry).map(([name, value]) => [
      name,
      isText.test(name) && !isColour.test(name) && value !== ownList
        ? goOn(value, 've uzun uzun anlatılan, yine de bitmek bilmeyen devamı')
        : value,
    ]),
  );

/** The home page as it may look another week: `data` for an "answer" behaviour of "/home/index". */
export const homePages = {
  withOneEach: () => changeLists((list) => list.slice(0, 1)),
  withMany: () => changeLists(repeat),
  withLongTexts: () => changeLists((list) => list.map(withLongTexts)),
};
