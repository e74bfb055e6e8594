import type { HotelCampaign } from '@/core/records/hotel-page';
import type { Hotel } from '../hotel';

interface PageCampaign extends HotelCampaign {
  fits(hotel: Hotel): boolean;
}

const colours = { titleColor: '#115bb9', premiumTitleColor: '#fec610' };

/** Campaigns for the section of a hotel's page. */
const campaigns: PageCampaign[] = [
  {
    ...colours,
    title: 'Erken Rezervasyon Fırsatı',
    image: '/images/banners/deniz-erken-rezervasyon',
    description: '<p>Şimdi ayırtın, <b>%25’ten başlayan</b> indirimi yakalayın.</p>',
    content:
      '<p>Kampanya, girişten en az 30 gün önce yapılan rezervasyonlarda geçerlidir.</p><ul>' +
      '<li>İndirim, sayfadaki fiyatlara yansıtılmıştır.</li>' +
      '<li>Aşağıdaki kod ödeme adımında ek indirim sağlar; bir rezervasyonda bir kez kullanılır.</li></ul>',
    campaign_code: 'YAZ10',
    fits: ({ discount = 0 }) => discount >= 25,
  },
  {
    ...colours,
    title: '7 Gece Kal 6 Gece Öde',
    titleIcon: '/images/logos/takvim',
    image: '/images/banners/havuz-yedi-gece',
    description: '<p>Son geceniz bizden.<o:p></o:p></p>',
    Content: '<p>7 gece ve üzeri konaklamalarda son gece ücretsizdir. Diğer gece kampanyalarıyla birleştirilemez.</p>',
    campaign_code: 'null',
    fits: ({ perks }) => !!perks?.includes('7 Gece Kal 6 Gece Öde'),
  },
  {
    ...colours,
    title: 'Balayı Çiftlerine Özel',
    titleIcon: '/images/logos/hediye',
    image: '/images/banners/balayi-hediyesi',
    description: '<p>Oda süslemesi, meyve sepeti ve bir akşam yemeği hediye.</p>',
    content:
      '<p>Düğün tarihinden sonraki <b>6 ay</b> içinde yapılan konaklamalarda, evlilik cüzdanının girişte gösterilmesiyle geçerlidir.</p>',
    Icon: '/images/logos/hediye',
    fits: ({ has }) => !!has?.includes('Balayı Konsepti'),
  },
  {
    ...colours,
    title: 'Kıbrıs’a Uçak Dahil Paket',
    image: '/images/banners/deniz-kibris-paket',
    description: '<p>Otel, uçak ve transferi birlikte alın, tek seferde ödeyin.</p>',
    content: '<p>Uçuşlar İstanbul, Ankara ve İzmir’den kalkar. Kişi başı 15 kg bagaj dahildir.</p>',
    fits: ({ kind, roomOnly }) => kind === 'cyprus' && !roomOnly,
  },
  {
    ...colours,
    title: 'Skipass Bizden',
    image: '/images/banners/kar-skipass',
    description: '<p>Hafta içi her konaklama gününe bir skipass.</p>',
    content: '<p>Pazar-perşembe arası en az 3 gece konaklamalarda, 12 yaş üzeri misafirler için geçerlidir.</p>',
    fits: ({ perks }) => !!perks?.includes('Ücretsiz Skipass'),
  },
];

export const campaignsOf = (hotel: Hotel): HotelCampaign[] =>
  campaigns.filter(({ fits }) => fits(hotel)).map(({ fits: _, ...campaign }) => campaign);
