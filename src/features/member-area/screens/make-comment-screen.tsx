/*
 * Collects six ratings, a description of the traveller and a comment, checks them and sends them
 * as one review. All input is held in this component's state, and the sections only show it and
 * report changes. A press on the button runs the check first; a fault ends in a dialog, and
 * otherwise the request starts and the button shows that it is busy. The screen closes after the
 * review has arrived, or when the member changes.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { NavigationBar } from '@/components/bars/navigation-bar';
import { colors } from '@/components/colors';
import { Column } from '@/components/column';
import { MealTypeBadge } from '@/components/hotel/meal-type-badge';
import { MainButtonNew } from '@/components/main-button';
import { PickerInput } from '@/components/pickers/picker-input';
import { Screen } from '@/components/screen';
import { Text } from '@/components/text';
import { TextField, TextFieldBox } from '@/components/text-field';
import { useCloseScreen } from '@/components/use-close-screen';
import type { AccountStackRoutes, ScreenProps } from '@/core/navigation/routes';
import type { PickerItem } from '@/core/records/picker-item';
import { usePressRequest } from '@/core/services/use-request';
import { useCloseWithMember } from '@/features/member-settings/actions/use-close-with-member';
import { showDialog } from '@/platform/dialog';

import { sendReview } from '../actions/send-review';
import { findFault, holidays, MOST_CHARACTERS, noRatings, questions } from '../logic/review-form';
import { reviewedStay } from '../logic/reviews';
import { RatingSection } from '../parts/reviews/rating-section';

/** The form on which a stay is reviewed. What was filled in stays until it has arrived. */
export function MakeCommentScreen({ route }: ScreenProps<AccountStackRoutes, 'MakeCommentScreen'>) {
  const { otel } = route.params;
  // A booking without a stay to review gives an empty object, so the form still opens, only
  // without a name and meal type.
  const { productName, mealTypeDesc } = reviewedStay(otel) ?? {};
  const { close } = useCloseScreen();
  useCloseWithMember();
  const [ratings, setRatings] = useState(noRatings);
  // Undefined until something is picked, which lets the placeholder show.
  const [holiday, setHoliday] = useState<PickerItem>();
  const [comment, setComment] = useState('');
  const { isBusy, send } = usePressRequest();

  function submit() {
    // The picker holds its values as text while the review needs a number: '2' becomes 2, and no
    // choice becomes 0. The name is spelled like the field of the request, so it can go into the
    // object below as it is.
    const describe_holiday = Number(holiday?.value ?? 0);
    // Gives the text of a single fault, so a member is told one thing at a time, ratings before
    // the comment.
    const fault = findFault(ratings, describe_holiday, comment);
    if (fault) return showDialog('Hata', fault);
    // Closing is handed over to sendReview and not done here, because a request that fails must
    // leave the form open with everything in it.
    send(() => sendReview(otel, { ...ratings, comment, describe_holiday }, close));
  }

  // Each rating is set by copying the others and replacing one field, so the object in the state
  // is never changed in place. The counter below the comment uses the string's length, so an emoji
  // such as 😀 takes 2 from what is left.
  return (
    <Screen
      testID="make-comment-screen"
      header={<NavigationBar title="Yorum Yap" isMarginHorizontalAuto />}
      footer={
        <MainButtonNew
          testID="make-comment-send-button"
          label="Mesajı Gönder"
          color={colors.accent}
          loading={isBusy}
          onPress={submit}
        />
      }
    >
      <Column>
        <View style={styles.hotel}>
          <Text role="heading" look="emphasis">
            {productName}
          </Text>
          {!!mealTypeDesc && <MealTypeBadge mealType={mealTypeDesc} />}
        </View>
        {questions.map(({ field, title }) => (
          <RatingSection
            key={field}
            testID={`make-comment-${field}`}
            title={title}
            rating={ratings[field]}
            setRating={(rating) => setRatings({ ...ratings, [field]: rating })}
          />
        ))}
        <PickerInput
          testID="make-comment-holiday-picker"
          items={holidays}
          selectedItem={holiday}
          onItemChange={setHoliday}
          title="Kendinizi nasıl tanımlarsınız"
          placeholder="Kendinizi nasıl tanımlarsınız"
          doneButtonLabel="Bitti"
        />
        <View style={styles.comment}>
          <TextFieldBox style={styles.frame}>
            <TextField
              testID="make-comment-text-input"
              accessibilityLabel="make-comment-text-input"
              accessibilityHint="Yorumunuzu buraya yazın"
              placeholder="Yorumunuzu buraya yazın"
              multiline
              value={comment}
              onChangeText={setComment}
              style={styles.field}
            />
          </TextFieldBox>
          <Text testID="make-comment-characters-left" look="caption" color={colors.hint} style={styles.left}>
            {MOST_CHARACTERS - comment.length}
          </Text>
        </View>
      </Column>
    </Screen>
  );
}

/**
 * The frame has a fixed height and the field fills it, so a long comment doesn't push the page
 * down. On Android, textAlignVertical makes the text begin at the top.
 */
const styles = StyleSheet.create({
  hotel: { gap: 8, padding: 14, borderWidth: 1, borderColor: colors.line, borderRadius: 8 },
  comment: { gap: 4 },
  frame: { height: 150, borderWidth: 1, borderColor: colors.line, borderRadius: 6 },
  field: { flex: 1, padding: 14, textAlignVertical: 'top' },
  left: { textAlign: 'right' },
});
