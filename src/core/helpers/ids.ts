export type Id = string | number;

/** Compares ids, which the services write as numbers in one place and as texts in another. */
export const isSameId = (one?: Id | null, other?: Id | null) =>
  one !== undefined && one !== null && String(one) === String(other);
