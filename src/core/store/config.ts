import { createSelector, createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { AppConfig } from '@/core/records/start-up';

type Environment = 'production' | 'development';

export interface ConfigState extends AppConfig {
  env: Environment;
}

type Root = { config: ConfigState };

const initialState: ConfigState = {
  loyaltyMinCart: 0,
  loyaltyMaxUsablePoint: 0,
  loyaltyMaxUsablePointRate: 0,
  loyaltyMaxEarnPointOneBooking: 0,
  loyaltyMaxEarnPointOneYear: 0,
  loyaltyWelcomeBonus: 0,
  appDownloadAndroid: '',
  appDownloadIOS: '',
  appDownloadHuawei: '',
  hotelMenu: [],
  campaigns: [],
  publicHolidays: [],
  categoryMenu: [],
  hotelThemesMenu: [],
  tourMenu: [],
  barCounters: [],
  ipAddress: '0.0.0.0',
  version: '5.0.0',
  os: 'android',
  osVersion: '',
  device: '',
  sessionId: '',
  env: 'production',
  attAllowed: false,
};

export const configSlice = createSlice({
  name: 'config',
  initialState,
  reducers: {
    setConfig: (state, { payload }: PayloadAction<AppConfig>) => ({ ...payload, env: state.env }),
    setEnvironment(state, { payload }: PayloadAction<Environment>) {
      state.env = payload;
    },
  },
});

export const { setConfig, setEnvironment } = configSlice.actions;

/** The record of an earlier version may lack members; readers see their initial values. */
export const selectConfig = createSelector([(state: Root) => state.config], (config): ConfigState => ({
  ...initialState,
  ...config,
}));

const select =
  <Key extends keyof ConfigState>(key: Key) =>
  (state: Root) =>
    selectConfig(state)[key];

export const selectHotelMenu = select('hotelMenu');
export const selectCampaigns = select('campaigns');
export const selectPublicHolidays = select('publicHolidays');
export const selectCategoryMenu = select('categoryMenu');
export const selectHotelThemesMenu = select('hotelThemesMenu');
export const selectTourMenu = select('tourMenu');
export const selectBarCounters = select('barCounters');
export const selectIpAddress = select('ipAddress');
export const selectEnvironment = select('env');
export const selectVersion = select('version');
export const selectLoyaltyMinCart = select('loyaltyMinCart');
export const selectLoyaltyMaxUsablePoint = select('loyaltyMaxUsablePoint');
export const selectLoyaltyMaxUsablePointRate = select('loyaltyMaxUsablePointRate');
export const selectLoyaltyMaxEarnPointOneBooking = select('loyaltyMaxEarnPointOneBooking');
export const selectLoyaltyMaxEarnPointOneYear = select('loyaltyMaxEarnPointOneYear');
export const selectLoyaltyWelcomeBonus = select('loyaltyWelcomeBonus');
export const selectAttAllowed = select('attAllowed');
export const selectAndroidUrl = select('appDownloadAndroid');
export const selectIOSUrl = select('appDownloadIOS');
export const selectHuaweiUrl = select('appDownloadHuawei');
