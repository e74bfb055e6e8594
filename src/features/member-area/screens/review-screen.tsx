import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { NavigationBar } from '@/components/bars/navigation-bar';
import { TabSwitcher } from '@/components/bars/tab-switcher';
import { colors } from '@/components/colors';
import { Column } from '@/components/column';
import { LastViewedHotel } from '@/components/hotel/last-viewed-hotel';
import { InnerLoaderAbsolute } from '@/components/inner-loader';
import { PlanHolidayState } from '@/components/lists/plan-holiday-state';
import { Screen } from '@/components/screen';
import { wantAnswer } from '@/core/helpers/read-answer';
import type { AccountStackRoutes } from '@/core/navigation/routes';
import type { MemberComment } from '@/core/records/member-calls';
import { accountAPI } from '@/core/services/account-api';
import { useVisitLoad } from '@/core/services/use-visit-load';
import { selectUser } from '@/core/store/account';
import { useAppSelector } from '@/core/store/hooks';
import { useVisitedHotels } from '@/core/store/use-visited-hotels';

import { reviewsOf, reviewTabs, type ReviewTab } from '../logic/reviews';
import { CommentCard } from '../parts/reviews/comment-card';
import { ReviewStatusSection } from '../parts/reviews/review-status-section';

const emptyTexts: Record<ReviewTab, string> = {
  makeComment: 'Henüz Rezervasyonunuz Bulunmamaktadır.',
  pastComments: 'Aktif Rezervasyonunuz Bulunmamaktadır.',
};

export function ReviewScreen() {
  const { memberId } = useAppSelector(selectUser);
  return (
    <Screen
      testID="review-screen"
      backgroundColor={colors.ground}
      header={<NavigationBar title="Yorumlarım" isMarginHorizontalAuto hasBottomBorder />}
      contentStyle={styles.content}
    >
      <Reviews key={memberId} />
    </Screen>
  );
}

/** The member's stays: those still to review, and those with a review. */
function Reviews() {
  const visited = useVisitedHotels();
  const navigation = useNavigation<NativeStackNavigationProp<AccountStackRoutes>>();
  const { memberId, memberLoginId, commentsLastTwo } = useAppSelector(selectUser);
  const [tab, setTab] = useState<ReviewTab>('makeComment');
  /** Undefined until they have been loaded. */
  const [rows, setRows] = useState<MemberComment[]>();
  const { isLoading } = useVisitLoad({
    ask: (signal) => accountAPI.getComments({ memberId, memberLoginId }, signal),
    onAnswer: (answer) => setRows(wantAnswer(answer)),
    // A review may arrive after its form was left.
    subject: commentsLastTwo,
  });
  if (isLoading) return <InnerLoaderAbsolute />;

  const shown = reviewsOf(tab, rows ?? []);
  const isToReview = tab === 'makeComment';
  return (
    <>
      <Column style={styles.sides}>
        <TabSwitcher tabs={reviewTabs} activeTab={tab} onTabChange={setTab} />
        {rows && (isToReview || shown.length > 0) && <ReviewStatusSection comments={rows} />}
        {shown.map((row, index) => (
          <CommentCard
            key={`${tab} ${index} ${row.bkNumber}`}
            testID={`review-item-${index}`}
            comment={row}
            onReview={isToReview ? () => navigation.navigate('MakeCommentScreen', { otel: row }) : undefined}
          />
        ))}
        {rows && shown.length === 0 && <PlanHolidayState icon="comment" emptyText={emptyTexts[tab]} />}
      </Column>
      <LastViewedHotel hotels={visited} />
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, paddingTop: 16, paddingHorizontal: 0 },
  sides: { paddingHorizontal: 16 },
});
