/*
 * Draws one movement of points as a card, with a coloured badge for the amount and below it what
 * is known of the booking. The status picks the badge's label and colours from a table and decides
 * whether the badge can be pressed. A press measures the card, and the resulting frame goes into
 * state, where it both opens the popup and tells it where to lie. Closing the popup clears the
 * frame.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/card';
import { colors } from '@/components/colors';
import { measure, type Frame } from '@/components/dialogs/measured-overlay';
import { Picture } from '@/components/picture';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { getPhotoURI } from '@/core/helpers/photos';
import type { LoyaltyMovement } from '@/core/records/member-calls';
import { Drawing } from '@/icons/drawing';

import { InfoPopup } from './info-popup';

type HistoryStatus = 'earned' | 'used' | 'pending';

/**
 * The Record type makes the compiler ask for an entry here as soon as HistoryStatus gains a value,
 * so the lookup by status can't come back empty.
 */
const badges: Record<HistoryStatus, { label: string; ground: string; color: string }> = {
  earned: { label: 'Kazancım:', ground: colors.tint, color: colors.accent },
  used: { label: 'Kullanıldı:', ground: colors.successTint, color: colors.spentPoints },
  pending: { label: 'Bekleyen:', ground: colors.warningTint, color: colors.pendingPoints },
};

interface HistoryCardProps {
  status: HistoryStatus;
  date?: string;
  pointAmount?: number | string;
  reservationInfo?: LoyaltyMovement['reservationInfo'];
  testID: string;
}

/** Earned or spent points, with their booking. A press on pending ones explains them. */
export function HistoryCard({ status, date, pointAmount, reservationInfo, testID }: HistoryCardProps) {
  // The ref sits on a plain wrapper View. It needs collapsable={false}, because Android may
  // otherwise remove a view that only wraps others from the native tree, and there would be
  // nothing to measure.
  const card = useRef<View>(null);
  // Undefined while no popup is shown. The frame is taken anew at each press, so a card that was
  // scrolled in between is measured where it lies now.
  const [explained, setExplained] = useState<Frame>();
  const { label, ground, color } = badges[status];
  // A movement without a booking leaves all four undefined, so photo, name and place are skipped
  // and the badge and date remain.
  const { photoUrl, productName, cityName, areaName } = reservationInfo ?? {};
  const place = [cityName, areaName];
  return (
    <View ref={card} collapsable={false}>
      <Card testID={testID} style={styles.card}>
        <View style={styles.top}>
          {!!photoUrl && <Picture source={getPhotoURI(photoUrl)} contentFit="cover" style={styles.photo} />}
          <Touchable
            testID={`${testID}-badge`}
            disabled={status !== 'pending'}
            accessibilityRole={status === 'pending' ? 'button' : 'none'}
            onPress={() => measure(card.current, setExplained)}
            style={[styles.badge, { backgroundColor: ground }]}
          >
            <Text look="caption">{label}</Text>
            <Text look="strong" color={color}>
              {pointAmount}
            </Text>
            <Drawing name="club-mark" width={18} />
          </Touchable>
        </View>
        {!!productName && <Text look="strong">{productName}</Text>}
        {place.some(Boolean) && (
          <Text look="caption" color={colors.hint}>
            {place.join(', ')}
          </Text>
        )}
        <Text look="caption" color={colors.hint}>
          {date}
        </Text>
      </Card>
      {explained && (
        <InfoPopup
          onClose={() => setExplained(undefined)}
          message="Puanınız, rezervasyonunuz gerçekleştikten sonra hesabınıza yüklenecektir."
          cardPosition={explained}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 4 },
  top: { flexDirection: 'row', alignItems: 'center', gap: 12, marginBottom: 4 },
  photo: { width: 110, height: 60, borderRadius: 6, backgroundColor: colors.picture },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    marginLeft: 'auto',
    paddingVertical: 6,
    paddingHorizontal: 10,
    borderRadius: 8,
  },
});
