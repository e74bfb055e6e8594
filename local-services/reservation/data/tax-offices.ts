/*
 * Builds the list of tax offices from one string, in which a space parts two offices and a hyphen
 * stands for the space within a name.
 */
import type { TaxOffice } from '@/core/records/reservation';

const names =
  'Alanya Ankara-Çankaya Ankara-Yenimahalle Antalya-Kurumlar Antalya-Muratpaşa Bodrum Bursa-Nilüfer Bursa-Osmangazi Çanakkale Denizli-Pamukkale Edirne-Kırkpınar Eskişehir-Battalgazi Fethiye Gaziantep-Şehitkamil İstanbul-Beşiktaş İstanbul-Kadıköy İstanbul-Şişli İstanbul-Üsküdar İzmir-Bornova İzmir-Karşıyaka İzmir-Konak Kayseri-Erciyes Konya-Selçuk Mersin-Toros Samsun-Gaziler Trabzon-Karadeniz'.split(
    ' ',
  );

/**
 * Codes follow the position, four apart: "007001", then "007005". A name put in earlier shifts all
 * codes after it.
 */
export const taxOffices: TaxOffice[] = names.map((name, i) => ({
  taxOfficeCode: String(7001 + i * 4).padStart(6, '0'),
  taxOfficeName: `${name.replace('-', ' ')} Vergi Dairesi`,
}));
