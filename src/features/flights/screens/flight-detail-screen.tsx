/*
 * Draws the legs received as a route parameter in the order given, on a dark ground with a white
 * close button, and reads nothing from the store.
 */
import { CloseButton } from '@/components/close-button';
import { colors } from '@/components/colors';
import { Screen } from '@/components/screen';
import { useCloseScreen } from '@/components/use-close-screen';
import type { FlightModalRoutes, ScreenProps } from '@/core/navigation/routes';

import { FlightLeg } from '../parts/flight-leg';

/** Every leg of a flight, with its baggage. */
export function FlightDetailScreen({ route }: ScreenProps<FlightModalRoutes, 'FlightDetailScreen'>) {
  const { closeByPress } = useCloseScreen();
  // Position is enough as a key, since this screen neither sorts nor removes legs.
  return (
    <Screen
      isDark
      backgroundColor={colors.flightGround}
      header={<CloseButton color={colors.white} onPress={() => closeByPress()} />}
    >
      {route.params.flights.map((leg, index) => (
        <FlightLeg key={index} leg={leg} index={index} />
      ))}
    </Screen>
  );
}
