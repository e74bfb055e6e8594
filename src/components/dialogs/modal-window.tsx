import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useRef, useState, useSyncExternalStore } from 'react';
import { AccessibilityInfo, Keyboard, Modal, Platform, StyleSheet, View, type ModalProps } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';

import { Touchable } from '@/components/touchable';
import { backKey } from '@/platform/back';

import { catchSecondTap, SecondTapCatcher } from './second-tap';

/**
 * A press inside a window would go on to the card from which the window was opened: a browser's click, and an iPhone's
 * touch on a message.
 */
const keepPresses =
  Platform.OS === 'web'
    ? { onClick: (event: { stopPropagation(): void }) => event.stopPropagation() }
    : { onStartShouldSetResponder: () => true };

/**
 * A browser gives the focus to the first thing in a window that takes it: a button would open with a frame around it. So
 * this takes it, and hands it back when the window closes.
 */
function FocusHolder() {
  const [opener] = useState(() => document.activeElement as HTMLElement | null);
  useEffect(() => () => opener?.focus({ preventScroll: true }), [opener]);
  return <View tabIndex={-1} style={{ outlineWidth: 0 }} />;
}

/** Whether the screen that draws this is in front. What belongs to no screen always is. */
function useIsInFront() {
  const navigation = useContext(NavigationContext);
  const [subscribe] = useState(() => (onChange: () => void) => {
    const stops = (['focus', 'blur'] as const).map((event) => navigation?.addListener(event, onChange));
    return () => stops.forEach((stop) => stop?.());
  });
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true);
}

const OPENS_MS = 1000;

/**
 * An iPhone refuses a window, without a word, while another one is open or still leaving: such a window is opened anew.
 * One that has begun to open never is, since what is typed in it would be lost.
 */
function useRefusals(isOpen: boolean, openings: number, openAgain: () => void) {
  const canRefuse = Platform.OS === 'ios' && isOpen;
  const hasBegun = useRef(false);
  const retry = useEffectEvent(openAgain);
  useEffect(() => {
    if (!canRefuse) return;
    hasBegun.current = false;
    const timer = setTimeout(() => {
      if (!hasBegun.current) retry();
    }, OPENS_MS);
    return () => clearTimeout(timer);
  }, [canRefuse, openings]);
  const begin = () => {
    hasBegun.current = true;
  };
  return canRefuse && { onOrientationChange: begin, onShow: begin };
}

interface ModalWindowProps extends ModalProps {
  /** What a screen reader calls the window. */
  label: string;
  /** May come while another window is open, and lies over that. */
  isMessage?: boolean;
  /** Whether it has left the screen before it closes, so that no second tap can follow. */
  hasSlidOut?: boolean;
}

/**
 * A clear window over the whole app. Draw it only while it is open: lists hold dozens. A page that opens over its screen,
 * by a link say, hides it until the traveller is back.
 */
export function ModalWindow({
  children,
  label,
  isMessage = false,
  hasSlidOut = false,
  visible: isOpen = true,
  onRequestClose,
  ...rest
}: ModalWindowProps) {
  const isInFront = useIsInFront();
  const visible = isOpen && isInFront;
  // A browser stacks windows as they were made, a phone as they were opened: each opening makes a new one.
  const [wasVisible, setWasVisible] = useState(visible);
  const [openings, setOpenings] = useState(0);
  if (visible !== wasVisible) {
    setWasVisible(visible);
    if (visible) setOpenings(openings + 1);
  }
  const isOverlay = isMessage && Platform.OS === 'ios';
  const whenOpening = useRefusals(visible && !isOverlay, openings, () => setOpenings(openings + 1));
  const handleBack = useEffectEvent(() => onRequestClose?.(undefined as never));
  // A phone's windows have no name of their own; in a browser this does nothing.
  const sayName = useEffectEvent(() => AccessibilityInfo.announceForAccessibility(label));
  useEffect(() => {
    if (!visible) return;
    sayName();
    // An overlay would lie below the keyboard.
    if (isOverlay) Keyboard.dismiss();
    return backKey.onDialogPress(() => handleBack());
  }, [visible, isOverlay]);
  const handleClosed = useEffectEvent(() => !hasSlidOut && catchSecondTap());
  useEffect(() => (visible ? () => void handleClosed() : undefined), [visible]);

  const content = (
    <View style={styles.fill} {...keepPresses}>
      {Platform.OS === 'web' && <FocusHolder />}
      {children}
      <SecondTapCatcher />
    </View>
  );
  if (isOverlay) return visible && <FullWindowOverlay>{content}</FullWindowOverlay>;
  return (
    <Modal
      key={openings}
      transparent
      statusBarTranslucent
      aria-label={label}
      {...rest}
      {...whenOpening}
      visible={visible}
      onRequestClose={onRequestClose}
    >
      {content}
    </Modal>
  );
}

interface BackdropProps {
  color?: string;
  disabled?: boolean;
  onPress: () => void;
  testID: string;
}

/**
 * What lies around a window's content; a press on it closes. Place it last, so that keyboard and screen reader begin in
 * the content.
 */
export function Backdrop({ color, ...rest }: BackdropProps) {
  return (
    <Touchable
      {...rest}
      accessibilityLabel="Kapat"
      dim={1}
      style={[StyleSheet.absoluteFill, styles.behind, { backgroundColor: color }]}
    />
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  behind: { zIndex: -1 },
});
