import { StyleSheet, View } from 'react-native';

import { InnerLoader } from '@/components/inner-loader';
import { showErrorMessage } from '@/core/services/messages';

import { useLateCode } from './use-late-code';

const loadForm = () => import('./flight-form');

/** Flight form whose code is loaded when its tab is first pressed. Without a connection the first tab returns. */
export function LateFlightForm({ onLeave }: { onLeave: () => void }) {
  const code = useLateCode(loadForm, () => {
    showErrorMessage(new Error('Network request failed'));
    onLeave();
  });
  if (code) return <code.FlightForm />;
  return (
    <View style={styles.area}>
      <InnerLoader />
    </View>
  );
}

// As high as the form, so that the page below doesn't move.
const styles = StyleSheet.create({ area: { height: 359 } });
