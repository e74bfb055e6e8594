/*
 * Lets a guest tick one pick-up point in a window and confirm it. A tick goes into a draft held
 * here, and the caller hears of it only when choose hands the draft over. The caller owns visible
 * and must keep the component mounted between openings, since the draft would be lost with it.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { CloseCross } from '@/components/close-button';
import { colors } from '@/components/colors';
import { ModalWindow } from '@/components/dialogs/modal-window';
import { CheckMark } from '@/components/fields/custom-check-box';
import { PillButton } from '@/components/pill-button';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import type { TransportPoint } from '@/core/store/reservation-customer';

interface TransportationModalProps {
  visible: boolean;
  setVisible: (isVisible: boolean) => void;
  transportPoints: TransportPoint[];
  /** Chosen point; without a value while there is none. */
  selectedTransportPoint: TransportPoint;
  setSelectedTransportPoint: (point: TransportPoint) => void;
}

/** Window with the pick-up points. What was ticked last is still ticked when it opens again; only "Seç" chooses it. */
export function TransportationModal({
  visible,
  setVisible,
  transportPoints,
  selectedTransportPoint,
  setSelectedTransportPoint,
}: TransportationModalProps) {
  // The box keeps 24 free on either side until its maxWidth of 480 takes over: a window 390 wide
  // gives 342, one 600 wide gives 480 instead of 552.
  const { width } = useWindowDimensions();
  const [draft, setDraft] = useState<TransportPoint>();
  const [wasVisible, setWasVisible] = useState(false);
  // Setting state during render makes React render again at once, before anything is drawn.
  // Storing visible in wasVisible ends that loop after one round and makes the block run only when
  // the window opens or closes.
  if (visible !== wasVisible) {
    setWasVisible(visible);
    // A chosen point replaces the draft at each opening. With A chosen, ticking B and closing by
    // the cross brings A back next time; with nothing chosen yet, B is still ticked.
    if (visible && selectedTransportPoint.value !== '') setDraft(selectedTransportPoint);
  }
  // Comes after the hooks, so that their order holds and the draft outlives a closed window.
  if (!visible) return null;

  function choose() {
    if (draft) setSelectedTransportPoint(draft);
    setVisible(false);
  }

  return (
    <ModalWindow label="Bineceğiniz Yer" animationType="none">
      <View style={styles.backdrop}>
        <View style={[styles.box, { width: width - 48 }]}>
          <View style={styles.header}>
            <Text role="heading" look="heading">
              Bineceğiniz Yer
            </Text>
            <CloseCross
              testID="transportation-modal-close-button"
              onPress={() => setVisible(false)}
              style={styles.close}
            />
          </View>
          <ScrollView persistentScrollbar style={styles.list}>
            {transportPoints.map((point) => {
              // Compared by value, so a draft matches even if the list holds a new object for the
              // same point. Without a draft no line is checked.
              const isChecked = point.value === draft?.value;
              return (
                <Touchable
                  key={point.value}
                  testID={`transportation-modal-point-${point.value}`}
                  accessibilityRole="radio"
                  aria-checked={isChecked}
                  onPress={() => setDraft(point)}
                  style={styles.line}
                >
                  <CheckMark shape="square" size={25} isChecked={isChecked} />
                  <Text style={styles.label}>{point.label}</Text>
                </Touchable>
              );
            })}
          </ScrollView>
          <PillButton testID="alert-modal-ok-button" label="Seç" disabled={!draft} onPress={choose} />
        </View>
      </View>
    </ModalWindow>
  );
}

/**
 * flexGrow 0 keeps a short list as high as its lines. At 56 a line, the fifth reaches 280 and the
 * list starts to scroll.
 */
const styles = StyleSheet.create({
  backdrop: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.messageShade },
  box: { maxWidth: 480, maxHeight: '90%', padding: 20, borderRadius: 13, backgroundColor: colors.white },
  header: { alignItems: 'center', justifyContent: 'center', minHeight: 32 },
  close: { position: 'absolute', right: 0 },
  // A long list scrolls, so that the button below it stays on the screen.
  list: { flexGrow: 0, maxHeight: 250, marginVertical: 12 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56 },
  label: { flex: 1 },
});
