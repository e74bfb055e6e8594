import type { CyprusAlert } from '@/core/records/hotel-search';
import type { Hotel } from '../hotel';

// prettier-ignore
export const cyprus: Hotel[] = [
  { id: 2001, name: 'Akdeniz Feneri Girne', place: 'Kıbrıs / Girne / Karaoğlanoğlu', at: [35.3389, 33.2724],
    kind: 'cyprus', class: '5 Yıldızlı Otel', board: 'Her Şey Dahil', night: 5000, score: 9, reviews: 1064,
    steady: [4000, 5000], discount: 20, scenes: ['deniz', 'havuz', 'koy'],
    has: ['Denize Sıfır', 'Spa Merkezi', 'Aile Oteli', 'Özel Plaj'], freeChildren: [1, 12],
    pays: ['Kartsız Rezervasyon'], cancel: 'free', bestPrice: true },
  { id: 1201, name: 'Limon Bahçesi Resort', place: 'Kıbrıs / Girne / Alsancak', at: [35.3421, 33.2018], kind: 'cyprus',
    class: '5 Yıldızlı Otel', board: 'Her Şey Dahil', night: 8900, discount: 30, score: 8.9, reviews: 1310,
    scenes: ['deniz', 'havuz', 'cam'], has: ['Denize Sıfır', 'Çocuk Dostu', 'Ücretsiz Transfer'], freeChildren: [2, 12],
    pays: ['Kartsız Rezervasyon'], cancel: 'free', bestPrice: true },
  { id: 1202, name: 'Kızıl Kaya Bafra', place: 'Kıbrıs / İskele / Bafra', at: [35.3812, 34.0659], kind: 'cyprus',
    class: '5 Yıldızlı Otel', board: 'Ultra Her Şey Dahil', night: 11200, discount: 22, score: 9.1, reviews: 1742,
    scenes: ['deniz', 'havuz'], has: ['Kumlu Plaj', 'Aquapark', 'Çocuk Dostu'], freeChildren: [2, 12],
    perks: ['7 Gece Kal 6 Gece Öde'], artists: ['Selin Aksoylu', 'Nehir Ataoğlu'] },
  { id: 1203, name: 'Karpaz Kaplumbağa Evleri', place: 'Kıbrıs / Karpaz', at: [35.5982, 34.3781], kind: 'cyprus',
    class: 'Butik Otel', board: 'Oda Kahvaltı', night: 2600, score: 9, reviews: 84, google: true,
    scenes: ['koy', 'deniz'], has: ['Evcil Hayvan Dostu'] },
  { id: 1204, name: 'Beş Parmak Manzara', place: 'Kıbrıs / Girne / Çatalköy', at: [35.3239, 33.3921], kind: 'cyprus',
    class: '5 Yıldızlı Otel', board: 'Yarım Pansiyon', night: 6700, discount: 35, score: 8.5, reviews: 955,
    scenes: ['havuz', 'deniz', 'sehir'], has: ['Spa Merkezi', 'Deniz Manzaralı'], freeChildren: [1, 12],
    cancel: 'free' },
  { id: 1205, name: 'Surlar İçi Otel', place: 'Kıbrıs / Gazimağusa', at: [35.1252, 33.9403], kind: 'cyprus',
    class: '4 Yıldızlı Otel', board: 'Yarım Pansiyon', night: 3900, discount: 18, score: 7.8, reviews: 367,
    scenes: ['kasaba', 'deniz'], has: ['Kumlu Plaj'], cancel: 'guarantee' },
  { id: 1206, name: 'Eski Liman Taş Otel', place: 'Kıbrıs / Girne / Eski Liman', at: [35.3403, 33.3211], kind: 'cyprus',
    class: 'Butik Otel', board: 'Oda Kahvaltı', night: 3400, discount: 12, score: 8.7, reviews: 212,
    scenes: ['koy', 'kasaba'], has: ['Yetişkin Oteli'], contract: 5, roomOnly: true },
  { id: 1207, name: 'Harup Ağacı Club', place: 'Kıbrıs / Girne / Lapta', at: [35.3518, 33.1643], kind: 'cyprus',
    class: 'Tatil Köyü', board: 'Her Şey Dahil', night: 5800, discount: 27, score: 8.2, reviews: 803,
    scenes: ['cam', 'havuz', 'deniz'], has: ['Özel Plaj', 'Aile Oteli', 'Su Kaydırağı'], freeChildren: [2, 12],
    pays: ["4'te 1 Öde"] },
  { id: 1208, name: 'Ada Rüzgârı Premium', place: 'Kıbrıs / Girne / Alsancak', at: [35.3447, 33.1952], kind: 'cyprus',
    class: '5 Yıldızlı Otel', board: 'Ultra Her Şey Dahil', night: 17600, discount: 20, score: 9.5, reviews: 611,
    scenes: ['havuz', 'deniz', 'koy'], has: ['Denize Sıfır', 'Spa Merkezi', 'A La Carte Restoran'], premium: true,
    perks: ['Oda Yükseltme'], cancel: 'free' },
  { id: 1209, name: 'Yasemin Kokusu Boğaz', place: 'Kıbrıs / İskele / Boğaz', at: [35.3179, 33.9482], kind: 'cyprus',
    class: '4 Yıldızlı Otel', board: 'Tam Pansiyon', night: 4300, discount: 10, score: 8, reviews: 298,
    scenes: ['deniz', 'havuz'], has: ['Denize Sıfır'], freeChildren: [1, 12], contract: 5, cancel: 'conditional' },
  { id: 1210, name: 'Başkent Avlu Otel', place: 'Kıbrıs / Lefkoşa', at: [35.1859, 33.3642], kind: 'cyprus',
    class: '4 Yıldızlı Otel', board: 'Oda Kahvaltı', night: 3100, discount: 25, score: 7.9, reviews: 254,
    scenes: ['sehir', 'kasaba'], has: ['Engelli Dostu Otel'], cancel: 'free' },
];

export const cyprusAlert: CyprusAlert = {
  title: 'KKTC’ye Giriş Koşulları',
  content:
    '<p>T.C. vatandaşları <b>kimlik kartı</b> veya pasaportla giriş yapabilir. Eski tip nüfus cüzdanı geçerli değildir.</p>' +
    '<ul><li>18 yaşından küçükler için anne ve babanın izin belgesi gerekir.</li>' +
    '<li>Yurt dışı çıkış harcı yolcuya aittir.</li></ul>',
  bgColor: '#ddecfe',
  titleColor: '#024293',
  titleIcon: 'warning-icon',
};
