import type { ReactNode } from 'react';
import { Platform, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { colors } from '@/components/colors';
import { Touchable } from '@/components/touchable';
import { getResponsiveDimension } from '@/core/helpers/size';
import { FeaturesSvg } from '@/icons/features-svg';

import { PageTurner } from './page-turner';
import { SidewaysScroll } from './sideways-scroll';
import { useSwiper, type SwiperOptions } from './use-swiper';

interface SwiperProps extends SwiperOptions {
  drawPage: (page: number) => ReactNode;
  /** Pages kept drawn on either side of the shown one. */
  reach?: number;
  /** Round arrow buttons over both edges. */
  arrows?: { inset: number; style: StyleProp<ViewStyle>; color?: string };
  hasDots?: boolean;
  /** Light dots, for a colour or a picture behind them. */
  hasLightDots?: boolean;
  scrollEnabled?: boolean;
  style?: StyleProp<ViewStyle>;
  testID: string;
}

/** Shows one of several pages. It is as high as its pages, or as `style` says. */
export function Swiper(props: SwiperProps) {
  const { drawPage, reach = 2, arrows, hasDots, hasLightDots, scrollEnabled, style, testID, ...options } = props;
  const { slots, from, to, passing, isHeld, turn, scroller, handlers } = useSwiper(options);
  const { pageCount, width, isPostponed, turnsEvery } = options;
  const first = Math.max(0, Math.min(from, to, passing) - reach);
  const last = Math.min(slots.slotCount - 1, Math.max(from, to, passing) + reach);
  const near = Array.from({ length: last - first + 1 }, (_, index) => first + index);
  return (
    <View style={[{ width }, style]}>
      {isPostponed ? (
        drawPage(slots.pageAt(to))
      ) : (
        <SidewaysScroll
          ref={scroller}
          testID={testID}
          pagingEnabled
          scrollEnabled={scrollEnabled}
          {...handlers}
          contentContainerStyle={{ width: slots.slotCount * width, paddingLeft: first * width }}
        >
          {near.map((slot) => (
            <View
              key={slot}
              // A phone would take its photo out and put it back whenever `aria-hidden` changes.
              collapsable={!options.isEndless}
              // In a strip without an end the focus would never get past the pages.
              {...(options.isEndless && slot !== passing && { 'aria-hidden': true, inert: true })}
              style={[styles.page, { width }]}
            >
              {drawPage(slots.pageAt(slot))}
            </View>
          ))}
        </SidewaysScroll>
      )}
      {arrows && pageCount > 1 && (
        <>
          <Arrow {...arrows} testID={`${testID}-previous`} side="left" onPress={() => turn(-1)} />
          <Arrow {...arrows} testID={`${testID}-next`} side="right" onPress={() => turn(1)} />
        </>
      )}
      {hasDots && pageCount > 1 && <Dots count={pageCount} page={slots.pageAt(passing)} isLight={hasLightDots} />}
      {turnsEvery && pageCount > 1 && (
        <PageTurner every={turnsEvery} page={to} isHeld={isHeld} onTurn={() => turn(1)} />
      )}
    </View>
  );
}

type ArrowProps = NonNullable<SwiperProps['arrows']> & {
  side: 'left' | 'right';
  onPress: () => void;
  testID: string;
};

function Arrow({ side, inset, style, color, onPress, testID }: ArrowProps) {
  return (
    <View style={[styles.edge, { [side]: inset }]}>
      <Touchable
        testID={testID}
        accessibilityHint={side === 'left' ? 'Önceki' : 'Sonraki'}
        hitSlop={8}
        onPress={onPress}
        style={[styles.arrow, style, side === 'left' && styles.turned]}
      >
        <FeaturesSvg icon="vector-right" width={6} height={14} color={color} />
      </Touchable>
    </View>
  );
}

function Dots({ count, page, isLight }: { count: number; page: number; isLight?: boolean }) {
  return (
    <View style={styles.dots}>
      {Array.from({ length: count }, (_, index) => (
        <View key={index} style={[styles.dot, isLight && styles.lightDot, index === page && styles.shownDot]} />
      ))}
    </View>
  );
}

const dotSize = getResponsiveDimension(6, 8);

const styles = StyleSheet.create({
  // A browser's scroll view puts a frame around each page. On a phone, pages are as high as the highest by themselves,
  // and a share of a height that is still open would be far too much.
  page: Platform.OS === 'web' ? { minHeight: '100%' } : {},
  edge: { position: 'absolute', top: 0, bottom: 0, justifyContent: 'center', pointerEvents: 'box-none' },
  arrow: { alignItems: 'center', justifyContent: 'center', borderRadius: 100 },
  turned: { transform: [{ rotate: '180deg' }] },
  dots: {
    position: 'absolute',
    right: 0,
    bottom: 8,
    left: 0,
    flexDirection: 'row',
    justifyContent: 'center',
    gap: dotSize,
    pointerEvents: 'none',
  },
  dot: { width: dotSize, height: dotSize, borderRadius: dotSize / 2, backgroundColor: colors.ink, opacity: 0.2 },
  lightDot: { backgroundColor: colors.white, opacity: 0.4 },
  shownDot: { opacity: 1 },
});
