/*
 * Shows the posters of those activities that are on at the moment the section is mounted, and
 * nothing at all when none is. The list is filtered by isOn against one fixed time, and the
 * survivors are drawn in their given order.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { useHotelTheme } from '@/components/hotel-look';
import { Picture } from '@/components/picture';
import { Text } from '@/components/text';
import type { HotelPageActivity } from '@/core/records/hotel-page';
import { Drawing } from '@/icons/drawing';

import { isOn } from '../../logic/shown-events';

import { SectionBox } from './section-box';

/** Posters of the current events. */
export function Events({ activities }: { activities: readonly HotelPageActivity[] }) {
  const { textColor } = useHotelTheme();
  // Date.now is passed uncalled, so React runs it once on mount. Later renders compare with the
  // same moment, and a poster does not vanish in the middle of a visit.
  const [now] = useState(Date.now);
  const shown = activities.filter((activity) => isOn(activity, now));
  // Comes after the hooks, whose order must not change between renders, and keeps an empty box
  // with a heading off the page.
  if (!shown.length) return null;
  return (
    <SectionBox testID="hotel-detail-events">
      <View style={styles.caption}>
        <View style={styles.microphone}>
          <Drawing name="MicrophoneIcon" width={32} height={32} color={textColor} />
        </View>
        <Text look="title" color={textColor}>
          Etkinlikler
        </Text>
      </View>
      {shown.map(({ id, detail }, index) =>
        detail?.mobile_image ? (
          <Picture key={id ?? index} source={detail.mobile_image} contentFit="cover" style={styles.poster} />
        ) : null,
      )}
    </SectionBox>
  );
}

const styles = StyleSheet.create({
  caption: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  microphone: { transform: [{ rotate: '45deg' }] },
  poster: { width: '100%', height: 157, borderRadius: 13, backgroundColor: colors.separator },
});
