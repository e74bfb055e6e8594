/*
 * Shows a notice that flight search is being prepared, with a button offering hotel search
 * instead. It keeps no state and doesn't navigate: the button only calls `onLeave`, and the caller
 * decides what that does.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { Drawing } from '@/icons/drawing';

/** Stands where the flight form is still to come, as high as the forms beside it. */
export function FlightSearch({ onLeave }: { onLeave: () => void }) {
  return (
    <View style={styles.area}>
      <View testID="flight-search" style={styles.panel}>
        <Drawing name="DepartureIcon" width={32} height={32} color={colors.blue} />
        <Text look="heading">Uçuş arama hazırlanıyor</Text>
        <Text look="body" color={colors.hint} style={styles.line}>
          Çok yakında burada olacak.
        </Text>
        <Touchable testID="flight-search-hotel-button" hitSlop={10} onPress={onLeave} style={styles.link}>
          <Text look="strong" color={colors.blue}>
            Otel Ara
          </Text>
        </Touchable>
      </View>
    </View>
  );
}

/**
 * The height is fixed, so a change to the height of the search forms has to be repeated here.
 * Panel and margin take 246 points together. At its widest the panel is 600, which with 20 of
 * padding on both sides equals the 640 that `SearchForm` allows.
 */
const styles = StyleSheet.create({
  area: { alignItems: 'center', paddingHorizontal: 20 },
  panel: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    width: '100%',
    maxWidth: 600,
    height: 236,
    marginTop: 10,
    paddingHorizontal: 24,
    borderRadius: 12,
    backgroundColor: colors.pale,
  },
  line: { textAlign: 'center' },
  link: { padding: 8 },
});
