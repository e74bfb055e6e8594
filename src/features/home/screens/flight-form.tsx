import { StyleSheet, View } from 'react-native';

import { FlightSearchInput } from '@/components/flight-search-input';
import { navigate } from '@/core/navigation/reference';
import { useFlightForm } from '@/features/flights/actions/use-flight-form';

export function FlightForm() {
  const form = useFlightForm((wayTurn, selectedClass) =>
    navigate('FlightStack', { screen: 'FlightList', params: { wayTurn, selectedClass } }),
  );
  return (
    <View style={styles.form}>
      <FlightSearchInput {...form} />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { width: '100%', maxWidth: 640, alignSelf: 'center', paddingHorizontal: 20, paddingTop: 10 },
});
