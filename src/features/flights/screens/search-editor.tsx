import { useEffect, useState } from 'react';
import { AccessibilityInfo, Animated, Platform, StyleSheet, View } from 'react-native';

import { CloseButton } from '@/components/close-button';
import { colors } from '@/components/colors';
import { catchSecondTap } from '@/components/dialogs/second-tap';
import { FlightSearchInput } from '@/components/flight-search-input';

import { restoreFlightForm } from '../actions/search-form';
import { useFlightForm } from '../actions/use-flight-form';

const fade = (opacity: Animated.Value, toValue: 0 | 1, duration = 300) =>
  Animated.timing(opacity, { toValue, duration, useNativeDriver: Platform.OS !== 'web' });

/** State of the search editor. The summary fades out before the editor fades in; closing takes no time. */
export function useSearchEditor() {
  const [isEditing, setIsEditing] = useState(false);
  const [opacity] = useState(() => new Animated.Value(1));
  return {
    isEditing,
    /** Opacity of the summary. */
    opacity,
    async edit() {
      const isReduced = await AccessibilityInfo.isReduceMotionEnabled();
      fade(opacity, 0, isReduced ? 0 : undefined).start(({ finished }) => finished && setIsEditing(true));
    },
    close() {
      catchSecondTap();
      opacity.setValue(1);
      setIsEditing(false);
    },
  };
}

/** Search form over the list. Closing it without a search drops the changes. */
export function SearchEditor({ onClose }: { onClose: () => void }) {
  const form = useFlightForm(onClose);
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const appearing = fade(opacity, 1);
    appearing.start();
    return () => appearing.stop();
  }, [opacity]);

  return (
    <Animated.View testID="flight-list-editor" style={[styles.box, { opacity }]}>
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
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  box: { marginBottom: 16, padding: 12, borderRadius: 12, backgroundColor: colors.pale },
  close: { flexDirection: 'row', justifyContent: 'flex-end', marginTop: -8, marginRight: -12 },
});
