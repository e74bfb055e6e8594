/*
 * Holds the lookup tables behind the words in hotel entries, which serve as keys: a feature,
 * board, perk or kind is looked up by the very text the entry uses. `facts.ts` turns them into
 * notes, flags and type numbers, while `filters.ts` builds filter paths from `under` and `boards`.
 * A renamed key must therefore be renamed in the hotel entries too. `satisfies` checks the shape
 * of the values yet keeps the exact keys.
 */
import type { HotelNote, HotelRecord } from '@/core/records/hotel-search';

// The words that hotel entries are written in. "a / b / c" puts a word below others in the filter tree.

export interface Feature {
  /**
   * Path of the words above the feature; the filters append its name. "Kumlu Plaj" under "Deniz ve
   * Plaj / Plaj" becomes "Deniz ve Plaj / Plaj / Kumlu Plaj", three levels deep. Filter ids are
   * built from these names, so rewording one changes the ids below it.
   */
  under: string;
  /**
   * Text of the note that `notesOf` makes; a feature without it still gets a note, with a title
   * alone.
   */
  note?: string;
  /** Flag that analytics read. */
  flag?: keyof HotelRecord;
}

/** A feature's name also picks its icon. */
export const features = {
  'Denize Sıfır': { under: 'Deniz ve Plaj', flag: 'seaSide' },
  'Deniz Manzaralı': { under: 'Deniz ve Plaj', note: 'Odaların çoğu deniz manzaralıdır.' },
  'Sığ Deniz': { under: 'Deniz ve Plaj', note: 'Deniz ilk 30 metrede yavaşça derinleşir.' },
  'Özel Plaj': { under: 'Deniz ve Plaj / Plaj', note: 'Otelin plajında şezlong ve şemsiye ücretsizdir.' },
  'Kumlu Plaj': { under: 'Deniz ve Plaj / Plaj' },
  'Çakıllı Plaj': { under: 'Deniz ve Plaj / Plaj', note: 'Deniz ayakkabısı almanızı öneririz.' },
  'Mavi Bayraklı Plaj': { under: 'Deniz ve Plaj / Plaj', flag: 'hasBlueFlag' },
  Aquapark: {
    under: 'Havuz',
    note: 'Kaydıraklar 10.00-12.00 ve 14.00-17.00 saatlerinde açıktır.',
    flag: 'hasAquapark',
  },
  'Su Kaydırağı': { under: 'Havuz' },
  'Termal Havuz': { under: 'Havuz', note: 'Kadın, erkek ve aile havuzları ayrıdır.', flag: 'hasThermal' },
  'Çocuk Dostu': { under: 'Aile', note: '4-12 yaş için çocuk kulübü her gün açıktır.' },
  'Aile Oteli': { under: 'Aile' },
  'Yetişkin Oteli': { under: 'Çiftler', note: 'Otel 16 yaş ve üzeri misafir kabul eder.' },
  'Balayı Konsepti': {
    under: 'Çiftler',
    note: 'Odada meyve sepeti ve bir akşam yemeği hediyedir.',
    flag: 'isHoneymoonHotel',
  },
  'Spa Merkezi': { under: 'Hizmetler', note: 'Hamam ve sauna ücretsiz, masaj ücretlidir.' },
  'A La Carte Restoran': { under: 'Hizmetler', note: 'Bir konaklamada bir akşam ücretsizdir.' },
  'Ücretsiz Transfer': { under: 'Hizmetler', note: 'En az 3 gece konaklamalarda geçerlidir.' },
  'Evcil Hayvan Dostu': { under: 'Hizmetler', note: '8 kiloya kadar evcil hayvan kabul edilir.', flag: 'petFriendly' },
  'Engelli Dostu Otel': { under: 'Hizmetler', flag: 'disabledFriendly' },
} satisfies Record<string, Feature>;

/**
 * Each value is the board's parent in the filter tree. "Ultra Her Şey Dahil" gives the path "Her
 * Şey Dahil / Ultra Her Şey Dahil", so a guest who chooses the parent finds these hotels as well.
 */
export const boards = {
  'Ultra Her Şey Dahil': 'Her Şey Dahil',
  'Alkolsüz Her Şey Dahil': 'Her Şey Dahil',
  'Her Şey Dahil': '',
  'Tam Pansiyon': '',
  'Yarım Pansiyon': '',
  'Oda Kahvaltı': '',
  'Sadece Oda': '',
};

/** Perks of a hotel, as badges beside the price. */
export const perks = {
  '7 Gece Kal 6 Gece Öde': { icon: 'zv-star-01', note: '7 gece ve üzeri konaklamalarda bir gece ücretsizdir.' },
  'Ücretsiz Masaj': { icon: 'spa-merkezi', note: 'Yetişkin başına 30 dakikalık masaj hediyedir.' },
  'Geç Çıkış': { note: 'Müsaitliğe göre odanızı 16.00’ya kadar kullanabilirsiniz.' },
  'Oda Yükseltme': { icon: 'zv-star-01' },
  'Balayı Hediyesi': { icon: 'balayi', note: 'Evlilik cüzdanı ile girişte oda süslemesi hediyedir.' },
  'Ücretsiz Skipass': { icon: '', note: 'Hafta içi konaklamalarda her güne bir skipass dahildir.' },
} satisfies Record<string, HotelNote>;

/**
 * The filters take a hotel's payment words as whole paths, so a key containing " / " would split
 * into two levels.
 */
export const payments = {
  'Kartsız Rezervasyon': 'kartsiz-rezervasyon',
  'Kaporalı Ödeme': 'kaporali-odeme',
  "4'te 1 Öde": '4te1-pay',
};

/**
 * "Son 3 Oda" has no `icon`, so code that reads a highlight by its key must allow for that.
 */
export const highlights = {
  'Editörün Seçimi': { titleBadgeColor: '#115BB9', backgroundColor: '#EDF4FD', icon: '/images/logos/editorun-secimi' },
  'Son 3 Oda': { titleBadgeColor: '#D80939', backgroundColor: '#FDF0F3' },
};

/** The agency's hotel types: their numbers, and how the months move their prices, January first. */
export const kinds = {
  sea: { hotelType: 8, months: [55, 55, 60, 75, 90, 115, 140, 145, 115, 85, 60, 60] },
  thermal: { hotelType: 3, months: [115, 115, 100, 95, 90, 85, 80, 80, 90, 100, 105, 110] },
  cyprus: { hotelType: 1, months: [70, 70, 75, 85, 95, 110, 130, 130, 115, 95, 75, 80] },
  city: { hotelType: 2, months: [85, 85, 95, 110, 115, 105, 100, 100, 110, 110, 95, 105] },
  winter: { hotelType: 4, months: [150, 150, 115, 60, 50, 50, 50, 55, 50, 55, 70, 145] },
};

/** Cities from which a coach brings guests. Sorted as the reservation system sorts: "Ç", "İ" and "Ş" after "Z". */
export const coachCities = (
  'Adana Adıyaman Afyonkarahisar Aksaray Amasya Ankara Balıkesir Bartın Bilecik Bolu Burdur Bursa Denizli Diyarbakır ' +
  'Düzce Edirne Elazığ Erzincan Erzurum Eskişehir Gaziantep Giresun Hatay Isparta Kahramanmaraş Karabük Karaman ' +
  'Kastamonu Kayseri Kocaeli Konya Kütahya Kırklareli Kırıkkale Kırşehir Malatya Manisa Mersin Niğde Ordu Sakarya ' +
  'Samsun Sivas Tekirdağ Tokat Çanakkale Çorum İstanbul İzmir Şanlıurfa'
).split(' ');
