/*
 * Draws a stay in one of two forms, and the presence of onReview decides which. With it the card
 * ends in a button for writing a review; without it the card shows the status and the review
 * itself. The details of the stay come from reviewedStay, and the labels and colours from the
 * other helpers in the logic folder, so the code here only arranges them.
 */
import { Image, StyleSheet, View } from 'react-native';

import { Card } from '@/components/card';
import { colors } from '@/components/colors';
import { formatDate } from '@/components/dates';
import { MainButtonNew } from '@/components/main-button';
import { Picture } from '@/components/picture';
import { Text } from '@/components/text';
import { getPhotoURI } from '@/core/helpers/photos';
import type { MemberComment } from '@/core/records/member-calls';

import { placeText } from '../../logic/place-text';
import { getRatingLabel, getStatusLabel, reviewedStay } from '../../logic/reviews';

interface CommentCardProps {
  comment: MemberComment;
  /** For a stay that is still to be reviewed. */
  onReview?: () => void;
  testID: string;
}

/** A stay to review, or one with its review. */
export function CommentCard({ comment: row, onReview, testID }: CommentCardProps) {
  // The prop is renamed to row because the record has a comment of its own, the text of the
  // review. If no stay is found, the fields are all undefined and the bundled picture takes the
  // place of the photo.
  const { photoUrl, productName, city, area, checkOutDate } = reviewedStay(row) ?? {};
  // Missing parts are filtered out, so a row without a booking number starts with its place. The
  // texts also serve as keys, so they have to differ from each other.
  const lines = [
    row.bkNumber && `Rezervasyon Numarası: ${row.bkNumber}`,
    placeText(city?.cityName, area?.areaName),
    formatDate(checkOutDate),
  ].filter(Boolean);
  // The status is compared with undefined, so a status of 0 gets its badge too.
  return (
    <Card testID={testID} style={styles.card}>
      <View style={styles.stay}>
        <View style={styles.top}>
          {photoUrl ? (
            <Picture source={getPhotoURI(photoUrl)} contentFit="cover" style={styles.photo} />
          ) : (
            <Image source={require('@/assets/png/tur.jpg')} alt="" resizeMode="cover" style={styles.photo} />
          )}
          {!onReview && row.status !== undefined && <StatusBadge status={row.status} />}
        </View>
        {!!productName && <Text look="strong">{productName}</Text>}
        {lines.map((line) => (
          <Text key={line} look="caption" color={colors.hint}>
            {line}
          </Text>
        ))}
        {onReview && (
          <View style={styles.button}>
            <MainButtonNew
              testID={`${testID}-review-button`}
              label="Yorum Yap"
              color={colors.accent}
              onPress={onReview}
            />
          </View>
        )}
      </View>
      {!onReview && <Review point={row.point} text={row.comment} />}
    </Card>
  );
}

function StatusBadge({ status }: { status: number }) {
  const { label, color, ground } = getStatusLabel(status);
  return (
    <View style={[styles.badge, { backgroundColor: ground }]}>
      <Text look="label" color={color}>
        {label}
      </Text>
    </View>
  );
}

/**
 * The label is drawn even without a point, so getRatingLabel has to cope with undefined; only the
 * coloured badge is left out then. A point may be a number or a string, and both 8 and '8' read
 * 8/10.
 */
function Review({ point, text }: { point?: number | string; text?: string }) {
  const { label, color } = getRatingLabel(point);
  return (
    <View style={styles.review}>
      <View style={styles.rating}>
        {point !== undefined && (
          <View style={[styles.badge, { backgroundColor: color }]}>
            <Text fontFamily="bold" fontSize={12} color={colors.white}>{`${point}/10`}</Text>
          </View>
        )}
        <Text look="row">{label}</Text>
      </View>
      {!!text && (
        <Text look="prose" style={styles.text}>
          {text}
        </Text>
      )}
    </View>
  );
}

/**
 * The card has no padding, so that the pale ground of the review reaches its edges; stay and
 * review bring 16 points each instead. The badge style serves both the status and the rating.
 */
const styles = StyleSheet.create({
  card: { padding: 0, overflow: 'hidden' },
  stay: { gap: 6, padding: 16 },
  top: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between', gap: 8, marginBottom: 4 },
  photo: { width: '55%', height: 112, borderRadius: 8, backgroundColor: colors.picture },
  button: { marginTop: 8 },
  badge: { minHeight: 24, minWidth: 44, justifyContent: 'center', paddingHorizontal: 8, borderRadius: 6 },
  review: { gap: 8, padding: 16, backgroundColor: colors.pale },
  rating: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { lineHeight: 20 },
});
