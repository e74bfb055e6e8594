import type { logEvent } from '@/core/analytics/log-event';
import { withPlainLetters } from '@/core/helpers/text';
import type { HotelFilterNode, SelectedRange } from '@/core/records/hotel-search';

type Range = SelectedRange | null | undefined;
type Filters = readonly HotelFilterNode[] | null | undefined;
type Id = string | number;

/** A full range is stored as null: no limit. */
export const fullRanges = { price: { min: 0, max: 200_000 }, score: { min: 6, max: 10 } };

const priceAction = 'Fiyat Aralığı';
const scoreAction = 'Puan Aralığı';

const rangeText = ({ min, max }: SelectedRange) => `${min}-${max}`;
const labelOf = ({ id, name }: HotelFilterNode) => String(name || id);

const joinWords = (text: string) =>
  text
    .trim()
    .toLowerCase()
    .replace(/\s+/g, '_')
    .replace(/[^a-z0-9_]/g, '');

/** "Fiyat Aralığı" is "fiyat_araligi". */
export const toSnakeFromAction = (text = '') => joinWords(withPlainLetters(text));

/** Leaves Turkish letters out, as reports have always named the applied filters: "Her Şey Dahil" is "her_ey_dahil". */
export const simpleKey = (text = '') => joinWords(text);

export function buildAppliedFilters(filters: Filters, price?: Range, score?: Range): Record<string, string> {
  const labels = (filters ?? []).map((filter) => [simpleKey(labelOf(filter)) || filter.id, labelOf(filter)]);
  return {
    ...Object.fromEntries(labels),
    ...(price && { price_range: rangeText(price) }),
    ...(score && { score_range: rangeText(score) }),
  };
}

const isOtherRange = (before: Range, now: Range) => before?.min !== now?.min || before?.max !== now?.max;

function compare(before: Filters, now: Filters) {
  const [old, current] = [before, now].map((filters) => new Set(filters?.map(({ id }) => String(id))));
  return {
    added: [...current!].filter((id) => !old!.has(id)),
    removed: [...old!].filter((id) => !current!.has(id)),
  };
}

interface RangeChanges {
  prevPrice?: Range;
  newPrice?: Range;
  prevScore?: Range;
  newScore?: Range;
}

interface FilterChanges extends RangeChanges {
  prevFilters?: Filters;
  newFilters?: Filters;
}

export function hasFilterChanged({ prevFilters, newFilters, ...ranges }: FilterChanges) {
  const { added, removed } = compare(prevFilters, newFilters);
  return (
    added.length + removed.length > 0 ||
    isOtherRange(ranges.prevPrice, ranges.newPrice) ||
    isOtherRange(ranges.prevScore, ranges.newScore)
  );
}

interface AppliedChanges extends RangeChanges {
  prevSelected?: Filters;
  newSelected?: Filters;
  /** Name of the filter's group, or the fallback. */
  getActionForFilterId: (id: Id, fallback: string) => string;
}

interface LastAppliedFilter {
  lastAppliedFilterType?: string;
  lastAppliedFilterValue?: string;
}

const applied = (action: string, value: string, id: Id = ''): LastAppliedFilter => ({
  lastAppliedFilterType: toSnakeFromAction(action) || String(id),
  lastAppliedFilterValue: value,
});

/** The filter or range that was added. Empty when several changed or something was removed. */
export function computeLastAppliedFilter({
  prevSelected,
  newSelected,
  getActionForFilterId,
  ...ranges
}: AppliedChanges): LastAppliedFilter {
  const { added, removed } = compare(prevSelected, newSelected);
  const hasPriceChanged = isOtherRange(ranges.prevPrice, ranges.newPrice);
  const hasScoreChanged = isOtherRange(ranges.prevScore, ranges.newScore);
  const changes = added.length + Number(hasPriceChanged) + Number(hasScoreChanged);
  if (removed.length > 0 || changes !== 1) return {};

  if (hasPriceChanged) return applied(priceAction, rangeText(ranges.newPrice ?? fullRanges.price));
  if (hasScoreChanged) return applied(scoreAction, rangeText(ranges.newScore ?? fullRanges.score));
  const filter = newSelected?.find(({ id }) => String(id) === added[0]);
  if (!filter) return {};
  const label = labelOf(filter);
  return applied(getActionForFilterId(filter.id, label), label, filter.id);
}

/** Sends one event for each filter and range in use, one after the other, without making the caller wait. */
export function emitGA4FilterEvents(
  send: typeof logEvent,
  filters: Filters,
  groupNameOf: (id: Id) => string | undefined,
  lowPrice: number,
  highPrice: number,
  lowScore: number,
  highScore: number,
) {
  const price = { min: lowPrice, max: highPrice };
  const score = { min: lowScore, max: highScore };
  const events: [action: string, label: string][] = (filters ?? []).map(({ id, name }) => [
    groupNameOf(id) || name,
    name,
  ]);
  if (isOtherRange(fullRanges.price, price)) events.push([priceAction, rangeText(price)]);
  if (isOtherRange(fullRanges.score, score)) events.push([scoreAction, rangeText(score)]);

  const sendAll = async () => {
    for (const [Action, Label] of events) {
      await send('otel_filtreleme', { event: 'otel_filtreleme', Category: 'Filtreleme', Action, Label });
    }
  };
  sendAll().catch(() => {});
}
