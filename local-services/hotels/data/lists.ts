import type { Hotel } from '../hotel';

export interface ThemeList {
  name: string;
  url: string;
  /** A hotel type ("Butik Otel") or, unless said, a theme. */
  isType?: true;
  holds(hotel: Hotel): boolean;
}

const isDomestic = (hotel: Hotel) => hotel.kind !== 'cyprus';

/** Lists that gather hotels by what they are. Lists of places make themselves. */
export const lists: ThemeList[] = [
  { name: 'Yurtiçi Oteller', url: '/yurtici-oteller', holds: isDomestic },
  { name: 'Erken Rezervasyon Otelleri', url: '/erken-rezervasyon-otelleri', holds: (h) => (h.discount ?? 0) >= 25 },
  { name: 'Premium Oteller', url: '/premium-oteller', holds: (h) => !!h.premium },
  { name: 'Balayı Otelleri', url: '/balayi-otelleri', holds: (h) => !!h.has?.includes('Balayı Konsepti') },
  { name: 'Denize Sıfır Oteller', url: '/denize-sifir-oteller', holds: (h) => !!h.has?.includes('Denize Sıfır') },
  { name: 'Aquaparklı Oteller', url: '/aquaparkli-oteller', holds: (h) => !!h.has?.includes('Aquapark') },
  { name: 'Çocuk Dostu Oteller', url: '/cocuk-dostu-oteller', holds: (h) => !!h.has?.includes('Çocuk Dostu') },
  { name: 'Yetişkin Otelleri', url: '/yetiskin-otelleri', holds: (h) => !!h.has?.includes('Yetişkin Oteli') },
  { name: 'Spa Otelleri', url: '/spa-otelleri', holds: (h) => !!h.has?.includes('Spa Merkezi') },
  {
    name: 'Evcil Hayvan Dostu Oteller',
    url: '/evcil-hayvan-dostu-oteller',
    holds: (h) => !!h.has?.includes('Evcil Hayvan Dostu'),
  },
  { name: 'Her Şey Dahil Oteller', url: '/her-sey-dahil-oteller', holds: (h) => h.board.endsWith('Her Şey Dahil') },
  { name: 'Termal Oteller', url: '/termal-otelleri', holds: (h) => h.kind === 'thermal' },
  { name: 'Kayak Otelleri', url: '/kayak-otelleri', holds: (h) => h.kind === 'winter' },
  { name: 'Şehir Otelleri', url: '/sehir-otelleri', holds: (h) => h.kind === 'city' },
  { name: 'Butik Oteller', url: '/butik-oteller', isType: true, holds: (h) => h.class === 'Butik Otel' },
  { name: 'Tatil Köyleri', url: '/tatil-koyleri', isType: true, holds: (h) => h.class === 'Tatil Köyü' },
  { name: 'Apart Oteller', url: '/apart-oteller', isType: true, holds: (h) => h.class === 'Apart Otel' },

  // For trying the app out: type "deneme" as the destination.
  { name: 'Deneme: boş liste', url: '/bos-liste', holds: () => false },
  { name: 'Deneme: hata', url: '/hata', holds: isDomestic },
  { name: 'Deneme: yavaş yanıt', url: '/yavas', holds: isDomestic },
  { name: 'Deneme: 500 otel', url: '/buyuk-liste', holds: () => false },
];
