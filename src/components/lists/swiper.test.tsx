import { fireEvent, render, screen } from '@testing-library/react-native';

import { Text } from '@/components/text';

import { Swiper } from './swiper';

const at = (x: number, width: number) => ({
  nativeEvent: { contentOffset: { x, y: 0 }, layoutMeasurement: { width, height: width && 100 } },
});

test('an endless one keeps few pages, also when the page that it stands on is covered', () => {
  const drawPage = jest.fn((page: number) => <Text>{`Sayfa ${page}`}</Text>);
  render(<Swiper testID="slides" pageCount={3} width={390} isEndless reach={1} drawPage={drawPage} />);
  const drawn = () => screen.getAllByText(/Sayfa/).length;
  expect(drawn()).toBe(3);
  fireEvent.scroll(screen.getByTestId('slides'), at(0, 0));
  expect(drawn()).toBe(3);
});
