/*
 * Keeps what the app knows of its member: the user, the token, favourites, a sign-in under way,
 * visited hotels and where to go next. Signing in and signing out write the same five members and
 * leave visited hotels and the redirect alone. Setters that change part of the user spread the old
 * one into a new object, which also works when there is none. Selectors fill gaps from the initial
 * values, so screens should read through them and not from the state itself.
 */
import { createSelector, createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { VisitedHotel } from '@/core/records/hotel-page';
import type {
  AccountUser,
  LastTwoItem,
  RedirectTarget,
  RegisterProcess,
  SignedInUser,
  UserDetail,
  UserFav,
} from '@/core/records/member';

export interface AccountState {
  user: SignedInUser;
  token: string | null;
  isLogin: boolean;
  userFavs: UserFav[];
  /** Hotels looked at, newest first; of guests, too. */
  visitedHotels: VisitedHotel[];
  registerProcess: RegisterProcess;
  redirectTo: RedirectTarget | null;
}

/**
 * Just the part of the store that the selectors need, so this module doesn't have to import the
 * store's own type.
 */
type Root = { account: AccountState };

const MOST_VISITED_HOTELS = 10;

/** Nobody is signed in: nothing is known, and all counts are zero. */
export const guest: AccountUser = {
  memberId: 0,
  memberLoginId: '',
  name: '',
  surname: '',
  nameSurname: '',
  email: '',
  phoneNumber: '',
  isLoyaltyMember: false,
  loyaltyMemberId: 0,
  loyaltyPoint: 0,
  loyaltyDraftPoint: 0,
  gender: '',
  commentCount: 0,
  favoriteCount: 0,
  reservationCount: 0,
  sinceYear: 0,
  commentsLastTwo: [],
  favoritesLastTwo: [],
};

/** Record while no sign-in is under way. */
export const noProcess: RegisterProcess = {
  processType: '',
  memberId: 0,
  email: '',
  phoneNumber: '',
  emailVerified: true,
  phoneVerified: true,
  phoneVerificationCode: '',
  step: 0,
};

/**
 * Serves both the start and `setLogout`. Visited hotels and the redirect are left out, so they
 * outlast a sign-out.
 */
const signedOut = { user: guest, isLogin: false, token: null, registerProcess: noProcess, userFavs: [] };

const initialState: AccountState = { ...signedOut, visitedHotels: [], redirectTo: null };

// A restored record may lack any member, so the setters rely on none.
export const accountSlice = createSlice({
  name: 'account',
  initialState,
  reducers: {
    setLogin(state, { payload }: PayloadAction<{ user: SignedInUser; token?: string | null; userFavs: UserFav[] }>) {
      // A sign-in without a token stores null, so the token of an earlier member can't stay
      // behind.
      const { user, token = null, userFavs } = payload;
      Object.assign(state, { user, token, userFavs, isLogin: true, registerProcess: noProcess });
    },
    setLogout(state) {
      Object.assign(state, signedOut);
    },
    setAccountLoyaltyPoint(state, { payload }: PayloadAction<number>) {
      state.user = { ...state.user, loyaltyPoint: payload };
    },
    setRegisterProcess(state, { payload }: PayloadAction<RegisterProcess>) {
      state.registerProcess = payload;
    },
    setRegisterProcessDefault(state) {
      state.registerProcess = noProcess;
    },
    setAccountUser(state, { payload }: PayloadAction<SignedInUser>) {
      // Replaces the whole user, unlike `updateAccountUser`: members missing from the payload are
      // lost, and `selectUser` then shows those of `guest`.
      state.user = payload;
    },
    setUserDetail(state, { payload }: PayloadAction<Partial<UserDetail>>) {
      // Details are kept within the user, which is why `selectUserDetail` reads the same object.
      state.user = { ...state.user, ...payload };
    },
    updateAccountUser(state, { payload }: PayloadAction<Partial<AccountUser>>) {
      state.user = { ...state.user, ...payload };
    },
    setUserFavs(state, { payload }: PayloadAction<UserFav[]>) {
      // The count and the short list are derived here so that they agree with the full one: five
      // favourites give a count of 5 and the first two of them, in the order of the payload.
      state.userFavs = payload;
      state.user = {
        ...state.user,
        favoriteCount: payload.length,
        favoritesLastTwo: payload.slice(0, 2).map(({ photoUrl, productName }) => ({ photoUrl, productName })),
      };
    },
    // Works as a switch, by product name: with [A, B] held, C gives [C, A], while A gives [B]. The
    // count and `userFavs` aren't touched.
    updateLastTwoFavs(state, { payload }: PayloadAction<LastTwoItem>) {
      const held = state.user?.favoritesLastTwo ?? [];
      const others = held.filter(({ productName }) => productName !== payload.productName);
      // Equal lengths mean that the filter found nothing to take out.
      const isNew = others.length === held.length;
      state.user = { ...state.user, favoritesLastTwo: isNew ? [payload, ...held.slice(0, 1)] : others };
    },
    updateLastTwoComments(state, { payload }: PayloadAction<LastTwoItem>) {
      // Puts the new comment first and keeps one older: [A, B] and C give [C, A]. Names aren't
      // compared here.
      state.user = { ...state.user, commentsLastTwo: [payload, ...(state.user?.commentsLastTwo ?? []).slice(0, 1)] };
    },
    setVisitedHotels(state, { payload }: PayloadAction<VisitedHotel>) {
      // A hotel seen before moves to the front instead of standing twice: [1, 2, 3] and 2 give [2,
      // 1, 3]. An eleventh hotel pushes out the oldest.
      const others = (state.visitedHotels ?? []).filter(({ id }) => id !== payload.id);
      state.visitedHotels = [payload, ...others].slice(0, MOST_VISITED_HOTELS);
    },
    clearVisitedHotels(state) {
      state.visitedHotels = [];
    },
    setRedirectTo(state, { payload }: PayloadAction<RedirectTarget | null>) {
      state.redirectTo = payload;
    },
  },
});

export const {
  setLogin,
  setLogout,
  setAccountLoyaltyPoint,
  setRegisterProcess,
  setRegisterProcessDefault,
  setAccountUser,
  setUserDetail,
  updateAccountUser,
  setUserFavs,
  updateLastTwoFavs,
  updateLastTwoComments,
  setVisitedHotels,
  clearVisitedHotels,
  setRedirectTo,
} = accountSlice.actions;

// Readers, too, see initial values in place of missing members.
export const selectUser = createSelector([(state: Root) => state.account.user], (user): AccountUser => ({
  ...guest,
  ...user,
}));
/** Details of the member as far as they are known: the sign-in doesn't answer them, the account home loads them. */
export const selectUserDetail = (state: Root): Partial<UserDetail> => state.account.user;
/**
 * Memoised because the spread makes a new object: callers get the same one until the stored record
 * changes, and aren't drawn again for nothing.
 */
export const selectAccountRegisterProcess = createSelector(
  [(state: Root) => state.account.registerProcess],
  (registerProcess): RegisterProcess => ({ ...noProcess, ...registerProcess }),
);
export const selectIsLogin = (state: Root) => state.account.isLogin ?? false;
/** Whether this member is still there: an answer may come after another one's sign-in. */
export const selectIsSignedIn = (state: Root, memberId: number) =>
  selectIsLogin(state) && state.account.user.memberId === memberId;
/**
 * The fallback is the one array of the initial state; a fresh `[]` would look like a change at
 * every read.
 */
export const selectUserFavs = (state: Root) => state.account.userFavs ?? initialState.userFavs;
export const selectVisitedHotels = (state: Root) => state.account.visitedHotels ?? initialState.visitedHotels;
export const selectRedirectTo = (state: Root) => state.account.redirectTo ?? null;
