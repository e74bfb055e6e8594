/*
 * Shows the call request form in a modal and sends it only after a code has confirmed the phone
 * number. A press on the button goes through the form's check to the code dialog, and the
 * confirmed code goes with the form values and context to sendCallMe. The context the screen was
 * opened with sets the title, the topic and the hotel shown. Values live in the form hook and the
 * busy state in the request hook, both inside CallBack.
 */
import { StyleSheet } from 'react-native';

import { ModalHeader } from '@/components/bars/modal-header';
import { useCodeConfirmation } from '@/components/dialogs/use-code-confirmation';
import { CustomTextInput } from '@/components/fields/custom-text-input';
import { RestingFields } from '@/components/fields/resting-fields';
import { useShowField } from '@/components/form-scroll';
import { useLegalPage } from '@/components/legal/use-legal-page';
import { PillButton } from '@/components/pill-button';
import { Screen } from '@/components/screen';
import { useCloseScreen } from '@/components/use-close-screen';
import type { HotelModalRoutes, ScreenProps } from '@/core/navigation/routes';
import type { CallMeContext } from '@/core/records/hotel-page';
import { usePressRequest } from '@/core/services/use-request';
import { selectUser } from '@/core/store/account';
import { useAppSelector } from '@/core/store/hooks';

import { sendCallMe } from '../actions/send-call-me';
import { useCallMeForm } from '../actions/use-call-me-form';
import { canSend } from '../logic/call-me-form';
import { phoneToCall } from '../logic/call-me-request';
import { CallMeForm } from '../parts/call-me-form';

/** Form to request a call from the agency. */
export function CallMeModalScreen({ route }: ScreenProps<HotelModalRoutes, 'CallMeModalScreen'>) {
  // The screen can be opened without params, so an empty context stands in and the fields below
  // read as undefined.
  const context = route.params?.context ?? {};
  // An empty modalTitle falls back to the default title, too. The hotel is shown only when the
  // topic is hidden and a name was given.
  const { modalTitle, hideTopic, hotelName } = context;
  return (
    <Screen header={<ModalHeader text={modalTitle || 'Sizi Arayalım'} />}>
      {hideTopic && !!hotelName && (
        <CustomTextInput testID="call-me-hotel-input" placeholder="Otel Adı" value={hotelName} editable={false} />
      )}
      <CallBack context={context} />
    </Screen>
  );
}

/**
 * Kept apart from the screen so that its hooks run beneath Screen in the tree.
 */
function CallBack({ context }: { context: CallMeContext }) {
  const userProfile = useAppSelector(selectUser);
  const { form, isPrefilledTopic, chooseTopic } = useCallMeForm({ userProfile, context });
  const showField = useShowField();
  const { close } = useCloseScreen();
  const { openPage, pageWindow } = useLegalPage();
  const { confirm, codeDialog } = useCodeConfirmation('call-me-otp-modal');
  const { isBusy, send } = usePressRequest();
  const { values } = form;

  // The code goes to the number derived from the current values, and the same values are sent once
  // it is confirmed. close is handed to send rather than called here, because a refused request
  // has to leave the form open with what was typed.
  const askForCode = () =>
    confirm({
      phone: phoneToCall(values),
      onConfirmed: (code) => send(() => sendCallMe(values, context, code), close),
    });

  // isBusy covers the request itself, not the wait for the code. The dialog and the legal page
  // stand outside RestingFields, so they don't rest along with the fields.
  return (
    <>
      <RestingFields isSending={isBusy}>
        <CallMeForm
          form={form}
          isPrefilledTopic={isPrefilledTopic}
          hideTopic={context.hideTopic ?? false}
          onTopicChange={chooseTopic}
          openPage={openPage}
        />
      </RestingFields>
      <PillButton
        testID="call-me-send-button"
        label="Gönder"
        disabled={!canSend(values)}
        loading={isBusy}
        onPress={() => form.check(askForCode, showField)}
        style={styles.button}
      />
      {codeDialog}
      {pageWindow}
    </>
  );
}

const styles = StyleSheet.create({
  button: { marginTop: 16 },
});
