/*
 * Takes a note to the agency, checks its length and sends it for the open booking. The store is
 * written inside the request itself, while closing the page and showing messages belong to the
 * handlers that follow it. A refusal can arrive either as an error code in a normal answer or as a
 * failed request, and both end in the same dialog with the text still in the field.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { NavigationBar } from '@/components/bars/navigation-bar';
import { colors } from '@/components/colors';
import { CustomTextInput } from '@/components/fields/custom-text-input';
import { PillButton } from '@/components/pill-button';
import { Screen } from '@/components/screen';
import { Text } from '@/components/text';
import { useCloseScreen } from '@/components/use-close-screen';
import { showSuccessMessage } from '@/core/services/messages';
import { ReservationAPI } from '@/core/services/reservation-api';
import { usePressRequest } from '@/core/services/use-request';
import { store } from '@/core/store';
import { useAppSelector } from '@/core/store/hooks';
import { selectBooking, selectReservationNote, setReservationNote } from '@/core/store/reservation';
import { showDialog } from '@/platform/dialog';

/**
 * Both limits are inclusive. The dialog text in `save` spells them out, so a change here needs one
 * there too.
 */
const SHORTEST = 5;
const LONGEST = 600;

/** Time for this page to close, so that the message shows over the one below. */
const PAGE_CLOSES_MS = 500;

/**
 * `||` rather than `??`, so that an empty reason also gets the general sentence.
 */
const showFailure = (reason?: string) => showDialog('Hata', reason || 'Not kaydedilemedi. Lütfen tekrar deneyin.');

/** Form for a note to the agency. */
export function ReservationNoteScreen() {
  const { close } = useCloseScreen();
  const { bookingId } = useAppSelector(selectBooking);
  // The stored note is just the starting value; later changes in the store don't replace what is
  // being typed.
  const [text, setText] = useState(useAppSelector(selectReservationNote));
  const { isBusy, send } = usePressRequest();

  function save() {
    // Length is measured after trimming, and the trimmed note is what gets sent and stored. The
    // counter and the field's `maxLength` go by the raw text, so 600 characters with a blank at
    // the end show as 600/600 but are sent as 599.
    const note = text.trim();
    if (note.length < SHORTEST || note.length > LONGEST) {
      return showDialog('Uyarı', 'Not 5-600 karakter arasında olmalıdır.');
    }
    send(
      async () => {
        // `bookingId` comes from the render in which the button was pressed. Comparing it with the
        // store after the wait keeps the note from landing on another booking opened in between.
        const answer = await ReservationAPI.addReservationNote({ bookingId, note });
        // Also if the page was left meanwhile.
        if (!answer?.errCode && selectBooking(store.getState()).bookingId === bookingId)
          store.dispatch(setReservationNote(note));
        // Passed on because a refusal doesn't throw: the next handler has to read `errCode`
        // itself.
        return answer;
      },
      (answer) => {
        // Returns before `close`, so a refused note can be corrected and sent again.
        if (answer?.errCode) return showFailure(answer.errMessage);
        close();
        setTimeout(() => showSuccessMessage('Rezervasyon notu kaydedildi.'), PAGE_CLOSES_MS);
      },
      () => showFailure(),
    );
  }

  return (
    <Screen
      header={<NavigationBar testID="reservation-note-navigation-bar" title="Rezervasyon Notu" />}
      footer={
        <PillButton
          testID="reservation-note-save-button"
          label="Rezervasyon Notu Kaydet"
          loading={isBusy}
          onPress={save}
        />
      }
    >
      <CustomTextInput
        testID="reservation-note-input"
        placeholder="Notunuzu buraya yazabilirsiniz."
        value={text}
        onChangeText={setText}
        editable={!isBusy}
        multiline
        maxLength={LONGEST}
        autoCapitalize="sentences"
        containerStyle={styles.frame}
        inputStyle={styles.field}
      />
      <Text testID="reservation-note-counter" look="note" color={colors.hint} style={styles.count}>
        {`${text.length}/${LONGEST}`}
      </Text>
    </Screen>
  );
}

const styles = StyleSheet.create({
  frame: { height: 200, paddingVertical: 12 },
  field: { lineHeight: 20, textAlignVertical: 'top' },
  count: { alignSelf: 'flex-end' },
});
