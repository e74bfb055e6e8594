import { StyleSheet, View } from 'react-native';

import { NavigationBar } from '@/components/bars/navigation-bar';
import { colors } from '@/components/colors';
import { RadioButton } from '@/components/fields/radio-button';
import { InnerLoader } from '@/components/inner-loader';
import { PillButton } from '@/components/pill-button';
import { Screen } from '@/components/screen';
import { LegLists } from '@/components/transport/leg-lists';
import { useCloseScreen } from '@/components/use-close-screen';
import { navigate } from '@/core/navigation/reference';
import type { HotelModalRoutes, ScreenProps } from '@/core/navigation/routes';
import { usePressRequest } from '@/core/services/use-request';
import { store } from '@/core/store';
import { useAppSelector } from '@/core/store/hooks';
import {
  removeReservationTransport,
  selectReservationJourney,
  selectReservationTransport,
} from '@/core/store/reservation';
import { FeaturesSvg } from '@/icons/features-svg';
import { showDialog } from '@/platform/dialog';

import { addTransport } from '../actions/booked-transport';
import { useTransportOffers } from '../actions/use-transport-offers';
import { findKind, findMissingLeg, tripDirections } from '../logic/transport-kinds';
import { AirportField } from '../parts/airport-field';

/** Searches for flights and transfers and adds the chosen ones to the booking. */
export function PlaneAndTransferAddScreen({ route }: ScreenProps<HotelModalRoutes, 'PlaneAndTransferAdd'>) {
  const kind = findKind(route.params.transportationType);
  const { close } = useCloseScreen();
  const { departureAirport, returnAirport } = useAppSelector(selectReservationTransport);
  const { direction, needed, offers, isComplete, chosen, round, isBusy, ...search } = useTransportOffers(kind);
  const { isBusy: isAdding, send } = usePressRequest();
  const journey = useAppSelector(selectReservationJourney);
  const canAdd = isComplete && Object.keys(chosen).length > 0;

  const pickAirport = (tripType: 'departure' | 'return') =>
    navigate('HotelModal', { screen: 'ReservationAirportSearch', params: { tripType } });

  function add() {
    const missing = findMissingLeg(needed, chosen);
    if (missing) return showDialog('Uyarı', missing);
    send(
      () => addTransport(chosen),
      (isAdded) => isAdded && close(),
    );
  }

  return (
    <Screen
      header={
        <NavigationBar
          testID="plane-and-transfer-add-navigation-bar"
          title={`${kind.shortLabel} Ara`}
          icon={
            <View style={styles.icon}>
              <FeaturesSvg icon={kind.icon} color={colors.ink} />
            </View>
          }
          onBackPress={() => store.dispatch(removeReservationTransport())}
        />
      }
      footer={
        canAdd ? (
          <PillButton
            testID="plane-and-transfer-add-button"
            label={`${kind.shortLabel} Ekle`}
            loading={isAdding}
            onPress={add}
          />
        ) : (
          <PillButton
            testID="plane-and-transfer-add-search-button"
            label={`${kind.shortLabel} Ara`}
            loading={isBusy}
            onPress={search.search}
          />
        )
      }
      contentStyle={styles.content}
    >
      <View accessibilityRole="radiogroup" style={styles.directions}>
        {tripDirections.map((item, index) => (
          <RadioButton
            key={item.id}
            testID={`plane-and-transfer-add-radio-button-${index}`}
            item={item}
            selected={direction}
            onSelected={search.chooseDirection}
          />
        ))}
      </View>
      {needed.departureFlight && (
        <AirportField
          testID="plane-and-transfer-add-departure-airport"
          title="Tesise Gidiş"
          icon="DepartureIcon"
          name={departureAirport?.name}
          onPress={() => pickAirport('departure')}
        />
      )}
      {needed.returnFlight && (
        <AirportField
          testID="plane-and-transfer-add-return-airport"
          title="Tesisten Dönüş"
          icon="ArrivalIcon"
          name={returnAirport?.name}
          onPress={() => pickAirport('return')}
        />
      )}
      {isBusy && <InnerLoader />}
      {!isBusy && offers && (
        <LegLists key={round} journey={journey} offers={offers} selected={chosen} onSelect={search.choose} />
      )}
    </Screen>
  );
}

/** Flights alone and transfers alone have routes of their own. */
export const PlaneAddScreen = () => <PlaneAndTransferAddScreen route={{ params: { transportationType: 'plane' } }} />;
export const TransferAddScreen = () => (
  <PlaneAndTransferAddScreen route={{ params: { transportationType: 'transfer' } }} />
);

const styles = StyleSheet.create({
  icon: { marginRight: 10 },
  content: { gap: 12 },
  directions: { flexDirection: 'row', flexWrap: 'wrap', gap: 20, paddingBottom: 4 },
});
