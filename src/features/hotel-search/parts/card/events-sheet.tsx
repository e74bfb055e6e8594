import { ScrollView, StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { BottomSheet } from '@/components/dialogs/bottom-sheet';
import { Picture } from '@/components/picture';
import { Text } from '@/components/text';
import type { HotelActivity } from '@/core/records/hotel-search';

interface EventsSheetProps {
  events: readonly HotelActivity[];
  onDismiss: () => void;
}

export function EventsSheet({ events, onDismiss }: EventsSheetProps) {
  return (
    <BottomSheet label="Etkinlikler" visible onDismiss={onDismiss}>
      <Text look="heading" style={styles.title}>
        Etkinlikler
      </Text>
      <ScrollView contentContainerStyle={styles.grid}>
        {events.map(({ id, artist, image, date }, index) => (
          <View key={id ?? `${artist}-${index}`} style={styles.event}>
            <Picture source={image} contentFit="cover" style={styles.picture} />
            <View style={styles.words}>
              <Text fontFamily="semibold" fontSize={10}>
                {artist}
              </Text>
              <Text fontFamily="regular" fontSize={10} color={colors.hint}>
                {date?.[0] ?? ''}
              </Text>
            </View>
          </View>
        ))}
      </ScrollView>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  title: { paddingVertical: 12, textAlign: 'center' },
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 16, padding: 16 },
  event: { flexDirection: 'row', alignItems: 'center', gap: 10, width: '50%', paddingRight: 8 },
  picture: { width: 48, height: 48, borderRadius: 24 },
  words: { flex: 1 },
});
