/** Tours that members have booked or like; the tour list has its own data. */
export const tours = [
  {
    headerId: 821,
    title: 'Büyük Karadeniz Turu',
    cityName: 'Trabzon',
    areaName: 'Uzungöl',
    photo: 'cam-buyuk-karadeniz.jpg',
  },
  {
    headerId: 822,
    title: 'Balonlu Kapadokya Turu',
    cityName: 'Nevşehir',
    areaName: 'Göreme',
    photo: 'balon-kapadokya-turu.jpg',
  },
];
