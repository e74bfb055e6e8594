import { makeSlug } from '@/core/helpers/text';
import { settings } from '@/core/settings';

type Path = string | null | undefined;

const hotelPhotos = `${settings.HOTEL_IMAGE_HOST}/Otel/960x475/`;
const tourPhotos = `${settings.TOUR_IMAGE_HOST}/tur/960x475/`;
const defaultPremiumLogo = `${settings.RUVUR_BACKREF}/themes/zvweb/assets/images/premium-default-logo.png`;

export const defaultRoomCardImageUrl = `${settings.RUVUR_BACKREF}/themes/zvcom/assets/img/room-image.jpg`;

const fileOf = (path: Path) => path?.slice(path.lastIndexOf('/') + 1) ?? '';

export function getURI(path: Path): string {
  return hotelPhotos + (fileOf(path) || settings.DEFAULT_HOTEL_PHOTO);
}

export function getURIHotelCard(path: Path): string {
  return !path || path === defaultRoomCardImageUrl ? defaultRoomCardImageUrl : hotelPhotos + fileOf(path);
}

export function getTourPhotoURI(path: Path, tourName: string, tourId: string | number): string {
  return `${tourPhotos}${makeSlug(tourName)}_${tourId}_${fileOf(path)}`;
}

/** Logos and backgrounds of premium pages, in their full size. */
export function getPremiumURI(address: Path): string {
  return address ? address.replace('{Resolution}', 'Original') : defaultPremiumLogo;
}

/** Address of a photo in the size of cards, from one with a placeholder. "" when there is none. */
export const getPhotoURI = (address: Path) => address?.replace('{Resolution}', '960x475') ?? '';

export const getBgURI = getPremiumURI;
export const getBgCard = getPremiumURI;
