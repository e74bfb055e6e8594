import { twoDigits } from '@/core/helpers/text';
/** Digits of a code, and the seconds it is good for. */
export const OTP_LENGTH = 6;
export const TIMER_DURATION = 180;
const MOST_WRONG_CODES = 3;

export interface OtpState {
  /** Identifies the code that was sent; "" when the server gave none. */
  token: string;
  /** The code field's text. */
  typed: string;
  wrongCodeCounter: number;
  /** Whether a code is being sent or checked. */
  isBusy: boolean;
  /** Whether the code has been sent; the clock runs from then on. */
  isSent: boolean;
  secondsLeft: number;
}

export type OtpEvent =
  | { type: 'sent'; token?: string }
  | { type: 'notSent' }
  | { type: 'typed'; text: string }
  | { type: 'checking' }
  | { type: 'wrong' }
  | { type: 'notChecked' }
  | { type: 'ticked' };

/** State of a dialog that has just opened and sends a code. */
export const openedState: OtpState = {
  token: '',
  typed: '',
  wrongCodeCounter: 0,
  isBusy: true,
  isSent: false,
  secondsLeft: TIMER_DURATION,
};

export function otpReducer(state: OtpState, event: OtpEvent): OtpState {
  switch (event.type) {
    case 'sent':
      // The message may be faster than this answer: what it brought stays.
      return { ...state, isBusy: false, token: event.token ?? '', isSent: true };
    case 'typed':
      return { ...state, typed: event.text };
    case 'checking':
      return { ...state, isBusy: true };
    case 'wrong':
      return { ...state, isBusy: false, wrongCodeCounter: state.wrongCodeCounter + 1 };
    case 'notSent':
    case 'notChecked':
      return { ...state, isBusy: false };
    case 'ticked':
      return { ...state, secondsLeft: Math.max(0, state.secondsLeft - 1) };
  }
}

export const isLocked = ({ wrongCodeCounter }: OtpState) => wrongCodeCounter >= MOST_WRONG_CODES;
export const isExpired = ({ secondsLeft }: OtpState) => secondsLeft <= 0;
export const canVerify = (state: OtpState) =>
  readCode(state.typed).length === OTP_LENGTH && !state.isBusy && !isLocked(state) && !isExpired(state);

/** The digits of what was typed or pasted. */
export const readCode = (text: string) => text.replace(/[^0-9]/g, '').slice(0, OTP_LENGTH);

/** The first six digits that stand alone in a message. */
export const extractOtpFromText = (text: string) => new RegExp(`\\b[0-9]{${OTP_LENGTH}}\\b`).exec(text)?.[0];

/** "3:00" */
export const formatTimeLeft = (seconds: number) => `${Math.floor(seconds / 60)}:${twoDigits(seconds % 60)}`;
