/** A traveller is known by a Turkish identity number, or by a passport's. One field takes either. */
export interface Identity {
  isCitizen: boolean;
  documentNo: string;
}

export const isIdentityNumber = (text: string) => /^\d{11}$/.test(text);

/** Whoever turns out to be no citizen may have typed the passport's number already. */
export const changeCitizen = (isCitizen: boolean): Partial<Identity> =>
  isCitizen ? { isCitizen, documentNo: '' } : { isCitizen };

/** The number under the name of its document; the other one is empty. */
export const numbersOf = ({ isCitizen, documentNo }: Identity) => ({
  identityNo: isCitizen ? documentNo : '',
  passportNo: isCitizen ? '' : documentNo,
});
