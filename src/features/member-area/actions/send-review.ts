/*
 * Sends a member's review of a booked hotel. The booking row supplies the product, the form
 * supplies ratings and text, and changeMember supplies the member. After success the store's last
 * comments are updated and the caller is told.
 */
import type { CommentAddRequest, MemberComment } from '@/core/records/member-calls';
import { accountAPI } from '@/core/services/account-api';
import { Failure } from '@/core/services/failures';
import { changeMember } from '@/core/services/member-change';
import { showErrorMessage } from '@/core/services/messages';
import { store } from '@/core/store';
import { updateLastTwoComments } from '@/core/store/account';

import type { Ratings } from '../logic/review-form';
import { reviewedStay } from '../logic/reviews';

type Review = Ratings & Pick<CommentAddRequest, 'comment' | 'describe_holiday'>;

export async function sendReview(row: MemberComment, review: Review, onDone: () => void) {
  const { bkNumber = '', productId, productSubType = 0, point = 0 } = row;
  const stay = reviewedStay(row);
  // Without a product or a basket entry there is nothing to review: an error is shown, and neither
  // the request nor `onDone` runs.
  if (!productId || !stay) return showErrorMessage(new Failure('app', 'Eksik otel bilgisi'));
  const { productName = '', photoUrl } = stay;
  await changeMember({
    ask: ({ memberId, memberLoginId, email, nameSurname }) =>
      accountAPI.addComment({
        memberId,
        memberLoginId,
        memberEmail: email,
        memberFullName: nameSurname,
        bkNumber,
        productId,
        productType: 'HOTEL',
        productSubType,
        productName,
        ...review,
      }),
    onDone() {
      // Comes before the caller's `onDone`, so whatever that opens already finds the new entry in
      // the store.
      store.dispatch(updateLastTwoComments({ productName, photoUrl, point }));
      onDone();
    },
    success: 'Yorum başarıyla gönderildi!',
  });
}
