import { useEffect, useEffectEvent, useReducer, useState } from 'react';
import { Keyboard } from 'react-native';

import { devLog } from '@/core/helpers/dev-log';
import { createLatest } from '@/core/helpers/latest';
import type { OtpSendResult, OtpVerifyResult } from '@/core/records/member';
import { showErrorMessage } from '@/core/services/messages';
import { startSmsConsent } from '@/platform/sms';

import { canVerify, extractOtpFromText, openedState, OTP_LENGTH, otpReducer, readCode } from './otp-state';

export interface OtpOperations {
  sendCode: () => Promise<OtpSendResult | void>;
  verifyCode: (code: string, token: string) => Promise<OtpVerifyResult | void>;
  onVerified: (code: string) => void;
}

/** State of one opening of the code dialog. Answers that come after it has closed are dropped. */
export function useOtpController({ sendCode, verifyCode, onVerified }: OtpOperations) {
  const [state, dispatch] = useReducer(otpReducer, openedState);
  const [latest] = useState(createLatest);

  function type(text: string) {
    dispatch({ type: 'typed', text });
    if (readCode(text).length === OTP_LENGTH) Keyboard.dismiss();
  }

  const send = useEffectEvent(async () => {
    const ticket = latest.start();
    try {
      const result = await sendCode();
      dispatch({ type: 'sent', token: result?.token });
    } catch (error) {
      dispatch({ type: 'notSent' });
      if (ticket.isLatest()) showErrorMessage(error);
    }
  });
  const readMessage = useEffectEvent((text: string) => {
    const code = extractOtpFromText(text);
    if (code) type(code);
    else if (text) devLog('[OTP] No valid OTP found in SMS');
  });
  useEffect(() => {
    void send();
    const stopListening = startSmsConsent((text) => readMessage(text));
    return () => {
      stopListening();
      latest.cancel();
    };
  }, [latest]);

  const { isSent } = state;
  useEffect(() => {
    if (!isSent) return;
    const timer = setInterval(() => dispatch({ type: 'ticked' }), 1000);
    return () => clearInterval(timer);
  }, [isSent]);

  async function verify() {
    if (!canVerify(state)) return;
    const code = readCode(state.typed);
    const ticket = latest.start();
    dispatch({ type: 'checking' });
    try {
      const result = await verifyCode(code, state.token);
      if (!ticket.isLatest()) return;
      if (result?.verified === true) onVerified(code);
      else dispatch({ type: 'wrong' });
    } catch (error) {
      if (!ticket.isLatest()) return;
      dispatch({ type: 'notChecked' });
      showErrorMessage(error);
    }
  }

  return { state, type, verify };
}
