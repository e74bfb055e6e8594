/*
 * Draws one question of a review as a row of faces and reports which one was pressed. It keeps no
 * state of its own: the parent passes the rating in and stores what comes back through the
 * callback, and the next render recolours the row.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { Drawing } from '@/icons/drawing';

import { faces } from '../../logic/review-form';

interface RatingSectionProps {
  title: string;
  /** From 1 to 5; 0 is none yet. */
  rating: number;
  setRating: (rating: number) => void;
  testID: string;
}

/** Question of a review, answered by a face. Once one is chosen, the others lose their colour. */
export function RatingSection({ title, rating, setRating, testID }: RatingSectionProps) {
  return (
    <View role="radiogroup" aria-label={title} style={styles.section}>
      <Text look="emphasis">{title}</Text>
      <View style={styles.faces}>
        {faces.map(({ icon, color }, index) => {
          // A face's place in the list is its score, so reordering faces changes what a press
          // means. With a rating of 4, the fourth face keeps its colour and the others turn to
          // colors.line. A rating of 0 is falsy, so all keep theirs.
          const value = index + 1;
          return (
            <Touchable
              key={icon}
              testID={`${testID}-${value}`}
              accessibilityRole="radio"
              accessibilityHint={`${title}: ${value}/5`}
              aria-checked={value === rating}
              onPress={() => setRating(value)}
              style={styles.face}
            >
              <Drawing name={icon} width={36} color={rating && value !== rating ? colors.line : color} />
            </Touchable>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 6 },
  faces: { flexDirection: 'row', justifyContent: 'space-between' },
  face: { padding: 6 },
});
