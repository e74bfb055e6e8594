import type { WelcomeResult } from '@/core/records/member-calls';
import { today } from '../hotels/stay';
import { Refusal, type Route } from '../route';
import { bookingsOf, open, own, state, text } from './state';
import { movementsOf, productOf, toComment, toDetail, toListed } from './trips';
import { favouritesOf, toEntry } from './user';

/** The first two entries; undefined rather than an empty list. */
const lastTwo = <Entry>(list: Entry[]) => (list.length ? list.slice(0, 2) : undefined);

/** Trips, reviews, points and favourites. */
export const activity: Route[] = [
  own('/welcome', (member): WelcomeResult => {
    const trips = bookingsOf(member);
    const reviewed = trips.filter(({ review }) => review);
    const { hotels, tours } = favouritesOf(member);
    return {
      commentCount: reviewed.length,
      favoriteCount: hotels.length + tours.length,
      reservationCount: trips.length,
      sinceYear: Number(today().slice(0, 4)) - member.joined,
      commentList: lastTwo(
        reviewed.map((booking) => ({ ...toEntry(productOf(booking)), point: booking.review!.point })),
      ),
      favoriteList: lastTwo([...hotels, ...tours].map(toEntry)),
    };
  }),
  own('/loyalty-points', (member, { startDate, endDate }) =>
    movementsOf(member)
      .filter(({ date }) => text(date) >= text(startDate) && (!endDate || text(date) <= text(endDate)))
      .map(({ date, ...move }) => ({ ...move, date: date?.split('-').reverse().join('.') })),
  ),
  own('/favorites', (member) => {
    const { hotels, tours } = favouritesOf(member);
    return [
      ...hotels.map(({ name, ...hotel }) => ({ productType: 'hotel', data: { ...hotel, hotelName: name } })),
      // A tour has an id for each of its dates; its own is the `headerId`.
      ...tours.map(({ id: headerId, name, ...tour }) => ({
        productType: 'tour',
        data: { ...tour, id: headerId * 100 + 1, headerId, title: name },
      })),
    ];
  }),
  own('/favorites-edit', ({ favourites }, { methodType, productId, productType }) => {
    const type = text(productType).toLowerCase() === 'tour' ? 'tour' : 'hotel';
    const others = favourites[type].filter((id) => id !== text(productId));
    const isHeld = others.length < favourites[type].length;
    if (methodType === 'Add' && isHeld) throw new Refusal('Bu ürünü tekrar favorilerinize ekleyemezsiniz.');
    favourites[type] = methodType === 'Remove' ? others : [text(productId), ...others];
  }),
  own('/comments', (member) =>
    bookingsOf(member)
      .filter(({ product }) => 'hotel' in product)
      .map(toComment),
  ),
  own('/comments-add', (member, body) => {
    const booking = bookingsOf(member).find(({ number }) => number === text(body.bkNumber));
    if (!booking) throw new Refusal('Rezervasyon bulunamadı.');
    const scores = ['cleaning', 'food', 'room', 'price', 'location', 'service'].map((name) => Number(body[name]));
    const point = Math.round((scores.reduce((sum, score) => sum + score, 0) / scores.length) * 20) / 10;
    booking.review = { comment: text(body.comment), status: 0, point };
  }),
  own('/list-bookings', (member) => bookingsOf(member).map(toListed)),
  open('/get-booking', ({ bookingId }) => {
    const booking = state.bookings.find((each) => each.bookingId === bookingId);
    if (!booking) throw new Refusal('Rezervasyon bulunamadı.');
    return toDetail(booking);
  }),
  open('/find-member-booking', ({ bkgNumber, email }) => {
    const booking = state.bookings.find(
      (each) => each.number === text(bkgNumber) && each.email === text(email).toLowerCase(),
    );
    if (!booking) throw new Refusal('Bu bilgilerle eşleşen bir rezervasyon bulunamadı.');
    return toListed(booking);
  }),
  own('/add-reservation-member', (member, { bkgNumber }) => {
    const booking = state.bookings.find(({ number, email }) => number === text(bkgNumber) && email === member.email);
    if (!booking) throw new Refusal('Rezervasyon numarası ile üyelik bilgileriniz uyuşmamaktadır');
    booking.memberId = member.id;
  }),
  own('/reservation-cancel', () => {
    throw new Refusal('Rezervasyonunuzu iptal etmek için lütfen çağrı merkezimizi arayınız.');
  }),
];
