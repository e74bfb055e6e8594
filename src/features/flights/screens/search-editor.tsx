import { StyleSheet, View } from 'react-native';

import { CloseButton } from '@/components/close-button';
import { colors } from '@/components/colors';
import { FlightSearchInput } from '@/components/flight-search-input';

import { restoreFlightForm } from '../actions/search-form';
import { useFlightForm } from '../actions/use-flight-form';

/** The search form over the list. Closed without a search, it gives up what was picked in it. */
export function SearchEditor({ onClose }: { onClose: () => void }) {
  const form = useFlightForm(onClose);
  return (
    <View testID="flight-list-editor" style={styles.box}>
      <View style={styles.close}>
        <CloseButton
          testID="flight-list-close-edit-button"
          onPress={() => {
            restoreFlightForm();
            onClose();
          }}
        />
      </View>
      <FlightSearchInput {...form} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { marginBottom: 16, padding: 12, borderRadius: 12, backgroundColor: colors.pale },
  close: { flexDirection: 'row', justifyContent: 'flex-end', marginTop: -8, marginRight: -12 },
});
