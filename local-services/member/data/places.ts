import type { PickerItem } from '@/core/records/picker-item';

/** Provinces in the order of their number plates, which are their values. */
const provinces =
  'Adana Adıyaman Afyonkarahisar Ağrı Amasya Ankara Antalya Artvin Aydın Balıkesir Bilecik Bingöl Bitlis Bolu Burdur Bursa Çanakkale Çankırı Çorum Denizli Diyarbakır Edirne Elazığ Erzincan Erzurum Eskişehir Gaziantep Giresun Gümüşhane Hakkari Hatay Isparta Mersin İstanbul İzmir Kars Kastamonu Kayseri Kırklareli Kırşehir Kocaeli Konya Kütahya Malatya Manisa Kahramanmaraş Mardin Muğla Muş Nevşehir Niğde Ordu Rize Sakarya Samsun Siirt Sinop Sivas Tekirdağ Tokat Trabzon Tunceli Şanlıurfa Uşak Van Yozgat Zonguldak Aksaray Bayburt Karaman Kırıkkale Batman Şırnak Bartın Ardahan Iğdır Yalova Karabük Kilis Osmaniye Düzce'.split(
    ' ',
  );

/** Provinces that aren't named here have their centre only. */
const districts: Record<string, string> = {
  Adana: 'Ceyhan Çukurova Sarıçam Seyhan Yüreğir',
  Ankara: 'Çankaya Etimesgut Gölbaşı Keçiören Mamak Sincan Yenimahalle',
  Antalya: 'Alanya Döşemealtı Kaş Kemer Kepez Konyaaltı Manavgat Muratpaşa Serik',
  Bursa: 'Gemlik İnegöl Mudanya Nilüfer Osmangazi Yıldırım',
  Eskişehir: 'Odunpazarı Tepebaşı',
  İstanbul: 'Ataşehir Bakırköy Beşiktaş Beyoğlu Fatih Kadıköy Maltepe Pendik Sarıyer Şişli Üsküdar',
  İzmir: 'Bornova Buca Çeşme Karşıyaka Konak Urla',
  Muğla: 'Bodrum Datça Fethiye Marmaris Menteşe',
};

const abroad: Record<string, string> = {
  Almanya: 'Berlin Hamburg Köln Münih',
  Azerbaycan: 'Bakü Gence',
  Fransa: 'Lyon Paris',
  Hollanda: 'Amsterdam Rotterdam',
  İngiltere: 'Londra Manchester',
  KKTC: 'Gazimağusa Girne Lefkoşa',
};

const inOrder = (options: PickerItem[]) => options.sort((a, b) => a.label.localeCompare(b.label, 'tr'));

/** Numbers the names below `start`: "3404" is the fourth district of province 34. */
const number = (names: string[], start = ''): PickerItem[] =>
  names.map((label, i) => ({ value: `${start}${String(i + 1).padStart(start ? 2 : 1, '0')}`, label }));

export const countries = number(['Türkiye', ...Object.keys(abroad)]);

const labelOf = (options: PickerItem[], value: string) => options.find((option) => option.value === value)?.label ?? '';

export function citiesOf(country: string): PickerItem[] {
  if (country === '1') return inOrder(number(provinces));
  return number((abroad[labelOf(countries, country)] ?? '').split(' ').filter(Boolean), `9${country}`);
}

export function districtsOf(city: string): PickerItem[] {
  const province = labelOf(number(provinces), city);
  return city ? number((districts[province] ?? 'Merkez').split(' '), city) : [];
}
