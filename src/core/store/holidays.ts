import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { PublicHoliday } from '@/core/records/start-up';

/** Unused so far: the calendars take their holidays from `config`. */
export const holidaysSlice = createSlice({
  name: 'publicHoliday',
  initialState: { holidays: [] as PublicHoliday[] },
  reducers: {
    setPublicHolidays: (_, { payload }: PayloadAction<PublicHoliday[]>) => ({ holidays: payload }),
  },
});

export const { setPublicHolidays } = holidaysSlice.actions;
