/** The room's gallery, or its main photo if that is empty. */
export function normalizeImages(photoUrl?: string, roomPhotos?: readonly string[]): string[] {
  const photos = roomPhotos?.length ? roomPhotos : [photoUrl];
  return photos.filter((photo): photo is string => !!photo);
}
