/** Ski centres of the winter pages. Snow in centimetres, heights in metres. */
export const skiCentres = [
  { name: 'Uludağ Kayak Merkezi', url: '/uludag-otelleri', snow: 142, peak: 2543, pistes: 28, cameras: 6 },
  { name: 'Kartalkaya Kayak Merkezi', url: '/kartalkaya-otelleri', snow: 118, peak: 2221, pistes: 25, cameras: 4 },
  { name: 'Palandöken Kayak Merkezi', url: '/palandoken-otelleri', snow: 164, peak: 3176, pistes: 22, cameras: 5 },
  { name: 'Erciyes Kayak Merkezi', url: '/erciyes-otelleri', snow: 96, peak: 3346, pistes: 34, cameras: 8 },
  { name: 'Sarıkamış Kayak Merkezi', url: '/sarikamis-otelleri', snow: 131, peak: 2634, pistes: 9, cameras: 2 },
  { name: 'Kartepe Kayak Merkezi', url: '/kartepe-otelleri', snow: 0, peak: 1602, pistes: 12, cameras: 3 },
];
