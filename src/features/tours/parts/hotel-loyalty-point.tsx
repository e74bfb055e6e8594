/*
 * Turns a booking's points into a small banner that explains itself when pressed. The points are
 * first put through the limit by earnedPoints, and the same result feeds both the banner and the
 * explanation, so the two can't differ.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Hint } from '@/components/fields/hint';
import { Picture } from '@/components/picture';
import { getSmallScreenSize, getTabletSize } from '@/components/size-classes';
import { Text } from '@/components/text';

import { earnedPoints } from '../logic/loyalty-points';

/**
 * Shared by the list card and the page total, which take these values as props and pass them
 * through to the banner.
 */
export interface LoyaltyRules {
  /** Limit of club points per booking; 0 is none. */
  maximum?: number;
  /**
   * Changes only the wording of the explanation, not the number of points.
   */
  isClubMember: boolean;
}

interface HotelLoyaltyPointProps extends LoyaltyRules {
  loyaltyPoint?: number;
  /**
   * Start of the identifier; the banner adds "-loyalty-point-button" to it.
   */
  testID: string;
}

/** Banner with the club points that a booking earns. */
export function HotelLoyaltyPoint({ loyaltyPoint, maximum, isClubMember, testID }: HotelLoyaltyPointProps) {
  const points = earnedPoints(loyaltyPoint, maximum);
  // Zero or no points draw nothing at all, so callers can place the banner without a check of
  // their own.
  if (!points) return null;
  // Has to work both as a whole sentence for members and as the end of the longer sentence for
  // others, so a change of wording must suit both.
  const gain = `${points} VA Rude Puan kazanabilirsiniz.`;
  return (
    <Hint
      testID={`${testID}-loyalty-point-button`}
      explanation={isClubMember ? gain : `VA Rude'a üye olarak bu rezervasyondan ${gain}`}
      style={styles.banner}
    >
      <View style={styles.content}>
        <Picture
          source={require('@/assets/png/loyalty/loyalty14.png')}
          contentFit="fill"
          style={StyleSheet.absoluteFill}
        />
        <Text numberOfLines={1} look="label" fontSize={getSmallScreenSize(12, 11)} color={colors.white}>
          {`${points} ZV Puan kazan`}
        </Text>
      </View>
    </Hint>
  );
}

const styles = StyleSheet.create({
  banner: {
    width: '100%',
    maxWidth: 200,
    marginTop: 6,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: colors.clubGround,
  },
  content: { justifyContent: 'center', height: getTabletSize(25, 40), paddingHorizontal: 8 },
});
