/** `coordinateX` is the latitude. */
const office = (
  id: number,
  name: string,
  [cityId, cityName, areaId, areaName]: [number, string, number, string],
  address: string,
  [coordinateX, coordinateY]: [number, number],
  isCenterOffice = false,
) => ({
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

export const offices = [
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
];
