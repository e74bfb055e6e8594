/*
 * Supplies gallery examples, keyed by their titles, that mount the swiper and the photo viewer
 * with fixed data. All the swipers share one page renderer, so they differ in their settings
 * alone. Two examples keep state: what the swiper reports through its callback is stored and drawn
 * beside it, as a list of pages or as a moving bar.
 */
import { useState } from 'react';
import { useWindowDimensions, View } from 'react-native';

import { Swiper } from '@/components/lists/swiper';
import { PhotoViewer } from '@/components/photos/photo-viewer';
import { Text } from '@/components/text';

import type { Examples } from './example';

/**
 * Taken by remainder, so a sixth page (index 5) would get the first colour again.
 */
const tints = ['#cfe3ff', '#ffe2c7', '#d5f2dc', '#f7d4e4', '#e4dcfb'];

/**
 * Pages count from 0 in `testID` and from 1 in the text: `page-0` shows 1.
 */
const drawPage = (page: number) => (
  <View
    testID={`page-${page}`}
    style={{ flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: tints[page % tints.length] }}
  >
    <Text fontSize={24}>{page + 1}</Text>
  </View>
);

function Slider() {
  const { width } = useWindowDimensions();
  // Keeps each reported page in order, repeats included: reports of 1 and then 2 read "2, 3".
  const [pages, setPages] = useState<number[]>([]);
  return (
    <View>
      <Swiper
        pageCount={4}
        width={width}
        drawPage={drawPage}
        isEndless
        turnsEvery={5000}
        hasDots
        arrows={{ inset: 16, style: { width: 32, height: 32, backgroundColor: 'rgba(236, 239, 242, 0.9)' } }}
        onPageChange={(page) => setPages([...pages, page + 1])}
        style={{ height: 180 }}
        testID="slider"
      />
      <Text testID="slider-pages">{pages.join(', ')}</Text>
    </View>
  );
}

function Banners() {
  const { width } = useWindowDimensions();
  // Measured in pages and may be a fraction. At a width of 390 the bar is 130 wide, and position
  // 1.5 puts it at 195. The divisor 3 has to match `pageCount`, so that the last position, 2, ends
  // the bar at the right edge.
  const [position, setPosition] = useState(0);
  return (
    <View>
      <View style={{ width: width / 3, height: 3, marginLeft: (position * width) / 3, backgroundColor: '#2a5ab3' }} />
      <Swiper
        pageCount={3}
        width={width}
        drawPage={drawPage}
        hasDots
        onMove={setPosition}
        style={{ height: 120 }}
        testID="banners"
      />
    </View>
  );
}

const small = { inset: 16, style: { width: 24, height: 24, backgroundColor: 'rgba(63, 83, 108, 0.8)' }, color: '#fff' };

/**
 * The badge doubles as the file name: `havuz` gives `/images/Otel/960x475/havuz.jpg`.
 */
const photos = ['havuz', 'deniz', 'oda'].map((badge) => ({ uri: `/images/Otel/960x475/${badge}.jpg`, badge }));

export const examples: Examples = {
  'Endless, turns by itself': Slider,
  'With an end, and a mark that follows': Banners,
  'Small, two pages; one page': () => (
    <View style={{ flexDirection: 'row', gap: 12 }}>
      {[2, 1].map((pageCount) => (
        <Swiper
          key={pageCount}
          pageCount={pageCount}
          width={157}
          drawPage={drawPage}
          isEndless
          arrows={small}
          style={{ height: 113, borderRadius: 6, overflow: 'hidden' }}
          testID={`small-${pageCount}`}
        />
      ))}
    </View>
  ),
  'Over the whole screen': () => (
    <View style={{ height: 600, backgroundColor: '#000' }}>
      <PhotoViewer testID="viewer" photos={photos} onClose={() => {}} />
    </View>
  ),
};
