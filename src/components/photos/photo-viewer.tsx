/*
 * Keeps the number of the current photo and draws what lies around it: the play symbol, the close
 * button and the foot with its arrows. The page counts from 0 and lives in one state; turns of the
 * reel and both arrows write to it, and the reel, the foot and the play symbol are drawn from it.
 * The cross, a pull and, if allowed, a tap all end in the caller's `onClose`.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CloseCross } from '@/components/close-button';
import { colors } from '@/components/colors';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { FeaturesSvg } from '@/icons/features-svg';

import { PhotoReel, type Photo } from './photo-reel';
import { PlayMark } from './play-mark';

interface PhotoViewerProps {
  photos: readonly (Photo & { isVideo?: boolean })[];
  /**
   * Counts from 0 and is read only when the viewer mounts; a later change turns no page.
   */
  firstPage?: number;
  onClose: () => void;
  /** Whether a tap on the photo closes it, too. */
  closesByTap?: boolean;
  testID: string;
}

/** Shows one photo at a time; `Screen` gives it its black background. */
export function PhotoViewer({ photos, firstPage = 0, onClose, closesByTap = false, testID }: PhotoViewerProps) {
  const [page, setPage] = useState(firstPage);
  // The foot counts from 1: with 5 photos, page 0 reads 1 in the box and " / 5" beside it. The
  // arrows step by one without a check of their own, relying on `disabled`, which stops them at
  // pages 0 and 4. An index without a photo, as in an empty list, just brings no play symbol.
  return (
    <PhotoReel
      photos={photos}
      page={page}
      onTurn={setPage}
      onPulledAway={onClose}
      onTap={closesByTap ? onClose : undefined}
      footHeight={FOOT_HEIGHT}
    >
      {photos[page]?.isVideo && <PlayMark size={80} />}
      <CloseCross
        testID={`${testID}-close`}
        size={20}
        color={colors.white}
        hitSlop={10}
        onPress={onClose}
        style={styles.close}
      />
      <View style={styles.foot}>
        <Arrow testID={`${testID}-previous`} isLeft disabled={page === 0} onPress={() => setPage(page - 1)} />
        <View style={styles.box}>
          <Text testID={`${testID}-page`} look="strong" color={colors.white}>
            {page + 1}
          </Text>
        </View>
        <Arrow testID={`${testID}-next`} disabled={page === photos.length - 1} onPress={() => setPage(page + 1)} />
        <Text testID={`${testID}-count`} color={colors.white}>{` / ${photos.length}`}</Text>
      </View>
    </PhotoReel>
  );
}

interface ArrowProps {
  isLeft?: boolean;
  disabled: boolean;
  onPress: () => void;
  testID: string;
}

/**
 * `press` hands `onPress` and `testID` on as they are. The icon points right, so the left arrow is
 * the same one turned by 180 degrees. `end` follows `arrow` in the style list and therefore wins
 * over its border and background colours.
 */
function Arrow({ isLeft, disabled, ...press }: ArrowProps) {
  return (
    <Touchable
      {...press}
      accessibilityHint={isLeft ? 'Önceki' : 'Sonraki'}
      disabled={disabled}
      style={[styles.arrow, disabled && styles.end, isLeft && styles.turned]}
    >
      <FeaturesSvg icon="vector-right" width={6} height={14} color={disabled ? footColors.faint : colors.white} />
    </Touchable>
  );
}

const FOOT_HEIGHT = 140;
/**
 * Has to stand above `styles`, which reads it while the module loads.
 */
const footColors = { faint: 'rgba(255, 255, 255, 0.5)', end: 'rgba(255, 255, 255, 0.2)' };

const styles = StyleSheet.create({
  close: {
    position: 'absolute',
    top: 12,
    right: 16,
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    borderRadius: 20,
    backgroundColor: colors.black,
  },
  foot: { position: 'absolute', bottom: 24, flexDirection: 'row', alignItems: 'center', alignSelf: 'center', gap: 12 },
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 44,
    height: 40,
    borderWidth: 1,
    borderColor: footColors.faint,
    borderRadius: 8,
  },
  arrow: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 44,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: 22,
    backgroundColor: colors.ink,
  },
  end: { borderColor: footColors.end, backgroundColor: 'transparent' },
  turned: { transform: [{ rotate: '180deg' }] },
});
