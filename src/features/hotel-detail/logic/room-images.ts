/** A room's own photos, else its main one. */
export function normalizeImages(photoUrl?: string, roomPhotos?: readonly string[]): string[] {
  const photos = roomPhotos?.length ? roomPhotos : [photoUrl];
  return photos.filter((photo): photo is string => typeof photo === 'string' && photo !== '');
}
