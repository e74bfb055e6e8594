/*
 * Checks how the server's member and favourites become the app's records, and what a redirect
 * target tells of the hotel or tour behind it.
 */
import { readAnswer } from '@/core/helpers/read-answer';
import type { MemberLoginResponse } from '@/core/records/member-calls';

import { getLoginUserState, readFavourites } from './member-record';
import { findHotel, findPendingFavourite } from './redirect-target';

test('the member as the app keeps it', () => {
  // The points come as the text '12.5' and have to end as a number. Fields left out here have to
  // get their defaults.
  const user = { id: 7, firstName: 'Ada', lastName: 'Deniz', points: '12.5' };
  expect(getLoginUserState(user, 'credential')).toEqual({
    ...{ memberId: 7, memberLoginId: 'credential', name: 'Ada', surname: 'Deniz', nameSurname: 'Ada Deniz' },
    ...{ email: '', phoneNumber: '', gender: '', isLoyaltyMember: false, loyaltyMemberId: 0 },
    ...{ loyaltyPoint: 12.5, loyaltyDraftPoint: 0 },
  });
});

test('favourites, hotels first, also as bare ids; a list that comes as a record counts as none', () => {
  const hotel = { id: 3, photoUrl: 'p', productName: 'Otel' };
  // Five entries give four: `{}` has no id and is dropped. The id '2' stays a text.
  expect(readFavourites({ hotels: [1, '2', hotel, {}], tours: [{ id: 4 }] })).toEqual([
    { id: 1, photoUrl: '', productName: '' },
    { id: '2', photoUrl: '', productName: '' },
    hotel,
    { id: 4, photoUrl: '', productName: '' },
  ]);
  expect(readFavourites()).toEqual([]);
  // Here hotels is a record, which could not be spread into a list. Once readAnswer has been over
  // it, only the tour is left.
  const answer = { favorites: { hotels: { first: 3 }, tours: [{ id: 4 }] } };
  expect(readFavourites(readAnswer<MemberLoginResponse>('/member/login', answer).favorites)).toHaveLength(1);
});

const target = (screen: string, params: object) => ({ screen: 'HotelStack', params: { screen, params } });

// The last column is isPremium, or undefined where no hotel page is to open. The outer stack's
// name plays no part, and a list without favoriteType counts as 'hotel'.
test.each([
  [target('HotelDetailScreen', { id: 3, hotelName: 'Otel' }), { id: 3, productType: 'hotel' }, false],
  [target('PremiumHotelDetailScreen', { id: 3, hotelName: 'Otel' }), { id: 3, productType: 'hotel' }, true],
  [target('TourDetail', { id: 4, tourName: 'Tur' }), { id: 4, productType: 'tour' }, undefined],
  [target('HotelListScreen', { type: 'hotel', favoriteId: 5 }), { id: 5, productType: 'hotel' }, undefined],
  [target('HotelListScreen', { favoriteId: 5, favoriteType: 'tour' }), { id: 5, productType: 'tour' }, undefined],
  ['Favorites', undefined, undefined],
  [{ screen: 'HotelStack' }, undefined, undefined],
  [null, undefined, undefined],
])('%j waits for a favourite', (redirectTo, favourite, isPremium) => {
  expect(findPendingFavourite(redirectTo)).toEqual(favourite);
  // Holds for each hotel row because they all use id 3 and the name 'Otel'.
  const hotel = isPremium === undefined ? undefined : { id: 3, name: 'Otel', isPremium };
  expect(findHotel(redirectTo)?.hotel).toEqual(hotel);
});
