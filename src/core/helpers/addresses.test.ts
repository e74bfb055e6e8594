import { AGREEMENTS, getAgreementByPath } from '@/core/helpers/legal-pages';
import {
  defaultRoomCardImageUrl,
  getPremiumURI,
  getTourPhotoURI,
  getURI,
  getURIHotelCard,
} from '@/core/helpers/photos';
import { settings } from '@/core/settings';

it.each([
  ['https://www.example.com/gizlilik-sozlesmesi?a=1', AGREEMENTS.PRIVACY_POLICY],
  ['HTTPS://www.example.com/gizlilik-sozlesmesi', AGREEMENTS.PRIVACY_POLICY],
  ['zentravoya://zv-club-acik-riza', AGREEMENTS.ZV_CLUB_CONSENT],
  ['/ticari-elektronik-ileti?x', AGREEMENTS.COMMERCIAL_ETK],
  ['Gizlilik-sozlesmesi', undefined],
  [`https://www.${settings.SITE_DOMAIN}/gizlilik-sozlesmesi/?a=1`, AGREEMENTS.PRIVACY_POLICY],
  ['gizlilik-sozlesmesi/#kvkk', AGREEMENTS.PRIVACY_POLICY],
  ['https://www.example.com/gizlilik-sozlesmesi/', undefined],
  ['//gizlilik-sozlesmesi', undefined],
  ['kisisel-verilerin-korunmasi', undefined],
  ['', undefined],
])('finds the agreement of "%s"', (link, agreement) => {
  expect(getAgreementByPath(link)).toBe(agreement);
});

it('moves photos to their own server, and has one for each place that lacks any', () => {
  const { HOTEL_IMAGE_HOST: host, TOUR_IMAGE_HOST: tourHost, DEFAULT_HOTEL_PHOTO } = settings;
  expect(getURI('https://elsewhere.example/a/b.jpg')).toBe(`${host}/Otel/960x475/b.jpg`);
  expect(getURI('')).toBe(`${host}/Otel/960x475/${DEFAULT_HOTEL_PHOTO}`);
  expect(getURIHotelCard('a/b.jpg')).toBe(`${host}/Otel/960x475/b.jpg`);
  expect(getURIHotelCard(defaultRoomCardImageUrl)).toBe(defaultRoomCardImageUrl);
  expect(getURIHotelCard(null)).toBe(defaultRoomCardImageUrl);
  expect(getTourPhotoURI('a/b.jpg', 'Güney Turu', 7)).toBe(`${tourHost}/tur/960x475/guney-turu_7_b.jpg`);
  expect(getTourPhotoURI(undefined, 'Güney Turu', 7)).toBe(`${tourHost}/tur/960x475/guney-turu_7_`);
  expect(getPremiumURI('https://a.example/{Resolution}/logo.png')).toBe('https://a.example/Original/logo.png');
});
