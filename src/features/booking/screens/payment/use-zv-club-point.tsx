import { useClubPoints } from '../../actions/payment/use-club-points';
import { ClubPointsBlock } from '../../parts/payment/club-points';

/** Payment by club points, where the booking takes any. */
export function UseZVClubPoint() {
  const points = useClubPoints();
  return points.isOffered && <ClubPointsBlock {...points} />;
}
