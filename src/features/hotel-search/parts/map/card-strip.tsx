import { useDeferredValue, useImperativeHandle, useRef, type Ref } from 'react';
import { StyleSheet, useWindowDimensions, View, type ScrollView } from 'react-native';

import { SidewaysScroll } from '@/components/lists/sideways-scroll';
import { useScrollRest } from '@/components/lists/use-scroll-rest';

import { nearestPage, type PlacedHotel } from '../../logic/map-hotels';

import { MapCard } from './map-card';

export interface CardStripHandle {
  show(page: number): void;
}

interface CardStripProps {
  hotels: readonly PlacedHotel[];
  stayText: string;
  firstPage: number;
  /** Called for swipes only. */
  onTurn: (page: number) => void;
  onPress: (hotel: PlacedHotel) => void;
  ref?: Ref<CardStripHandle>;
}

const SWIPE_ENDS_MS = 500;

/** One hotel card at a time, turned by swipes. */
export function CardStrip({ hotels, stayText, firstPage, onTurn, onPress, ref }: CardStripProps) {
  const { width } = useWindowDimensions();
  const scroller = useRef<ScrollView>(null);
  const page = useRef(firstPage);
  const overtaken = useRef<ReturnType<typeof setTimeout>>(undefined);
  // The pressed hotel's card is drawn first, the others a moment later.
  const isFilled = useDeferredValue(true, false);

  const jump = () => scroller.current?.scrollTo({ x: page.current * width, animated: false });
  const { handlers, isMoving } = useScrollRest(({ x }) => {
    const next = nearestPage(x, width);
    if (overtaken.current || next === page.current || !hotels[next]) return;
    page.current = next;
    onTurn(next);
  });
  useImperativeHandle(ref, () => ({
    show(next) {
      page.current = next;
      if (isMoving()) {
        // A swipe still under way moves the strip but no longer changes the choice.
        clearTimeout(overtaken.current);
        overtaken.current = setTimeout(() => {
          overtaken.current = undefined;
          jump();
        }, SWIPE_ENDS_MS);
      }
      jump();
    },
  }));

  return (
    <SidewaysScroll
      ref={scroller}
      testID="map-cards-scroll"
      pagingEnabled
      onContentSizeChange={jump}
      style={{ width }}
      {...handlers}
    >
      {hotels.map((hotel, index) => (
        <View key={hotel.id} style={[styles.page, { width }]}>
          {(isFilled || index === firstPage) && (
            <MapCard hotel={hotel} stayText={stayText} onPress={onPress} testID={`map-card-${index}`} />
          )}
        </View>
      ))}
    </SidewaysScroll>
  );
}

const styles = StyleSheet.create({ page: { alignItems: 'center', justifyContent: 'flex-end' } });
