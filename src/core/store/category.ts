import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export const categorySlice = createSlice({
  name: 'category',
  /** Title of the menu entry pressed last, and of its page. */
  initialState: { title: '' },
  reducers: {
    setTitle(state, { payload }: PayloadAction<string>) {
      state.title = payload;
    },
  },
});

export const { setTitle } = categorySlice.actions;

export const selectTitle = (state: { category: { title: string } }) => state.category.title;
