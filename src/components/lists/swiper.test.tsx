import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { ScrollView } from 'react-native';

import { Text } from '@/components/text';

import { Swiper } from './swiper';
import type { SwiperHandle } from './use-swiper';

const at = (x: number, width: number) => ({
  nativeEvent: { contentOffset: { x, y: 0 }, layoutMeasurement: { width, height: width && 100 } },
});

test('an endless one keeps few pages, also when the page that it stands on is covered', () => {
  const drawPage = jest.fn((page: number) => <Text>{`Sayfa ${page}`}</Text>);
  render(<Swiper testID="slides" pageCount={3} width={390} isEndless reach={1} drawPage={drawPage} />);
  const drawn = () => screen.getAllByText(/Sayfa/, { includeHiddenElements: true }).length;
  expect(drawn()).toBe(3);
  fireEvent.scroll(screen.getByTestId('slides'), at(0, 0));
  expect(drawn()).toBe(3);
});

test('whoever changes their mind while it still scrolls gets what was asked for last', () => {
  const scrollTo = jest.spyOn(ScrollView.prototype, 'scrollTo');
  const swiper = createRef<SwiperHandle>();
  render(<Swiper ref={swiper} testID="slides" pageCount={3} width={390} drawPage={() => null} />);
  act(() => swiper.current?.show(2, true));
  act(() => swiper.current?.show(0, true));
  expect(scrollTo.mock.calls).toEqual([[{ x: 780, animated: true }], [{ x: 0, animated: true }]]);
});
