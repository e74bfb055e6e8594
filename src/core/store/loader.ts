import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

interface LoaderState {
  show: boolean;
  text: string | null;
  /** Keeps the overlay until it is hidden; otherwise it ends by itself. */
  screen: boolean;
}

type Root = { loader: LoaderState };

const initialState: LoaderState = { show: false, text: null, screen: false };

export const loaderSlice = createSlice({
  name: 'loader',
  initialState,
  reducers: {
    showLoader(state) {
      state.show = true;
    },
    showLoaderWithText(state, { payload }: PayloadAction<string>) {
      state.show = true;
      state.text = payload;
    },
    hideLoader(state) {
      state.show = false;
      state.text = null;
    },
    setScreen(state, { payload }: PayloadAction<boolean>) {
      state.screen = payload;
    },
  },
});

export const { showLoader, showLoaderWithText, hideLoader, setScreen } = loaderSlice.actions;

export const selectLoader = (state: Root) => state.loader.show;
export const selectLoaderText = (state: Root) => state.loader.text;
export const selectTimeless = (state: Root) => state.loader.screen;
