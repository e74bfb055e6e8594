/** Identifies a traveller by a Turkish identity number or a passport's. One field takes either. */
export interface Identity {
  isCitizen: boolean;
  documentNo: string;
}

export const isIdentityNumber = (text: string) => /^\d{11}$/.test(text);

/** The number stays when citizenship is switched off: it may be the passport's already. */
export const changeCitizen = (isCitizen: boolean): Partial<Identity> =>
  isCitizen ? { isCitizen, documentNo: '' } : { isCitizen };

/** The number under the name of its document; the other one is empty. */
export const numbersOf = ({ isCitizen, documentNo }: Identity) => ({
  identityNo: isCitizen ? documentNo : '',
  passportNo: isCitizen ? '' : documentNo,
});
