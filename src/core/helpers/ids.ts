export type Id = string | number;

/** The services write an id as a number in one place and as a text in another. */
export const isSameId = (one?: Id | null, other?: Id | null) =>
  one !== undefined && one !== null && String(one) === String(other);
