import type { BankCampaign, HotelListItem, ListImageBanner } from '@/core/records/hotel-search';

export interface ImageBannerRow {
  type: 'listImageBanner';
  routeId?: string | number;
  detail: ListImageBanner['detail'];
}

export type CampaignRow = BankCampaign & { type: 'mixBanner' };

export type ResultRow = HotelListItem | CampaignRow | ImageBannerRow;

const typeOf = (row: ResultRow) => ('type' in row ? row.type : undefined);

export const isCampaignRow = (row: ResultRow): row is CampaignRow => typeOf(row) === 'mixBanner';
export const isImageBannerRow = (row: ResultRow): row is ImageBannerRow => typeOf(row) === 'listImageBanner';
export const isHotelRow = (row: ResultRow): row is HotelListItem => !isCampaignRow(row) && !isImageBannerRow(row);

/** Rows of one type are recycled for one another. */
export const rowLook = (row: ResultRow) => typeOf(row) ?? ((row as HotelListItem).isPremium ? 'premium' : 'hotel');

export function rowKey(row: ResultRow, position: number): string {
  if (isCampaignRow(row)) return `banner-${row.id ?? position}`;
  if (isImageBannerRow(row)) return `img-banner-${row.routeId ?? position}`;
  return `hotel-${row.id ?? position}`;
}

interface Insertable {
  order: number;
  row: CampaignRow | ImageBannerRow;
}

/** 0, the top of the list, for a missing or unreadable order. */
export const toSafeOrder = (order: unknown) => Number(order ?? 0) || 0;

export function buildInsertableListItems(
  campaigns: readonly BankCampaign[],
  imageBanners: readonly ListImageBanner[],
): Insertable[] {
  return [
    ...campaigns.map((campaign) => ({ order: toSafeOrder(campaign.order), row: campaign as CampaignRow })),
    ...imageBanners.map(({ order, routeId, detail = {} }) => ({
      order: toSafeOrder(order),
      row: { type: 'listImageBanner' as const, routeId, detail },
    })),
  ];
}

export const clampInsertIndex = (index: number, length: number) => Math.trunc(Math.min(Math.max(index, 0), length));

/** Inserts the banners at their indexes. Those with the same index follow one another, campaigns first. */
export function mergeListWithOrderedItems(
  hotels: readonly HotelListItem[] = [],
  campaigns: readonly BankCampaign[] = [],
  imageBanners: readonly ListImageBanner[] = [],
): ResultRow[] {
  const rows: ResultRow[] = [...hotels];
  let last: { order: number; index: number } | undefined;
  for (const { order, row } of buildInsertableListItems(campaigns, imageBanners).sort((a, b) => a.order - b.order)) {
    const index = clampInsertIndex(order === last?.order ? last.index + 1 : order, rows.length);
    rows.splice(index, 0, row);
    last = { order, index };
  }
  return rows;
}
