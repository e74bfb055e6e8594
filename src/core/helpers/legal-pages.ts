import { settings } from '@/core/settings';

import { trimAddress } from './trim-address';

export interface LegalDocument {
  title: string;
  uri: string;
}

/** A page of the web site in the form made for the app, without the site's own header. */
export function pageAddress(path: string): string {
  return `${settings.RUVUR_BACKREF}/${path}?requestMode=zentravoyaApp`;
}

// The tables overlap, but each has titles of its own.

/** Pages by their index: the club's three, then those of the checkout. */
export const webViewValues: LegalDocument[] = [
  { title: 'VA Rude Üyelik Sözleşmesi', uri: pageAddress('zv-club-uyelik-sozlesmesi') },
  { title: 'VA Rude Aydınlatma Metni', uri: pageAddress('zv-club-aydinlatma-metni') },
  { title: 'VA Rude Açık Rıza Metni', uri: pageAddress('zv-club-acik-riza') },
  { title: 'Kişisel Verilerin Korunması', uri: pageAddress('acik-riza-bilgilendirme') },
  { title: 'Ticari Elektronik İleti Onay Metni', uri: pageAddress('ticari-elektronik-ileti') },
  { title: 'İptal Güvence Paketi', uri: pageAddress('erken-rezervasyon-iptal-guvence-paketi') },
];

/** Pages of the sign-up, which links may open too. */
export const AGREEMENTS = {
  PRIVACY_POLICY: { TITLE: 'Gizlilik Sözleşmesi', URI: pageAddress('gizlilik-sozlesmesi') },
  ZV_CLUB_MEMBERSHIP: { TITLE: 'VA Rude Üyelik Sözleşmesi', URI: pageAddress('zv-club-uyelik-sozlesmesi') },
  ZV_CLUB_LIGHTING_TEXT: { TITLE: 'VA Rude Aydınlatma Metni', URI: pageAddress('zv-club-aydinlatma-metni') },
  ZV_CLUB_CONSENT: { TITLE: 'VA Rude Açık Rıza Metni', URI: pageAddress('zv-club-acik-riza') },
  KVKK_CONSENT: { TITLE: 'Kişisel Verilerin Korunması', URI: pageAddress('acik-riza-bilgilendirme') },
  COMMERCIAL_ETK: { TITLE: 'Ticari Elektronik İleti Onay Metni', URI: pageAddress('ticari-elektronik-ileti') },
};

/** Documents of the call-back form and its consents, and the club's pages. */
export const LEGAL_DOCUMENTS = {
  ZV_CLUB_MEMBERSHIP: { title: 'VA Rude Üyelik Sözleşmesi', uri: pageAddress('zv-club-uyelik-sozlesmesi') },
  ZV_CLUB_LIGHTING_TEXT: { title: 'VA Rude Aydınlatma Metni', uri: pageAddress('zv-club-aydinlatma-metni') },
  ZV_CLUB_CONSENT: { title: 'VA Rude Açık Rıza Metni', uri: pageAddress('zv-club-acik-riza') },
  KVKK_CONSENT: { title: 'KVKK Açık Rıza Metni', uri: pageAddress('acik-riza-bilgilendirme') },
  KVKK_LIGHTING: { title: 'KVKK Aydınlatma Metni', uri: pageAddress('kisisel-verilerin-korunmasi') },
  COMMERCIAL_ETK: { title: 'Ticari Elektronik İleti Onay Metni', uri: pageAddress('ticari-elektronik-ileti') },
} satisfies Record<string, LegalDocument>;

export const LEGAL_DOCUMENT_LIST: LegalDocument[] = Object.values(LEGAL_DOCUMENTS);

/** Path of an address, of a link of the app's own scheme, or of a bare path. */
const normalizeAgreementPath = (link: string) =>
  trimAddress(link.split('?')[0] ?? '')
    .replace(/^https?:\/\/[^/]*/i, '')
    .replace(/^zentravoya:\/\//i, '')
    .replace(/^\//, '');

/** The agreement that a link points to, if any. */
export function getAgreementByPath(link: string) {
  const path = normalizeAgreementPath(link);
  return Object.values(AGREEMENTS).find(({ URI }) => normalizeAgreementPath(URI) === path);
}
