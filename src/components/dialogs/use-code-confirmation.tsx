import { useRef, useState } from 'react';

import { useIsStanding } from '@/core/helpers/use-is-standing';
import type { VerificationTemplate } from '@/core/records/member-calls';
import { accountAPI } from '@/core/services/account-api';

import { OtpVerifyModalComponent } from './otp-verify-modal';

interface Words {
  title: string;
  text: string;
  /** Bold text before `text`. */
  phoneText?: string;
}

/** Where the code goes: an e-mail address, or a number with its country's code. */
type Receiver = { email: string; phone?: undefined } | { phone: string; email?: undefined };

export type CodeRequest = Receiver & {
  /** Purpose of the message, where it isn't the usual one. */
  template?: VerificationTemplate;
  /** Replace the dialog's own texts. */
  words?: Words;
  /** Does what the code was asked for. Runs once, when the dialog has gone and the screen is still open. */
  onConfirmed: (code: string) => void;
  /** The dialog was closed, or its time ran out. */
  onLeft?: () => void;
};

const expiresInMinutes = 5;

function sendCode({ email, phone, template }: CodeRequest) {
  return email === undefined
    ? accountAPI.sendSmsVerificationCode({ phone, template: template ?? 'twofactor', expiresInMinutes })
    : accountAPI.sendEmailVerificationCode({ email, template: template ?? 'register', expiresInMinutes });
}

const verifyCode = ({ email }: CodeRequest, code: string, token: string) =>
  accountAPI[email === undefined ? 'verifySmsCode' : 'verifyEmailCode']({ token, code });

/**
 * Asks the traveller to confirm something by a code. The arguments of `confirm` hold until the dialog closes, whatever
 * changes on the screen below; meanwhile further calls do nothing. Draw `codeDialog` anywhere in the screen.
 */
export function useCodeConfirmation(testID?: string) {
  const [request, setRequest] = useState<CodeRequest>();
  const isUnderWay = useRef(false);
  const isStanding = useIsStanding();

  function confirm(next: CodeRequest) {
    if (isUnderWay.current) return;
    isUnderWay.current = true;
    setRequest(next);
  }

  const end = (then?: () => void) => {
    isUnderWay.current = false;
    if (isStanding()) then?.();
  };

  return {
    confirm,
    codeDialog: request && (
      <OtpVerifyModalComponent
        modalVisible
        setModalVisible={() => setRequest(undefined)}
        testID={testID}
        {...(request.words ?? { email: request.email, phone: request.phone })}
        sendCode={() => sendCode(request)}
        verifyCode={(code, token) => verifyCode(request, code, token)}
        onExitPressed={() => end(request.onLeft)}
        onConfirmCompletedWithCode={(code) => end(() => request.onConfirmed(code))}
      />
    ),
  };
}
