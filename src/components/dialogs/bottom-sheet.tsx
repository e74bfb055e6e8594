import { useContext, useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { Animated, PanResponder, StyleSheet, useWindowDimensions, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { colors } from '@/components/colors';
import { useKeyboardCover } from '@/components/keyboard';

import { Backdrop, ModalWindow } from './modal-window';

interface BottomSheetProps {
  visible: boolean;
  /** Called once the traveller has put the sheet away and it has slid out. */
  onDismiss: () => void;
  children: ReactNode;
  /** What a screen reader calls the sheet. */
  label: string;
  dismissOnBackdropPress?: boolean;
  /** Drawn behind everything; the sheet then has no white face of its own. */
  renderBackground?: () => ReactNode;
  marginBottom?: number;
  /** The sheet stands on the keyboard. This share of the keyboard's height lifts it further; it never sinks behind it. */
  keyboardAvoid?: number;
  statusBarTranslucent?: boolean;
}

/** Distance in points, speed in points a millisecond, both downwards. */
export const isDraggedAway = (distance: number, speed: number) => distance > 100 || (distance > 0 && speed > 2);

export function BottomSheet({ visible, onDismiss, ...rest }: BottomSheetProps) {
  const [wasVisible, setWasVisible] = useState(visible);
  const [isShown, setIsShown] = useState(visible);
  const [isDismissed, setIsDismissed] = useState(false);
  if (visible !== wasVisible) {
    setWasVisible(visible);
    if (visible) {
      setIsShown(true);
      setIsDismissed(false);
    }
  }
  const hide = () => {
    setIsShown(false);
    if (isDismissed) onDismiss();
  };
  if (!isShown) return null;
  return <Sheet {...rest} isLeaving={isDismissed || !visible} onLeave={() => setIsDismissed(true)} onLeft={hide} />;
}

interface SheetProps extends Omit<BottomSheetProps, 'visible' | 'onDismiss'> {
  isLeaving: boolean;
  onLeave: () => void;
  onLeft: () => void;
}

function Sheet({
  isLeaving,
  onLeave,
  onLeft,
  children,
  label,
  dismissOnBackdropPress = true,
  renderBackground,
  marginBottom = 0,
  keyboardAvoid = 0,
  statusBarTranslucent,
}: SheetProps) {
  const { height } = useWindowDimensions();
  const insets = useContext(SafeAreaInsetsContext);
  const [slide] = useState(() => new Animated.Value(height));
  const { cover, onLayout } = useKeyboardCover();

  const left = useEffectEvent(() => {
    if (isLeaving) onLeft();
  });
  const opened = useEffectEvent(() => {
    if (!isLeaving) slide.setValue(0);
  });
  const slideOut = useEffectEvent(() => move(slide, height, 500, () => left()));
  useEffect(() => {
    if (isLeaving) slideOut();
    else move(slide, 0, 300, () => opened());
  }, [isLeaving, slide]);

  const [handle] = useState(() => {
    const springBack = () => move(slide, 0, 300);
    return PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onPanResponderTerminationRequest: () => false,
      onPanResponderMove: (_, { dy }) => slide.setValue(dy),
      onPanResponderRelease: (_, { dy, vy }) => (isDraggedAway(dy, vy) ? onLeave() : springBack()),
      onPanResponderTerminate: springBack,
    });
  });

  const neverAbove = slide.interpolate({ inputRange: [0, 1], outputRange: [0, 1], extrapolateLeft: 'clamp' });
  return (
    <ModalWindow
      hasSlidOut={isLeaving}
      label={label}
      animationType="fade"
      statusBarTranslucent={statusBarTranslucent}
      onRequestClose={onLeave}
    >
      <View
        pointerEvents={isLeaving ? 'none' : 'auto'}
        onLayout={onLayout}
        style={[styles.area, { marginBottom, paddingBottom: cover * (1 + Math.max(0, keyboardAvoid)) }]}
      >
        <Animated.View
          testID="bottom-sheet"
          style={[
            styles.sheet,
            !renderBackground && styles.white,
            {
              paddingBottom: marginBottom || cover ? 0 : insets?.bottom,
              transform: [{ translateY: neverAbove }],
            },
          ]}
        >
          {renderBackground && <View style={StyleSheet.absoluteFill}>{renderBackground()}</View>}
          {/* A finger still on the handle must not hold a leaving sheet back. */}
          <View testID="bottom-sheet-handle" {...(!isLeaving && handle.panHandlers)} style={styles.handle}>
            <View style={styles.bar} />
          </View>
          <View style={styles.content}>{children}</View>
        </Animated.View>
        <Backdrop
          testID="bottom-sheet-backdrop"
          color={sheetColors.backdrop}
          disabled={!dismissOnBackdropPress}
          onPress={onLeave}
        />
      </View>
    </ModalWindow>
  );
}

/** `then` is also called if the sheet stops on its way, as when another page covers it. */
function move(value: Animated.Value, toValue: number, duration: number, then?: () => void) {
  Animated.timing(value, { toValue, duration, useNativeDriver: false }).start(then);
}

const sheetColors = { backdrop: 'rgba(0, 0, 0, 0.2)', handle: '#D1D5DB' };

const styles = StyleSheet.create({
  area: { flex: 1, justifyContent: 'flex-end' },
  sheet: { maxHeight: '90%', overflow: 'hidden', borderTopLeftRadius: 16, borderTopRightRadius: 16 },
  white: { backgroundColor: colors.white },
  handle: { alignItems: 'center', paddingTop: 12, paddingBottom: 4, cursor: 'pointer' },
  bar: { width: 82, height: 4, borderRadius: 2, backgroundColor: sheetColors.handle },
  content: { flexShrink: 1 },
});
