import { settings } from '@/core/settings';

const list = (entries: string[]) => `<ul>${entries.map((entry) => `<li>${entry}</li>`).join('')}</ul>`;
const lines = (rows: string[][], isBold = false) =>
  rows.map(([label, value]) => (isBold ? `<b>${label}:</b> ${value}` : `${label}: ${value}`)).join('<br>');

const brand = '<b>Zentravoya</b>';

/** Sample texts: the agency writes its own. */
export const contentList = [
  `<h4>Hikâyemiz</h4>
<p>${brand}, tatilin yolda değil planlarken başladığına inanan küçük bir ekip tarafından kuruldu. İlk yıllarında yalnızca
kıyı otelleriyle çalışan ${brand}, kısa sürede kültür turlarını, kayak merkezlerini ve termal otelleri de sunmaya başladı.
Bugün ${brand}; çağrı merkezi, satış ofisleri, web sitesi ve mobil uygulamasıyla misafirlerinin yanındadır. Değişmeyen tek
şey, her misafirin ${brand} ailesinin bir parçası olmasıdır.</p>`,

  `<h4>Misyonumuz</h4>
<p>Herkesin bütçesine ve beklentisine uygun tatili kolayca bulmasını, güvenle satın almasını ve keyifle yaşamasını
sağlamak.</p>
<h4>Vizyonumuz</h4>
<p>Tatil denince akla ilk gelen, teknolojiyi insan sıcaklığıyla buluşturan seyahat acentesi olmak.</p>
<h4>Hizmet Kalitemiz</h4>
<p>Sunduğumuz her tesisi yerinde görür, misafirlerimizin yorumlarını dinler ve aldığımız her geri bildirimi bir sonraki
tatili daha iyi kılmak için kullanırız.</p>`,

  `<h4>Bireysel Ürünlerimiz</h4>
<p>Her mevsim ve her yaş için tatil seçenekleri sunuyoruz:</p>
${list([
  'Yurt içi oteller',
  'Kıbrıs otelleri',
  'Şehir otelleri',
  'Termal oteller',
  'Kayak otelleri',
  'Butik oteller',
  'Yurt içi kültür turları',
  'Yurt dışı turları',
  'Gemi turları',
  'Uçak bileti',
  'Havalimanı transferi',
])}
<h4>Kurumsal Ürünlerimiz</h4>
<p>Şirketlerin ve grupların organizasyonlarını baştan sona üstleniyoruz:</p>
${list([
  'Toplantı ve kongre organizasyonu',
  'Bayi toplantıları',
  'Motivasyon gezileri',
  'Şirket konaklamaları',
  'Grup uçak biletleri',
  'Fuar gezileri',
  'Okul gezileri',
  'Spor kulübü kampları',
  'Etkinlik transferleri',
])}`,

  `<h4>Kilometre Taşlarımız ve Ödüllerimiz</h4>
${list(
  [
    ['2008', 'İlk ofisimizi açtık.'],
    ['2009', 'Çağrı merkezimiz hizmete girdi.'],
    ['2011', 'Web sitemizden ilk rezervasyonu aldık.'],
    ['2012', 'Kültür turlarına başladık.'],
    ['2014', 'Onuncu satış ofisimizi açtık.'],
    ['2015', 'Misafir memnuniyeti ödülü aldık.'],
    ['2017', 'VA Rude kulübümüzü kurduk.'],
    ['2019', 'Mobil uygulamamızı yayınladık.'],
    ['2021', 'Yılın çağrı merkezi ödülüne değer görüldük.'],
    ['2023', 'Uçak bileti satışına başladık.'],
    ['2025', 'En iyi seyahat uygulaması ödülünü kazandık.'],
  ].map(([year, event]) => `<b>${year} -</b> ${event}`),
)}`,

  `<h4>Şirket Bilgileri</h4>
<p>${lines([
    ['Ticari unvan', settings.LEGAL_NAME],
    ['Ticaret sicil no', settings.TRADE_REGISTER_NUMBER],
    ['Tescil tarihi', '01.04.2008'],
    ['Vergi dairesi ve no', 'Örnek Vergi Dairesi, 0000000000'],
    ['MERSİS no', '0000000000000000'],
    ['Merkez adresi', 'Örnek Mahallesi, Tatil Caddesi No: 1, İstanbul'],
    ['Merkez telefonu', settings.CALL_CENTRE_NUMBER],
    ['Tescilli adres', 'Örnek Mahallesi, Tatil Caddesi No: 1, İstanbul'],
    ['Posta kodu', '34000'],
  ])}<br><br>${lines(
    [
      ['Yönetim Kurulu Başkanı', 'Defne Korkut'],
      ['Yönetim Kurulu Başkan Vekili', 'Mert Alaca'],
      ['Yönetim Kurulu Üyesi', 'Selin Tuna'],
      ['Yönetim Kurulu Üyesi', 'Emre Sayar'],
      ['Yönetim Kurulu Üyesi', 'Zeynep Ilgaz'],
    ],
    true,
  )}</p>`,
];
