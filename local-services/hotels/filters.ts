import type { HotelFilterNode } from '@/core/records/hotel-search';
import { boards, coachCities, features } from './data/vocabulary';
import type { Hotel } from './hotel';
import { placeOf } from './facts';

interface Group {
  id: string;
  name: string;
  /** Options of a hotel in the group: "a / b / c" is an option, its sub-option and one below that. */
  pathsOf(hotel: Hotel): string[];
}

const groups: Group[] = [
  { id: 'bolge', name: 'Bölge', pathsOf: (hotel) => [hotel.place] },
  { id: 'pansiyon', name: 'Pansiyon Tipi', pathsOf: ({ board }) => [below(boards[board], board)] },
  {
    id: 'olanak',
    name: 'Otel Olanakları',
    pathsOf: ({ has = [] }) => has.map((name) => below(features[name].under, name)),
  },
  { id: 'sinif', name: 'Otel Sınıfı', pathsOf: (hotel) => [hotel.class] },
  { id: 'otobus', name: 'Otobüsle Ulaşım: Kalkış Şehri', pathsOf: coachesOf },
  { id: 'odeme', name: 'Ödeme Seçenekleri', pathsOf: ({ pays = [] }) => pays },
];

function below(parent: string, name: string) {
  return parent ? `${parent} / ${name}` : name;
}

/** Sample data: every hotel has coaches from two cities in three. */
function coachesOf(hotel: Hotel): string[] {
  if (hotel.kind === 'cyprus') return [];
  const [city] = placeOf(hotel);
  return coachCities.filter((from, i) => from !== city && (i + hotel.id) % 3 !== 0);
}

/** Nodes on the way to a path's end. An id begins with its group's. */
function nodesAlong(group: Group, path: string) {
  const names = path.split(' / ');
  return names.map((name, i) => ({ id: [group.id, ...names.slice(0, i + 1)].join('/'), name }));
}

const idsByHotel = new WeakMap<Hotel, Set<string>>();

/** Ids of all nodes that hold the hotel. */
function idsOf(hotel: Hotel): Set<string> {
  const known = idsByHotel.get(hotel);
  if (known) return known;
  const nodes = groups.flatMap((group) => group.pathsOf(hotel).flatMap((path) => nodesAlong(group, path)));
  const ids = new Set(nodes.map(({ id }) => id));
  idsByHotel.set(hotel, ids);
  return ids;
}

type Node = HotelFilterNode & { children: Node[] };

function childrenOf(group: Group, hotels: Hotel[]): Node[] {
  const top: Node[] = [];
  const found = new Map<string, Node>();
  for (const path of new Set(hotels.flatMap(group.pathsOf))) {
    let siblings = top;
    for (const { id, name } of nodesAlong(group, path)) {
      let node = found.get(id);
      if (!node) {
        node = { id, name, count: hotels.filter((hotel) => idsOf(hotel).has(id)).length, children: [] };
        found.set(id, node);
        siblings.push(node);
      }
      siblings = node.children;
    }
  }
  return top;
}

/** By character code, as the reservation system does it: "İstanbul" comes after "Tokat". */
function sorted(nodes: Node[]): Node[] {
  return nodes.map((node) => ({ ...node, children: sorted(node.children) })).sort((a, b) => (a.name < b.name ? -1 : 1));
}

/** The filters that fit these hotels. */
export function filterTree(hotels: Hotel[]): HotelFilterNode[] {
  return groups.flatMap((group) => {
    let options = childrenOf(group, hotels);
    // A single option wouldn't narrow the list; those below it do.
    while (options.length === 1 && options[0]!.children.length) options = options[0]!.children;
    return options.length ? { id: group.id, name: group.name, children: sorted(options) } : [];
  });
}

const groupOf = ({ id }: HotelFilterNode) => String(id).split('/')[0]!;

export function knownFilters(nodes: HotelFilterNode[] = []): HotelFilterNode[] {
  return nodes.filter((node) => groups.some(({ id }) => id === groupOf(node)));
}

/** Whether a hotel fits one of the choices of each group. */
export function fitsFilters(hotel: Hotel, chosen: HotelFilterNode[]): boolean {
  if (!chosen.length) return true;
  const ids = idsOf(hotel);
  const fitting = new Set(chosen.filter(({ id }) => ids.has(String(id))).map(groupOf));
  return chosen.every((node) => fitting.has(groupOf(node)));
}
