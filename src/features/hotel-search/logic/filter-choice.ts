import { settlePrice } from '@/components/results/price-range';
import { isSameId } from '@/core/helpers/ids';
import type { HotelFilterNode, HotelListData, SelectedRange } from '@/core/records/hotel-search';

import { computeLastAppliedFilter, fullRanges, hasFilterChanged } from './filter-analytics';

type Node = HotelFilterNode;
type Marks = Readonly<Record<string, boolean>>;

/** The choices on the filter screen, which only "Sonuçları Göster" applies. */
export interface FilterChoice {
  /** Checked boxes by node id. */
  marks: Marks;
  /** Filters of the next search. */
  applied: readonly Node[];
  /** Filters in use when the screen opened, without those removed since. */
  chips: readonly Node[];
  price: SelectedRange;
  score: SelectedRange;
}

export const noChoice: FilterChoice = { marks: {}, applied: [], chips: [], ...fullRanges };

const mark = (nodes: readonly Node[], isMarked: boolean): Marks =>
  Object.fromEntries(nodes.map(({ id }) => [id, isMarked]));

const without = (nodes: readonly Node[], removed: readonly Node[]) =>
  nodes.filter(({ id }) => !removed.some((node) => isSameId(node.id, id)));

/** The node and the two levels below it, each child before its own children. */
function branchOf(node: Node, levels = 2): Node[] {
  return [node, ...(levels ? (node.children ?? []) : []).flatMap((child) => branchOf(child, levels - 1))];
}

export function choiceOf(list: HotelListData | null): FilterChoice {
  const filters = list?.selectedFilters ?? [];
  const read = (range: SelectedRange | null | undefined, full: SelectedRange) => ({
    min: range?.min || full.min,
    max: range?.max || full.max,
  });
  return {
    marks: mark(filters, true),
    applied: filters,
    chips: filters,
    price: read(list?.selectedPrice, fullRanges.price),
    score: read(list?.selectedScore, fullRanges.score),
  };
}

/** The server's selection replaces the marks, unless it is empty. */
export const withServerMarks = (choice: FilterChoice, selected: readonly Node[] | null | undefined): FilterChoice =>
  selected?.length ? { ...choice, marks: mark(selected, true) } : choice;

function clearBranch(choice: FilterChoice, node: Node): FilterChoice {
  const branch = branchOf(node);
  return {
    ...choice,
    marks: { ...choice.marks, ...mark(branch, false) },
    applied: without(choice.applied, branch),
  };
}

/** Sets or clears the node with the whole branch below it. */
export function toggleFilter(choice: FilterChoice, node: Node): FilterChoice {
  if (choice.marks[node.id]) return clearBranch(choice, node);
  const branch = branchOf(node);
  return {
    ...choice,
    marks: { ...choice.marks, ...mark(branch, true) },
    applied: [...choice.applied, ...without(branch, choice.applied)],
  };
}

export function removeChip(choice: FilterChoice, chip: Node): FilterChoice {
  return { ...clearBranch(choice, chip), chips: without(choice.chips, [chip]) };
}

export function groupNameOf(groups: readonly Node[], id: Node['id']) {
  const holds = (node: Node, levels: number): boolean =>
    isSameId(node.id, id) || (levels > 0 && (node.children ?? []).some((child) => holds(child, levels - 1)));
  const group = groups.find((node) => holds(node, 2));
  return group && !isSameId(group.id, id) ? group.name : undefined;
}

/** List data that starts a search with these choices. The old rows stay until the answer comes. */
export function applyChoice(list: HotelListData | null, choice: FilterChoice, groups: readonly Node[]) {
  const narrowed = (range: SelectedRange, full: SelectedRange) =>
    range.min === full.min && range.max === full.max ? null : range;
  const price = settlePrice(choice.price);
  const selectedFilters = [...choice.applied];
  const selectedPrice = narrowed(price, fullRanges.price);
  const selectedScore = narrowed(choice.score, fullRanges.score);

  const ranges = {
    prevPrice: list?.selectedPrice,
    newPrice: selectedPrice,
    prevScore: list?.selectedScore,
    newScore: selectedScore,
  };
  const hasChanged = hasFilterChanged({
    prevFilters: list?.selectedFilters,
    newFilters: selectedFilters,
    ...ranges,
  });
  const lastApplied = hasChanged
    ? {
        // Without a name for several changes, but with the mark that there were some: the search reports them.
        lastAppliedFilterType: '',
        ...computeLastAppliedFilter({
          prevSelected: list?.selectedFilters,
          newSelected: selectedFilters,
          getActionForFilterId: (id, fallback) => groupNameOf(groups, id) ?? fallback,
          ...ranges,
        }),
      }
    : {};

  const next: HotelListData = {
    selectedFilters,
    selectedScore,
    selectedPrice,
    selectedSorting: list?.selectedSorting ?? null,
    currentPage: 1,
    searchType: list?.searchType ?? 'hotel',
    totalRows: 0,
    searchTrigger: true,
    data: list?.data ?? [],
    bankCampaigns: list?.bankCampaigns ?? [],
    imageBanners: list?.imageBanners ?? [],
    ...lastApplied,
  };
  return { next, price, hasChanged };
}
