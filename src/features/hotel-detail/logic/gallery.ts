import { getURIHotelCard } from '@/core/helpers/photos';
import type { GalleryEntry, HotelPhoto } from '@/core/records/hotel-page';

const firstText = (...texts: (string | undefined)[]) => texts.find((text) => text);

const photoOf = (entry: GalleryEntry): HotelPhoto => (typeof entry === 'string' ? { dynamicURL: entry } : entry);

/** Empty for a photo without a usable address. */
export const addressOf = ({ dynamicURL, url }: HotelPhoto) => firstText(dynamicURL, url)?.trim() ?? '';

const groupOf = ({ title, description, category, tag }: HotelPhoto) => firstText(title, description, category, tag);

/** Text in the photo's corner. A label alone makes no group. */
export const badgeOf = ({ title, description, category, label, tag }: HotelPhoto) =>
  firstText(title, description, category, label, tag);

export const ALL = 'all';

/** Photo groups to filter by. The count includes photos without an address. */
export function galleryGroups(images: GalleryEntry[] = []) {
  const groups = new Set(images.map((image) => groupOf(photoOf(image))).filter((group) => group !== undefined));
  return [
    { label: `Tümü (${images.length})`, value: ALL },
    ...[...groups].sort().map((group) => ({ label: group, value: group })),
  ];
}

/** Photos of a group that have an address, with their index among all photos. */
export function photosIn(images: GalleryEntry[] = [], group = ALL) {
  return images
    .map((image, imageIndex) => ({ photo: photoOf(image), imageIndex }))
    .filter(({ photo }) => addressOf(photo) && (group === ALL || groupOf(photo) === group));
}

/** Pages of the full-screen viewer and the index to begin with: the pressed photo, or the next one with an address. */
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
