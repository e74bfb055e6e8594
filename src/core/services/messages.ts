import { devLog } from '@/core/helpers/dev-log';
import { store, type AppDispatch } from '@/core/store';
import { hideAlert, selectAlert, showAlert, showErrorAlert, showErrorAlertList } from '@/core/store/alert';
import { hideLoader, selectLoader } from '@/core/store/loader';

import { apiMessage, apiMessageList, appMessage, unexpectedText } from './failures';

/** Called with false when the message is shown. */
type SetBusy = (isBusy: false) => void;

const connectionText = 'İnternet bağlantınızı kontrol ediniz.';
const connectionFailures = ['Network request timed out', 'Network request failed'];
export const isLineLost = (message: string) => connectionFailures.some((text) => message.includes(text));

/** The loading overlay has to be gone from the screen before the alert box opens. */
const OVERLAY_LEAVES_MS = 900;

/** Text for the traveller: one, or a list. */
function readFailure(failure: unknown): string | string[] {
  const message = (failure as { message?: unknown } | null | undefined)?.message;
  devLog('Failure:', typeof message === 'string' ? message : 'without a message');
  if (typeof message !== 'string') return unexpectedText;
  if (message.startsWith(apiMessageList)) return message.slice(apiMessageList.length).split(' - ');
  if (isLineLost(message)) return connectionText;
  const prefix = [apiMessage, appMessage].find((text) => message.startsWith(text));
  return prefix ? message.slice(prefix.length) : unexpectedText;
}

function hideOverlay() {
  const wasShowing = store.getState().loader.show;
  if (wasShowing) store.dispatch(hideLoader());
  return wasShowing;
}

/** Messages that wait until the overlay has gone. */
let due = 0;

/** Shows a box once the overlay has gone. */
export function afterOverlay(showBox: () => void) {
  due++;
  setTimeout(
    () => {
      due--;
      showBox();
    },
    hideOverlay() ? OVERLAY_LEAVES_MS : 0,
  );
}

/** Whether neither an overlay nor a message lies over the page, or is about to. */
export function isPageFree() {
  const state = store.getState();
  return !due && !selectLoader(state) && !selectAlert(state).show;
}

const LOOK_MS = 100;

/** Does what nobody has pressed, once the page is free. Returns how to give it up. */
export function whenPageIsFree(act: () => void, afterMs = 0) {
  let timer = setTimeout(function look() {
    if (isPageFree()) act();
    else timer = setTimeout(look, LOOK_MS);
  }, afterMs);
  return () => clearTimeout(timer);
}

/** Failures already shown: whoever catches one may pass it to `showErrorMessage()`, which won't repeat it. */
const shown = new WeakSet<object>();

/** Shows a failure and throws it on. */
export function showAndThrow(failure: object): never {
  showErrorMessage(failure);
  shown.add(failure);
  throw failure;
}

/** Shows a failure in the alert box. */
export function showErrorMessage(failure: unknown, setBusy?: SetBusy) {
  const text = readFailure(failure);
  setBusy?.(false);
  if (shown.has(failure as object)) return void hideOverlay();
  afterOverlay(() => store.dispatch(typeof text === 'string' ? showErrorAlert(text) : showErrorAlertList(text)));
}

/** The text of a failure, for a screen that shows it itself. */
export function getErrorMessage(failure: unknown, setBusy?: SetBusy) {
  const text = readFailure(failure);
  setBusy?.(false);
  hideOverlay();
  return typeof text === 'string' ? text : text.join(', ');
}

/** Never replaces a box that closes the page, such as the one at the end of a price hold. */
export function showSuccessMessage(text: string, setBusy?: SetBusy) {
  setBusy?.(false);
  afterOverlay(() => {
    if (!selectAlert(store.getState()).shouldGoBack) store.dispatch(showAlert({ type: 'success', msg: text }));
  });
}

/**
 * Ends a message whose closing leads back, once its page has been closed by something else. Other messages stay: they may
 * tell of a payment.
 */
export function endMessageOfClosedPage() {
  const { show, shouldGoBack, onPress } = selectAlert(store.getState());
  if (!show || !shouldGoBack) return;
  store.dispatch(hideAlert());
  onPress?.();
}

/** Shows what is missing for a press to count; `onPress` runs when the box is closed. */
export const showWarning = (text: string, onPress?: () => void) =>
  void store.dispatch(showAlert({ type: 'warning', msg: text, onPress }));

export function showUnexpectedMessage(dispatch?: AppDispatch, detail?: unknown, setBusy?: SetBusy) {
  dispatch?.(hideLoader());
  dispatch?.(showAlert({ type: 'error', msg: 'İşlem sırasında beklenmedik bir hata oluştu.' }));
  if (detail !== undefined) devLog(detail);
  setBusy?.(false);
}
