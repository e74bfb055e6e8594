/*
 * Holds the list of sales offices that the forms area hands out. `office` builds each entry from
 * short arguments and derives its phone and fax numbers from the id, so a changed id changes those
 * too. Office 7 gets 0 (850) 000 07 00 and the same number ending in 01 as its fax, while ids
 * divisible by three get an empty fax.
 */
import type { SaleOffice } from '@/core/records/forms';

/** `coordinateX` is the latitude. */
const office = (
  id: number,
  name: string,
  [cityId, cityName, areaId, areaName]: [number, string, number, string],
  address: string,
  [coordinateX, coordinateY]: [number, number],
  isCenterOffice = false,
): SaleOffice => ({
  id,
  name,
  cityId,
  cityName,
  areaId,
  areaName,
  address,
  phoneNumber: `0 (850) 000 ${String(id).padStart(2, '0')} 00`,
  faxNumber: id % 3 ? `0 (850) 000 ${String(id).padStart(2, '0')} 01` : '',
  coordinateX,
  coordinateY,
  isCenterOffice,
});

/**
 * City and area come as id and name in turn, coordinates with the latitude first. Offices 1, 2, 3
 * and 12 are marked as centres. The last four entries cover what a reader of the list must cope
 * with: no names for city and area, no coordinates, coordinates as text with a decimal comma, and
 * no phone number. Their own keys have to follow the spread, or the built values would win.
 */
export const offices: SaleOffice[] = [
  office(
    1,
    'Zentravoya Genel Merkez',
    [34, 'İstanbul', 3410, 'Şişli'],
    'Ihlamur Yolu No: 12',
    [41.0602, 28.9877],
    true,
  ),
  office(
    2,
    'Kadıköy Satış Ofisi',
    [34, 'İstanbul', 3406, 'Kadıköy'],
    'Vapur İskelesi Caddesi No: 4',
    [40.9919, 29.0253],
    true,
  ),
  office(3, 'Ankara Bölge Ofisi', [6, 'Ankara', 601, 'Çankaya'], 'Kuğulu Sokak No: 31', [39.9032, 32.8598], true),
  office(4, 'Bakırköy Satış Ofisi', [34, 'İstanbul', 3402, 'Bakırköy'], 'Çınar Meydanı No: 9', [40.9804, 28.8727]),
  office(5, 'Keçiören Satış Ofisi', [6, 'Ankara', 604, 'Keçiören'], 'Estergon Caddesi No: 18', [39.9795, 32.8665]),
  office(6, 'Karşıyaka Satış Ofisi', [35, 'İzmir', 3504, 'Karşıyaka'], 'Çarşı Sokak No: 27', [38.4595, 27.1145]),
  office(7, 'Alsancak Satış Ofisi', [35, 'İzmir', 3505, 'Konak'], 'Kordon Boyu No: 102', [38.4381, 27.1418]),
  office(8, 'Lara Satış Ofisi', [7, 'Antalya', 708, 'Muratpaşa'], 'Falez Caddesi No: 55', [36.8561, 30.7466]),
  office(9, 'Çanakkale Satış Ofisi', [17, 'Çanakkale', 1701, 'Merkez'], 'Saat Kulesi Sokak No: 3', [40.1469, 26.4086]),
  office(10, 'Nilüfer Satış Ofisi', [16, 'Bursa', 1604, 'Nilüfer'], 'Göl Yolu No: 44', [40.2142, 28.9862]),
  office(11, 'Zonguldak Satış Ofisi', [67, 'Zonguldak', 6701, 'Merkez'], 'Fener Yolu No: 8', [41.4564, 31.7987]),

  // Offices that each lack something.
  {
    ...office(12, 'Havalimanı Danışma Noktası', [0, '', 0, ''], 'Dış Hatlar Geliş Katı', [41.2753, 28.7519], true),
    cityName: undefined,
    areaName: undefined,
  },
  {
    ...office(13, 'Ereğli Satış Ofisi', [67, 'Zonguldak', 6704, 'Ereğli'], 'Liman Caddesi No: 2', [0, 0]),
    coordinateX: undefined,
    coordinateY: undefined,
  },
  {
    ...office(14, 'Mudanya Satış Ofisi', [16, 'Bursa', 1612, 'Mudanya'], 'Mütareke Sokak No: 6', [0, 0]),
    coordinateX: '41,5',
    coordinateY: '29,5',
  },
  {
    ...office(15, 'Bornova Satış Ofisi', [35, 'İzmir', 3507, 'Bornova'], 'Üniversite Yolu No: 71', [38.4697, 27.2211]),
    phoneNumber: undefined,
  },
];
