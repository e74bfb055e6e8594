import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

interface VersionAlertState {
  show: boolean;
  message: string;
  /** A forced update cannot be put off. */
  type: 'force' | 'info' | '';
}

type Root = { versionAlert: VersionAlertState };

const initialState: VersionAlertState = { show: false, message: '', type: '' };

export const versionAlertSlice = createSlice({
  name: 'versionAlert',
  initialState,
  reducers: {
    showVersionAlert: (_, { payload }: PayloadAction<{ message: string; type: 'force' | 'info' }>) => ({
      show: true,
      message: payload.message,
      type: payload.type,
    }),
    hideVersionAlert(state) {
      state.show = false;
    },
  },
});

export const { showVersionAlert, hideVersionAlert } = versionAlertSlice.actions;

export const selectVersionAlert = (state: Root) => state.versionAlert;
