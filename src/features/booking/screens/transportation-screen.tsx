/*
 * Shows the transport of the current booking in one of two states, both read from the reservation
 * store. With a kind attached, it names that kind, offers to remove it and shows the selected
 * options. With none, it lists the kinds that can be added, and each leads to the
 * PlaneAndTransferAdd screen. The screen keeps no state of its own, so it changes over only when
 * the store's transport does.
 */
import { StyleSheet, View } from 'react-native';

import { NavigationBar } from '@/components/bars/navigation-bar';
import { colors } from '@/components/colors';
import { Screen } from '@/components/screen';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { SelectedTransportOptions } from '@/components/transport/selected-transport-options';
import { navigate } from '@/core/navigation/reference';
import { useAppSelector } from '@/core/store/hooks';
import { selectReservationJourney, selectReservationTransport } from '@/core/store/reservation';
import type { IconName } from '@/icons/feature-table';
import { FeaturesSvg } from '@/icons/features-svg';

import { removeTransport } from '../actions/booked-transport';
import { attachedKind, transportKinds } from '../logic/transport-kinds';
import { AddMark } from '../parts/option-row';

/** Flights and transfers of the booking, or ways to add them. */
export function TransportationScreen() {
  const transport = useAppSelector(selectReservationTransport);
  // This one value steers all three conditional parts: the description, the content of the box and
  // the selected options. They have to agree, or the page would ask for a choice while showing one
  // already made.
  const attached = attachedKind(transport);
  const journey = useAppSelector(selectReservationJourney);
  // Removing is started without waiting for its promise, and nothing here is updated by hand
  // afterwards. In the list of kinds, the id tells the next screen what is to be added. The index
  // builds the test ids and leaves the first row without a separator: two kinds would have one
  // line between them and none at the top.
  return (
    <Screen
      header={
        <NavigationBar testID="transportation-navigation-bar" title="Konaklamanıza Ulaşım Ekleyin" longestTitle={28} />
      }
      contentStyle={styles.content}
    >
      {!attached && (
        <Text testID="transportation-description">Ulaşım hizmeti eklemek için lütfen seçiminizi yapınız</Text>
      )}
      <View style={styles.box}>
        {attached ? (
          <View style={styles.kind}>
            <KindName {...attached} testID="transportation-option-name" />
            <Touchable testID="transportation-remove-button" hitSlop={12} onPress={() => void removeTransport()}>
              <Text look="emphasis" color={colors.errorFrame}>
                x Vazgeç
              </Text>
            </Touchable>
          </View>
        ) : (
          transportKinds.map((kind, index) => (
            <Touchable
              key={kind.id}
              testID={`transportation-option-${index}`}
              onPress={() =>
                navigate('HotelModal', { screen: 'PlaneAndTransferAdd', params: { transportationType: kind.id } })
              }
              style={[styles.kind, index > 0 && styles.next]}
            >
              <KindName {...kind} testID={`transportation-option-${index}-name`} />
              <View testID={`transportation-option-${index}-add-button`}>
                <AddMark />
              </View>
            </Touchable>
          ))
        )}
      </View>
      {attached && <SelectedTransportOptions journey={journey} transportState={transport} forConfirm />}
    </Screen>
  );
}

/**
 * Returns a fragment, not a View, so that icon and label become direct children of the caller's
 * row and take its direction and gap. Both states of the box use it by spreading a whole kind into
 * it; only icon and label are read.
 */
function KindName({ icon, label, testID }: { icon: IconName; label: string; testID: string }) {
  return (
    <>
      <View style={styles.icon}>
        <FeaturesSvg icon={icon} color={colors.ink} />
      </View>
      <Text testID={testID} style={styles.label}>
        {label}
      </Text>
    </>
  );
}

/**
 * The fixed icon width lines up the labels of all rows, however wide each icon is. The label's
 * flex takes the remaining room and so pushes the add mark or the remove button to the far edge.
 */
const styles = StyleSheet.create({
  content: { gap: 16 },
  box: { borderWidth: 1, borderColor: colors.line, borderRadius: 8 },
  kind: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56, padding: 12 },
  next: { borderTopWidth: 1, borderTopColor: colors.separator },
  icon: { alignItems: 'center', width: 34 },
  label: { flex: 1 },
});
