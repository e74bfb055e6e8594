import { useState, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native';

import { Backdrop, ModalWindow } from './modal-window';

export interface Size {
  width: number;
  height: number;
}

/** Position and size of a view in its window. */
export interface Frame extends Size {
  x: number;
  y: number;
}

export type Side = 'top' | 'bottom';

export function measure(view: View | null, onMeasured: (frame: Frame) => void) {
  view?.measureInWindow((x, y, width, height) => onMeasured({ x, y, width, height }));
}

const edge = 8;

/** Centred on the trigger, on the asked side when the box fits there, and never past the window's edges. */
export function placeBeside(trigger: Frame, box: Size, window: Size, side: Side) {
  const above = trigger.y - edge - box.height;
  const below = trigger.y + trigger.height + edge;
  const fits = { top: above >= edge, bottom: below + box.height <= window.height - edge };
  const other = side === 'top' ? 'bottom' : 'top';
  const top = { top: above, bottom: below }[fits[side] || !fits[other] ? side : other];
  const left = trigger.x + (trigger.width - box.width) / 2;
  return {
    left: Math.max(edge, Math.min(left, window.width - edge - box.width)),
    top: Math.max(edge, Math.min(top, window.height - edge - box.height)),
  };
}

interface MeasuredOverlayProps {
  trigger: Frame;
  side: Side;
  /** What a screen reader calls the box. */
  label: string;
  onClose: () => void;
  /** Position of the box when it doesn't stand beside the trigger. */
  position?: ViewStyle;
  backdropColor?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children: ReactNode;
}

/** A box next to a measured view, over everything else; a press beside it closes it. */
export function MeasuredOverlay(props: MeasuredOverlayProps) {
  const { trigger, side, label, onClose, position, backdropColor, style, testID = 'overlay', children } = props;
  const window = useWindowDimensions();
  const [box, setBox] = useState<Size>();
  const corner = position ?? (box ? placeBeside(trigger, box, window, side) : styles.unmeasured);
  return (
    <ModalWindow label={label} animationType="fade" onRequestClose={onClose}>
      <View
        testID={testID}
        onLayout={({ nativeEvent }) => setBox(nativeEvent.layout)}
        style={[styles.box, { maxWidth: window.width - 2 * edge, maxHeight: window.height - 2 * edge }, style, corner]}
      >
        {children}
      </View>
      <Backdrop testID={`${testID}-backdrop`} color={backdropColor} onPress={onClose} />
    </ModalWindow>
  );
}

const styles = StyleSheet.create({
  box: { position: 'absolute' },
  unmeasured: { opacity: 0 },
});
