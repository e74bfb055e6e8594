import { getURIHotelCard } from '@/core/helpers/photos';
import type { GalleryEntry, HotelPhoto } from '@/core/records/hotel-page';

const firstText = (...values: unknown[]) =>
  values.find((value) => typeof value === 'string' && value !== '') as string | undefined;

const photoOf = (entry: GalleryEntry): HotelPhoto => (typeof entry === 'string' ? { dynamicURL: entry } : entry);

/** "" for a photo that can't be shown. */
export const addressOf = ({ dynamicURL, url }: HotelPhoto) => firstText(dynamicURL, url)?.trim() ?? '';

const groupOf = ({ title, description, category, tag }: HotelPhoto) => firstText(title, description, category, tag);

/** The words in the photo's corner; a label alone makes no group. */
export const badgeOf = ({ title, description, category, label, tag }: HotelPhoto) =>
  firstText(title, description, category, label, tag);

export const ALL = 'all';

/** What the gallery can be narrowed to. The count is of all that the hotel sent. */
export function galleryGroups(images: GalleryEntry[] = []) {
  const groups = new Set(images.map((image) => groupOf(photoOf(image))).filter((group) => group !== undefined));
  return [
    { label: `Tümü (${images.length})`, value: ALL },
    ...[...groups].sort().map((group) => ({ label: group, value: group })),
  ];
}

/** The photos of a group that have an address, each with its index among all. */
export function photosIn(images: GalleryEntry[] = [], group = ALL) {
  return images
    .map((image, imageIndex) => ({ photo: photoOf(image), imageIndex }))
    .filter(({ photo }) => addressOf(photo) && (group === ALL || groupOf(photo) === group));
}

/** The full-screen viewer's pages, and the one that shows a photo, or the next one if that can't be shown. */
export function viewerPages(images?: GalleryEntry[], imageIndex = 0) {
  const shown = photosIn(images);
  const found = shown.findIndex((page) => page.imageIndex >= imageIndex);
  return {
    firstPage: found < 0 ? Math.max(0, shown.length - 1) : found,
    pages: shown.map(({ photo }) => ({
      uri: getURIHotelCard(addressOf(photo)),
      badge: badgeOf(photo),
      isVideo: photo.isVideo === true || photo.type === 'video',
    })),
  };
}
