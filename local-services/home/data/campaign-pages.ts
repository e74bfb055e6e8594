/*
 * Holds sample campaigns in two separate forms. The first is a plain list of titles and texts. The
 * second is a set of records that each join a card with its conditions, and it is split when it is
 * read: the page data carry the cards alone, and the conditions are looked up afterwards by the
 * address of a card. That address, `webLink`, is therefore the only tie between the two answers. A
 * record added to `all` shows up in both without further work, while the plain list has to be
 * extended by itself.
 */
import type { CampaignCard, CampaignConditionsDetail, CampaignsData, CategoryCampaign } from '@/core/records/campaign';

/** Texts of up to 400 letters are shown whole: the first two stand on either side of that. */
export const categoryCampaigns: CategoryCampaign[] = [
  {
    icon: '/images/logos/indirim',
    title: 'Erken rezervasyon dönemi',
    content:
      'Yaz tatilinizi ailece bugünden ayırtın, odanızın fiyatı sezon boyunca değişmesin. Antalya, Muğla ve İzmir’deki seçili otellerde %40’a varan erken rezervasyon indirimi sizi bekliyor. Planınız değişirse girişten 14 gün öncesine kadar ücretsiz iptal edebilir, dilerseniz de tarihinizi fark ödemeden kaydırabilirsiniz. Kampanya otel kontenjanıyla sınırlıdır ve başka bir indirim kodu ile birleştirilemez.',
  },
  {
    icon: '/images/logos/cinar-bank',
    title: 'Çınar Bank ile peşin fiyatına 9 taksit',
    content:
      'Çınar Bank kredi kartınızla 15.000 TL ve üzerindeki otel ödemelerinizi vade farkı olmadan 9 taksite bölebilirsiniz. Taksit seçeneği ödeme adımında kart numaranızı yazdığınızda kendiliğinden görünür; ayrıca katılmanız ya da SMS göndermeniz gerekmez. İptal edilen rezervasyonlarda kalan taksitler kartınıza bir sonraki ekstrenizde iade edilir. Banka kartları ve ticari kartlar kampanyaya dahil değildir.',
  },
  {
    icon: '/images/logos/ucak',
    title: 'Kıbrıs paketlerinde transfer bizden',
    content:
      'Kıbrıs’ta en az üç gece konaklayan misafirlerimizin havalimanı ile otel arasındaki gidiş dönüş transferi ücretsizdir.',
  },
  {
    icon: '/images/logos/puan',
    title: 'VA Rude üyelerine iki kat puan',
    content:
      'Kayak, termal otel ve kültür turu rezervasyonlarınızdan bu sezon iki kat ZV Puan kazanırsınız. Puanlar konaklamanız tamamlandıktan sonra 7 iş günü içinde hesabınıza yüklenir, 24 ay boyunca geçerlidir ve bir sonraki rezervasyonunuzda ödeme adımında kullanılabilir.\n\nKampanyadan yararlanmak için rezervasyon sırasında üye girişi yapmış olmanız yeterlidir. Aynı konaklama için birden fazla puan kampanyasından yararlanılamaz; iptal edilen ya da kullanılmayan rezervasyonlardan kazanılan puanlar geri alınır.',
  },
  // No picture, and nothing to add to its title.
  { title: '20 yaş altı misafirlerimize kültür turlarında %15 indirim' },
];

/**
 * Card and conditions stand in one record so that the compiler refuses a campaign without
 * conditions. `webLink` works as the key and has to be unique: `findConditions` returns every
 * match, so a second record with the same address would give two results where home.test.ts
 * expects exactly one. The comparison is strict, so an address with another ending, a query or a
 * host in front finds nothing and gives an empty list.
 */
interface Campaign extends CampaignCard {
  /**
   * Needs no title of its own, because `findConditions` puts the `cardTitle` of the card in front
   * of these fields. The spread comes after it, so a `cardTitle` written in here would replace
   * that of the card. Each record below fills in `description`; picture, headline and button may
   * be missing. Campaign 903 is the barest, with a description alone, and 912 has a headline but
   * no button.
   */
  conditions: CampaignConditionsDetail;
}

/**
 * Shared by the three bank campaigns, 901 to 903, so that their wording stays the same. The name
 * goes into the HTML as it is written, so it has to be text that is valid there: a "&" would need
 * its entity. The line break between paragraph and list is part of the string, and HTML treats it
 * as mere white space.
 */
const paidBy = (bank: string) =>
  `<p>Bu kampanya <b>${bank}</b> tarafından verilen bireysel kredi kartlarında geçerlidir.</p>
<ul><li>Taksitler ödeme adımında görünür.</li><li>Ön ödemeli kartlar ve banka kartları dahil değildir.</li></ul>`;

/** An address ends with the list that the campaign is about, so that a link to it always leads somewhere. */
const all: Campaign[] = [
  {
    categoryId: 901,
    showType: 'card',
    webLink: '/kampanyalar/cinar-bank/yurtici-oteller',
    cardTitle: 'Yurtiçi otellerde peşin fiyatına 9 taksit',
    cardImage: '/images/logos/cinar-bank',
    cardBg: ['#C8313D', '#7F1D3A'],
    titleColor: '#FFFFFF',
    description: '<p>15.000 TL ve üzeri ödemelerde <b>vade farkı yok</b>.</p>',
    order: 1,
    conditions: {
      // A path on the pictures' own host.
      image: 'images/banners/960x400/deniz-cinar-bank',
      sortDesc: '<p><b>15.000 TL ve üzeri otel ödemelerinde 9 taksit</b></p>',
      description: paidBy('Çınar Bank'),
      buttonText: 'Otelleri Gör',
      buttonUrl: 'https://www.zentravoya.example/yurtici-oteller?kampanya=901',
    },
  },
  {
    categoryId: 902,
    showType: 'card',
    webLink: '/kampanyalar/marti-bankasi/kibris-otelleri',
    cardTitle: 'Martı Kart ile Kıbrıs paketlerine 2.000 TL indirim',
    cardImage: '/images/logos/marti-kart',
    cardBg: ['#15796A'],
    content: '<p>Kart başına bir kez yararlanılabilir.</p>',
    order: 2,
    conditions: {
      sortDesc: '<p><b>En az 3 gecelik paketlerde 2.000 TL indirim</b></p>',
      description: paidBy('Martı Bankası'),
      // Leads to the bank's own page, which opens outside the app.
      buttonText: 'Kartınız yok mu? Başvurun',
      buttonUrl: 'https://www.martibankasi.example/basvuru',
    },
  },
  {
    categoryId: 903,
    showType: 'card',
    webLink: '/kampanyalar/poyraz-bank/kultur-turlari',
    cardTitle: 'Poyraz Kart sahiplerine kültür turlarında 4 taksit ve ilk taksiti üç ay sonra ödeme fırsatı',
    cardImage: '/images/logos/poyraz-bank',
    order: 3,
    conditions: { description: paidBy('Poyraz Bank') },
  },
  {
    categoryId: 911,
    showType: 'accordion',
    webLink: '/kampanyalar/erken-rezervasyon-otelleri',
    cardTitle: 'Erken rezervasyonda %40’a varan indirim',
    image: '/images/banners/960x540/deniz-erken-rezervasyon',
    description: '<p>Fiyatınız sezon boyunca değişmez, girişten 14 gün öncesine kadar ücretsiz iptal edersiniz.</p>',
    startDate: '2026-11-01',
    endDate: '2027-04-30',
    buttonUrl: '/erken-rezervasyon-otelleri',
    order: 4,
    conditions: {
      image: 'images/banners/960x400/deniz-erken-rezervasyon',
      sortDesc: '<p><b>Yaz tatilinin en iyi fiyatı şimdi</b></p>',
      description: `<p>İndirim, seçili otellerin 1 Mayıs – 31 Ekim arasındaki konaklamalarında geçerlidir.</p>
<p>Rezervasyon tutarının %25’i ile odanızı ayırtır, kalanını girişten 30 gün önce ödersiniz.</p>`,
      buttonText: 'Otelleri Gör',
      buttonUrl: 'https://www.zentravoya.example/yurtici-oteller',
    },
  },
  {
    categoryId: 912,
    showType: 'accordion',
    webLink: '/kampanyalar/termal-otelleri',
    cardTitle: 'Termal otellerde 3 gece kal, 2 gece öde',
    cardImage: '/images/banners/960x540/termal-3-gece',
    titleColor: '#FFFFFF',
    cardBg: ['#31405C', '#0F6F9F'],
    content: '<p>Pazar – perşembe arasındaki girişlerde geçerlidir.</p>',
    order: 5,
    conditions: {
      sortDesc: '<p><b>Hafta içi girişlerde üçüncü gece hediye</b></p>',
      description: '<p>Resmi tatiller ve sömestir dönemi kampanyanın dışındadır.</p>',
    },
  },
  {
    categoryId: 913,
    showType: 'accordion',
    webLink: '/kampanyalar/gemi-turlari',
    cardTitle: 'Gemi turlarında ikinci yolcu yarı fiyatına',
    image: '/images/banners/960x540/gemi-ikinci-yolcu',
    order: 6,
    conditions: {
      description: '<p>Aynı kabinde yolculuk eden ikinci yetişkin için geçerlidir.</p>',
      buttonText: 'Turları Gör',
      buttonUrl: 'https://www.zentravoya.example/turlar/gemi-turlari',
    },
  },
];

/**
 * Built once, when the module loads. Taking `conditions` out of each record leaves a new object
 * with all the other fields, and `all` itself stays whole for `findConditions`. Campaign 901, for
 * example, goes out with its title, colours and `webLink`, and its conditions follow only when
 * "/kampanyalar/cinar-bank/yurtici-oteller" is asked for. Nothing sorts the cards here: they keep
 * the order of `all`, which agrees with their `order` from 1 to 6. The "Banner" component has no
 * `detail`, so whoever reads `richText` can't count on one.
 */
export const campaignPages: CampaignsData = {
  campaignsData: all.map(({ conditions, ...card }) => card),
  componentData: {
    richText: [
      { component: 'Banner' },
      {
        component: 'RichText',
        detail: {
          name: 'Kampanyalar hakkında',
          content: `<h2>Nasıl yararlanırım?</h2><p>Kampanyalar uygun rezervasyonlara kendiliğinden uygulanır; kod gerekiyorsa kampanya sayfasında yazar.</p>
<h3>Birden fazla kampanya</h3><p>Banka kampanyaları otel indirimleriyle birleşir, indirim kodları birbiriyle birleşmez.</p>`,
        },
      },
    ],
  },
};

/** The conditions of the campaign with this address. */
export const findConditions = (url: unknown): CampaignConditionsDetail[] =>
  all.filter(({ webLink }) => webLink === url).map(({ cardTitle, conditions }) => ({ cardTitle, ...conditions }));
