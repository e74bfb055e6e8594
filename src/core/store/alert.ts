import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export interface AlertPayload {
  type?: 'success' | 'error' | 'warning';
  bold?: string;
  msg?: string;
  /** Action after closing: opens this route, closes so many screens, or runs `onPress`. */
  hasRoute?: boolean;
  route?: string;
  routeParams?: Record<string, unknown>;
  shouldGoBack?: boolean;
  goBackCount?: number | null;
  onPress?: (() => void) | null;
}

interface AlertState extends AlertPayload {
  show: boolean;
  msgList: string[];
}

type Root = { alert: AlertState };

const noMessage = { msg: '', msgList: [], hasRoute: false, route: '', routeParams: {} };
const noWayOn = { shouldGoBack: false, goBackCount: null, onPress: null };

const initialState: AlertState = { show: false, type: 'success', bold: '', ...noMessage, ...noWayOn };

// An error keeps `shouldGoBack`, `goBackCount` and `onPress` of a box that is still open.
const anError = { ...noMessage, show: true, type: 'error', bold: '' } as const;

export const alertSlice = createSlice({
  name: 'alert',
  initialState,
  reducers: {
    showAlert: (_, { payload }: PayloadAction<AlertPayload>) => ({
      ...payload,
      show: true,
      msgList: [],
      shouldGoBack: payload.shouldGoBack ?? false,
    }),
    showAlertList(state, { payload }: PayloadAction<AlertPayload & { msgList: string[] }>) {
      Object.assign(state, payload, { show: true });
    },
    showErrorAlert: (state, { payload }: PayloadAction<string>) => ({ ...state, ...anError, msg: payload }),
    showErrorAlertList: (state, { payload }: PayloadAction<string[]>) => ({ ...state, ...anError, msgList: payload }),
    hideAlert: (state) => ({ ...state, ...noMessage, ...noWayOn, show: false, type: 'error' as const }),
  },
});

export const { showAlert, showAlertList, showErrorAlert, showErrorAlertList, hideAlert } = alertSlice.actions;

export const selectAlert = (state: Root) => state.alert;
