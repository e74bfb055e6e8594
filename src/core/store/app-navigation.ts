import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export interface WebViewLink {
  url: string;
  title?: string;
}

interface AppNavigationState {
  splashVisible: boolean;
  /** Link of an opened push, until the root navigator takes it. */
  notificationLink: string | null;
  /** The web-view sheet is open while this is set. */
  webViewLink: WebViewLink | null;
  hasSeenSignUpModal: boolean;
}

type Root = { appNavigation: AppNavigationState };

const initialState: AppNavigationState = {
  splashVisible: true,
  notificationLink: null,
  webViewLink: null,
  hasSeenSignUpModal: false,
};

export const appNavigationSlice = createSlice({
  name: 'appNavigation',
  initialState,
  reducers: {
    setSplashVisible(state, { payload }: PayloadAction<boolean>) {
      state.splashVisible = payload;
    },
    setNotificationLink(state, { payload }: PayloadAction<string>) {
      state.notificationLink = payload;
    },
    removeNotificationLink(state) {
      state.notificationLink = null;
    },
    setHasSeenSignUpModal(state) {
      state.hasSeenSignUpModal = true;
    },
    setWebViewLink(state, { payload }: PayloadAction<WebViewLink>) {
      state.webViewLink = payload;
    },
    removeWebViewLink(state) {
      state.webViewLink = null;
    },
  },
});

export const {
  setSplashVisible,
  setNotificationLink,
  removeNotificationLink,
  setHasSeenSignUpModal,
  setWebViewLink,
  removeWebViewLink,
} = appNavigationSlice.actions;

export const selectAppNavigation = (state: Root) => state.appNavigation;
export const selectSplashVisible = (state: Root) => state.appNavigation.splashVisible;
export const selectNotificationLink = (state: Root) => state.appNavigation.notificationLink;
export const selectWebViewLink = (state: Root) => state.appNavigation.webViewLink;
export const selectHasSeenSignUpModal = (state: Root) => state.appNavigation.hasSeenSignUpModal;
