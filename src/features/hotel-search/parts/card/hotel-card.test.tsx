import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { openCallBack } from '@/core/navigation/open-call-back';
import { navigationRef } from '@/core/navigation/reference';
import type { HotelListItem } from '@/core/records/hotel-search';
import { store } from '@/core/store';
import { setHotelListData } from '@/core/store/hotel';

import { pressHotelCard } from '../../actions/press-hotel-card';

import { HotelListCard } from './hotel-list-card';
import { PremiumHotelCard } from './premium-hotel-card';

// Nothing has a place on a screen here.
jest.mock('@/components/dialogs/measured-overlay', () => ({
  ...jest.requireActual('@/components/dialogs/measured-overlay'),
  measure: (_: unknown, tell: (frame: object) => void) => tell({ x: 0, y: 0, width: 10, height: 10 }),
}));

const Stack = createNativeStackNavigator();
const Page = () => null;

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

function show(data: HotelListItem, isFocused = true) {
  const Card = data.isPremium ? PremiumHotelCard : HotelListCard;
  const card = (
    <Card
      data={data}
      searchType="hotel"
      isFocused={isFocused}
      onPress={() => pressHotelCard(data)}
      onCallBack={() => openCallBack(data.hotelName)}
      testID="card"
    />
  );
  return (
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="List">{() => card}</Stack.Screen>
          <Stack.Screen name="HotelStack" component={Page} />
          <Stack.Screen name="HotelModal" component={Page} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>
  );
}

const press = (id: string) => fireEvent.press(screen.getByTestId(id));
const route = () => navigationRef.getCurrentRoute();

test('what explains itself or has a use of its own does not open the hotel', () => {
  render(show(hotel));
  const explanations = {
    'card-review-score': 'Değerlendirmeler ZentraVoya tarafından sağlanmaktadır',
    'card-feature-0': 'Yazın açıktır.',
    'card-campaign-note-0': '30 dakika hediye',
    'card-loyalty-points': '50 puan kazanırsınız',
    'hotel-campaign-5': '6 taksit',
  };
  for (const [id, text] of Object.entries(explanations)) {
    press(id);
    expect(screen.getByText(text)).toBeOnTheScreen();
    press(`${id}-content-backdrop`);
  }
  ['card-hotel-image-swiper-next', 'card-favorite-button', 'card-event-0', 'hotel-campaign-6'].forEach(press);
  expect(route()?.name).toBe('List');
});

test.each(['card', 'card-hotel-image-0', 'card-feature-1', 'card-free-child', 'card-location'])(
  '%s opens the hotel',
  (id) => {
    store.dispatch(setHotelListData({ data: [{ ...hotel, id: 1 }, hotel] }));
    render(show(hotel));
    press(id);
    expect(route()).toMatchObject({
      name: 'HotelStack',
      params: { screen: 'HotelDetailScreen', params: { id: 7, hotelName: 'Deniz Otel', fromList: true } },
    });
    expect(store.getState().hotel.index).toBe(1);
  },
);

test('a premium hotel opens its own page, and one without a number none', () => {
  const { rerender } = render(show({ ...hotel, isPremium: true, id: 0 }));
  press('card');
  expect(route()?.name).toBe('List');
  rerender(show({ ...hotel, isPremium: true }));
  press('card-premium-hotel-image-0');
  expect(route()?.params).toEqual({
    screen: 'PremiumHotelDetailScreen',
    params: { id: 7, hotelName: 'Deniz Otel' },
  });
});

test('a hotel without a price offers to ring back', () => {
  render(show({ ...hotel, showPrice: false }));
  expect(screen.queryByText('Avantajlar')).toBeNull();
  press('card-call-me-button');
  expect(route()).toMatchObject({
    name: 'HotelModal',
    params: { screen: 'CallMeModalScreen', params: { context: { hotelName: 'Deniz Otel', hideTopic: true } } },
  });
});

test('a reused card starts with the first photo of its new hotel', () => {
  jest.useFakeTimers();
  const { rerender } = render(show(hotel));
  const galleryList = ['a', 'b', 'c', 'd'].map((dynamicUrl) => ({ dynamicUrl }));
  const photos = () => screen.getAllByTestId(/hotel-image-\d/).map(({ props }) => props.testID.slice(-1));
  rerender(show({ ...hotel, galleryList }));
  expect(photos()).toEqual(['0', '1']);

  fireEvent.scroll(screen.getByTestId('card-hotel-image-swiper'), { nativeEvent: { contentOffset: { x: 3 * 750 } } });
  act(() => jest.runOnlyPendingTimers());
  expect(photos()).toEqual(['2', '3']);

  rerender(show({ ...hotel, id: 8, galleryList }));
  expect(photos()).toEqual(['0', '1']);
  jest.useRealTimers();
});
