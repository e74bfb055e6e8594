/**
 * Holds the texts of the site's plain pages as data, which findPage looks up and draws. The two
 * records are matched differently. A key of legalPages is the whole path without its leading
 * slash, while a key of accountPages keeps the slash and also covers what lies below it, so
 * "/payment" answers "/payment/12" but not "/payments". Every line is escaped when drawn, so
 * markup in a text would appear as characters. A heading needs a space after its sign: "#
 * Haklarınız" becomes an h2, without the space it stays a paragraph.
 */
export interface SitePage {
  /**
   * Plain text that becomes both the title of the document and its h1, so `text` needn't repeat
   * it. Headings within `text` are one level lower.
   */
  title: string;
  /** Paragraphs; a line that begins with "#" is a heading. */
  text: string[];
}

/**
 * Closing paragraph of several legal pages, so a change here reaches all that use it. It is an
 * element of its own in their `text`, which makes it a separate paragraph. It has to stand above
 * legalPages, because that object reads it while the module loads, and a constant declared further
 * down would throw at that moment.
 */
const contact =
  'Sorularınız için 0850 000 00 00 numaralı hattımızdan ya da kvkk@zentravoya.example adresinden bize ulaşabilirsiniz.';

/** Legal pages by address. These are samples: the agency's lawyers write the real ones. */
export const legalPages: Record<string, SitePage> = {
  'gizlilik-sozlesmesi': {
    title: 'Gizlilik Sözleşmesi',
    text: [
      'Zentravoya olarak tatilinizi planlarken bizimle paylaştığınız bilgileri yalnızca size hizmet vermek için kullanırız.',
      '# Hangi bilgileri saklıyoruz?',
      'Adınızı, iletişim bilgilerinizi, rezervasyonlarınızı ve favorilerinizi saklarız. Kart bilgileriniz ödeme sırasında doğrudan bankanıza iletilir, sistemlerimizde tutulmaz.',
      '# Kimlerle paylaşıyoruz?',
      'Rezervasyonunuzun gerçekleşmesi için gereken bilgileri konaklayacağınız tesis ve yolculuk edeceğiniz firma ile paylaşırız.',
      contact,
    ],
  },
  'kisisel-verilerin-korunmasi': {
    title: 'Kişisel Verilerin Korunması',
    text: [
      'Bu aydınlatma metni, 6698 sayılı Kişisel Verilerin Korunması Kanunu uyarınca hazırlanmıştır.',
      '# İşlenme amacı',
      'Kişisel verileriniz rezervasyon, faturalandırma, bilgilendirme ve yasal yükümlülüklerin yerine getirilmesi amacıyla işlenir.',
      '# Haklarınız',
      'Verilerinizin işlenip işlenmediğini öğrenme, düzeltilmesini veya silinmesini isteme hakkına sahipsiniz.',
      contact,
    ],
  },
  'acik-riza-bilgilendirme': {
    title: 'Açık Rıza Bilgilendirme',
    text: [
      'Size özel kampanya ve öneriler sunabilmemiz için tercihlerinizin değerlendirilmesine açık rıza verebilirsiniz.',
      'Açık rıza vermek zorunlu değildir; rızanızı hesabınızdaki İzinlerim sayfasından dilediğiniz zaman geri alabilirsiniz.',
      contact,
    ],
  },
  'ticari-elektronik-ileti': {
    title: 'Ticari Elektronik İleti Onay Metni',
    text: [
      '6563 sayılı Kanun kapsamında e-posta, SMS ve telefon yoluyla kampanya duyuruları almayı kabul edebilirsiniz.',
      'Her iletide yer alan ret bağlantısı ile onayınızı ücretsiz olarak geri çekebilirsiniz.',
    ],
  },
  'uyelik-sozlesmesi': {
    title: 'Üyelik Sözleşmesi',
    text: [
      'Üyeliğiniz ücretsizdir ve 18 yaşını doldurmuş herkese açıktır.',
      '# Hesabınızın güvenliği',
      'Şifrenizi kimseyle paylaşmayınız. Hesabınızda tanımadığınız bir işlem görürseniz bize hemen haber veriniz.',
      '# Üyeliğin sona ermesi',
      'Hesabınızı dilediğiniz zaman Hesap Ayarlarım sayfasından silebilirsiniz.',
    ],
  },
  'zv-club-uyelik-sozlesmesi': {
    title: 'VA Rude Üyelik Sözleşmesi',
    text: [
      'VA Rude, rezervasyonlarınızdan puan kazandığınız ve puanlarınızı yeni tatillerinizde kullandığınız sadakat kulübümüzdür.',
      '# Puan kazanma',
      'Puanlar konaklamanız tamamlandıktan sonra hesabınıza yüklenir ve 24 ay boyunca geçerlidir.',
      '# Puan kullanma',
      'Kullanım üst sınırı ve en az sepet tutarı ödeme adımında gösterilir.',
    ],
  },
  'zv-club-aydinlatma-metni': {
    title: 'VA Rude Aydınlatma Metni',
    text: ['Kulüp üyeliğiniz kapsamında puan hareketleriniz ve konaklama geçmişiniz işlenir.', contact],
  },
  'zv-club-acik-riza': {
    title: 'VA Rude Açık Rıza Metni',
    text: [
      'Kulübe özel tekliflerin size ulaştırılması için iletişim bilgilerinizin kullanılmasını onaylıyorsunuz.',
      contact,
    ],
  },
  'erken-rezervasyon-iptal-guvence-paketi': {
    title: 'İptal Güvence Paketi',
    text: [
      'İptal Güvence Paketi ile rezervasyonunuzu giriş tarihinden 72 saat öncesine kadar nedensiz iptal edebilirsiniz.',
      'Paket ücreti iade edilmez; ödediğiniz konaklama bedelinin tamamı 7 iş günü içinde kartınıza iade edilir.',
    ],
  },
};

/** Pages of a traveller's account, by the beginning of their address. */
export const accountPages: Record<string, SitePage> = {
  '/user/reset': {
    title: 'Şifre Yenileme',
    text: ['Yeni şifrenizi belirlemek için e-postanıza gelen bağlantıyı kullanın.'],
  },
  '/reservation/activate': { title: 'Rezervasyon Onayı', text: ['Rezervasyonunuz onaylandı. İyi tatiller dileriz!'] },
  '/payment': { title: 'Güvenli Ödeme', text: ['Rezervasyonunuzun kalan tutarını bu sayfadan ödeyebilirsiniz.'] },
  '/bank/kampanya': {
    title: 'Çınar Bank Kampanya Koşulları',
    text: ['Peşin fiyatına taksit, bireysel kredi kartlarıyla yapılan otel ödemelerinde yıl sonuna kadar geçerlidir.'],
  },
  '/maps': { title: 'Harita', text: ['Burada haritadaki yer görünür.'] },
  '/stores/google-play': { title: 'Google Play', text: ['Zentravoya uygulamasını buradan güncelleyebilirsiniz.'] },
  '/stores/app-gallery': { title: 'AppGallery', text: ['Zentravoya uygulamasını buradan güncelleyebilirsiniz.'] },
  '/stores/app-store': { title: 'App Store', text: ['Zentravoya uygulamasını buradan güncelleyebilirsiniz.'] },
};
