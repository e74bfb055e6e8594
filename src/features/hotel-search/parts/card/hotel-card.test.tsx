import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Dimensions } from 'react-native';

import { openCallBack } from '@/core/navigation/open-call-back';
import { navigationRef } from '@/core/navigation/reference';
import type { HotelListItem } from '@/core/records/hotel-search';
import { store } from '@/core/store';
import { setHotelListData } from '@/core/store/hotel';
import { openRoute, press, renderScreen } from '@/testing/render-screen';

import { pressHotelCard } from '../../actions/press-hotel-card';

import { HotelListCard } from './hotel-list-card';
import { PremiumHotelCard } from './premium-hotel-card';

// Views have no size in tests.
jest.mock('@/components/dialogs/measured-overlay', () => ({
  ...jest.requireActual('@/components/dialogs/measured-overlay'),
  measure: (_: unknown, callback: (frame: object) => void) => callback({ x: 0, y: 0, width: 10, height: 10 }),
}));

const hotel: HotelListItem = {
  id: 7,
  hotelName: 'Deniz Otel',
  showPrice: true,
  price: 7000,
  showScore: true,
  score: 9,
  freeChildText: '1 Çocuk Ücretsiz',
  notes: [
    { noteType: '2', active: true, title: 'Aquapark', note: 'Yazın açıktır.' },
    { noteType: '2', active: true, title: 'Kumlu Plaj' },
    { noteType: '7', active: true, title: 'Masaj', note: '30 dakika hediye' },
  ],
  cards: [{ type: 'loyalty', text: '50', detail: '50 puan kazanırsınız' }],
  galleryList: [{ dynamicUrl: 'a.jpg' }, { dynamicUrl: 'b.jpg' }],
  activities: [{ id: 1, artist: 'Selin', image: 's.jpg', date: [] }],
  bankCampaign: [
    { id: 5, tooltipContentPlain: '6 taksit' },
    { id: 6, link: 'https://site.example/kampanyalar/' },
  ],
};

/** Draws a card as the list does. The returned function shows another hotel in it, like a recycled row. */
function show(first: HotelListItem) {
  let change: (hotel: HotelListItem) => void;
  function Row() {
    const [data, setShown] = useState(first);
    change = setShown;
    const Card = data.isPremium ? PremiumHotelCard : HotelListCard;
    return (
      <Card
        data={data}
        searchType="hotel"
        onPress={() => pressHotelCard(data)}
        onCallBack={() => openCallBack(data.hotelName)}
        testID="card"
      />
    );
  }
  renderScreen(Row);
  return (next: HotelListItem) => act(() => change(next));
}

beforeEach(() => void jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('what explains itself or has a use of its own does not open the hotel', async () => {
  show(hotel);
  const explanations = {
    'card-review-score': 'Değerlendirmeler ZentraVoya tarafından sağlanmaktadır',
    'card-feature-0': 'Yazın açıktır.',
    'card-campaign-note-0': '30 dakika hediye',
    'card-loyalty-points': '50 puan kazanırsınız',
    'hotel-campaign-5': '6 taksit',
  };
  for (const [id, text] of Object.entries(explanations)) {
    await press(id);
    expect(screen.getByText(text)).toBeOnTheScreen();
    // It takes no press beside it in its first moments.
    await act(() => jest.advanceTimersByTimeAsync(300));
    await press(`${id}-content-backdrop`);
  }
  for (const id of ['card-hotel-image-swiper-next', 'card-favorite-button', 'card-event-0', 'hotel-campaign-6']) {
    await press(id);
  }
  expect(openRoute().name).toBe('Screen');
});

test.each(['card', 'card-hotel-image-0', 'card-feature-1', 'card-free-child', 'card-location'])(
  '%s opens the hotel',
  async (id) => {
    store.dispatch(setHotelListData({ data: [{ ...hotel, id: 1 }, hotel] }));
    show(hotel);
    await press(id);
    expect(openRoute()).toMatchObject({
      name: 'HotelStack',
      params: { screen: 'HotelDetailScreen', params: { id: 7, hotelName: 'Deniz Otel', fromList: true } },
    });
    expect(store.getState().hotel.index).toBe(1);
  },
);

test('a premium hotel opens its own page, and one without a number none', async () => {
  const change = show({ ...hotel, isPremium: true, id: 0 });
  await press('card');
  expect(openRoute().name).toBe('Screen');
  change({ ...hotel, isPremium: true });
  await press('card-premium-hotel-image-0');
  expect(openRoute().params).toEqual({
    screen: 'PremiumHotelDetailScreen',
    params: { id: 7, hotelName: 'Deniz Otel' },
  });
});

test('a hotel without a price offers to ring back', async () => {
  show({ ...hotel, showPrice: false });
  expect(screen.queryByText('Avantajlar')).toBeNull();
  await press('card-call-me-button');
  expect(openRoute()).toMatchObject({
    name: 'HotelModal',
    params: { screen: 'CallMeModalScreen', params: { context: { hotelName: 'Deniz Otel', hideTopic: true } } },
  });
});

test('a card shows its first photo for a new hotel, and when its list comes back', async () => {
  const galleryList = ['a', 'b', 'c', 'd'].map((dynamicUrl) => ({ dynamicUrl }));
  const change = show({ ...hotel, galleryList });
  const photos = () => screen.getAllByTestId(/hotel-image-\d/).map(({ props }) => props.testID.slice(-1));
  const scrollTo = (photo: number) => {
    const width = Dimensions.get('window').width - 34;
    fireEvent.scroll(screen.getByTestId('card-hotel-image-swiper'), {
      nativeEvent: { contentOffset: { x: photo * width }, layoutMeasurement: { width } },
    });
  };
  const swipe = () => {
    scrollTo(3);
    act(() => jest.runOnlyPendingTimers());
    expect(photos()).toEqual(['2', '3']);
  };
  expect(photos()).toEqual(['0', '1']);

  swipe();
  change({ ...hotel, id: 8, galleryList });
  expect(photos()).toEqual(['0', '1']);

  swipe();
  await press('card');
  act(() => navigationRef.goBack());
  // The jump back ends with a scroll event, which a test has to send.
  scrollTo(0);
  expect(photos()).toEqual(['0', '1']);
});
