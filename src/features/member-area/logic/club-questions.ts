/*
 * Builds the club's questions and answers as plain Turkish text. Each call makes the whole list
 * anew: limits and settings are written into the sentences, then each pair is numbered by its
 * place. Nothing is kept between calls, so a list built with old limits keeps them until the
 * function is called again. The limits appear in two answers only, the one about earning and the
 * one about spending; the others are fixed or name the site or the call centre.
 */
import { formatNumber } from '@/core/helpers/price';
import { settings } from '@/core/settings';

/**
 * Ready to show: numbers and settings are already part of the text, and no placeholder is left for
 * a view to fill.
 */
export interface ClubQuestion {
  /**
   * Place in the list, counted from 1, and not a lasting key. A question put in between moves the
   * ids of all that follow: one added at the top would turn the earning answer from 20 into 21,
   * and the test that looks it up by number would have to follow.
   */
  id: number;
  title: string;
  /**
   * One string without line breaks or markup, even where an answer joins several rules.
   */
  content: string;
}

/** Questions about the club. Their limits come with the start-up data and are 0 before. */
export function getAccordionData(
  minCart: number,
  maxUsablePoint: number,
  maxUsablePointRate: number,
  maxEarnPointOneBooking: number,
  maxEarnPointOneYear: number,
): ClubQuestion[] {
  // Read within the call, so the text has what the settings hold at that moment. In the sentences
  // the domain stands apart from the Turkish case endings, which sit on words such as
  // "adresindeki", so another domain needs no other suffix.
  const site = settings.SITE_DOMAIN;
  // Put in as it is set, without any formatting. Both answers that use it go on with "numaralı".
  const callCentre = settings.CALL_CENTRE_NUMBER;
  // The pairs carry no ids, so their order alone sets the numbering. Amounts pass through
  // formatNumber: 2500 reads "2.500" and 1500.5 reads "1.500,5". Zero gets no special case, so
  // before the limits arrive the two answers name 0 as the limit. Some facts are written more than
  // once: that earned points last two calendar years stands in both the spending answer and the
  // one after it, and a change must reach both. Answers also quote the titles of other pages,
  // which have to be kept alike.
  const questions: [title: string, content: string][] = [
    [
      'VA Rude’a nasıl üye olabilirim?',
      `VA Rude üyeliği ücretsizdir. ${site} adresindeki veya mobil uygulamadaki üyelik formunu doldurarak üye olabilirsiniz.`,
    ],
    ['Üyeliğimi nasıl doğrularım?', 'Cep telefonunuza ve e-posta adresinize gelen kodları girmeniz yeterlidir.'],
    [
      'Sözleşmeyi onaylamadan veya SMS doğrulaması yapmadan üye olabilir miyim?',
      'Hayır. Üyelik sözleşmesi onaylanmadan ve SMS doğrulaması tamamlanmadan üyeliğiniz aktif olmaz.',
    ],
    ['Hangi kanallardan üye olabilirim?', `${site} üzerinden veya mobil uygulamadan üye olabilirsiniz.`],
    [
      'Cep telefonu numaramı neden doğrulamam gerekiyor?',
      'Üyeliğiniz cep telefonu numaranıza tanımlanır. ZV Puan harcarken de aynı numaraya doğrulama kodu gönderilir.',
    ],
    [
      'Üyelik bilgilerimi nasıl değiştirebilirim?',
      'Profil sayfanızdaki "Hesap Ayarlarım" bölümünden bilgilerinizi güncelleyebilirsiniz.',
    ],
    [
      'İptal ettiğim üyeliğimi yeniden başlatabilir miyim?',
      'Evet. Aynı cep telefonu numarasıyla üyelik adımlarını yeniden tamamlamanız yeterlidir.',
    ],
    [
      'İnternet sitesi şifremi unuttum, ne yapmalıyım?',
      'Giriş ekranındaki "Şifremi Unuttum" bağlantısına dokunun. Şifrenizi yenilemeniz için e-posta adresinize bir bağlantı göndeririz.',
    ],
    [
      'Şifremi nasıl değiştirebilirim?',
      'Profil sayfanızdaki "Güvenlik Ayarları" bölümünde mevcut şifrenizi ve yeni şifrenizi girerek değiştirebilirsiniz.',
    ],
    [
      'VA Rude hakkında nereden bilgi alabilirim?',
      `${site} adresindeki VA Rude sayfasından veya ${callCentre} numaralı çağrı merkezimizden bilgi alabilirsiniz.`,
    ],
    [
      'Üyeliğimi nasıl iptal edebilirim?',
      '"Hesap Ayarlarım" bölümündeki üyelikten ayrılma adımını seçip cep telefonunuza gelen kodu girerek iptal edebilirsiniz.',
    ],
    [
      'VA Rude’a neden üye olmalıyım?',
      'Üyelik isteğe bağlıdır. ZV Puan kazanmak, puanlarınızı harcamak ve üyelere özel ayrıcalıklardan yararlanmak için üye olmanız gerekir.',
    ],
    [
      'Üyeliğimi veya puanlarımı başkasına devredebilir miyim?',
      'Hayır. Üyelik kişiye özeldir; üyelik ve üyeliğe bağlı puanlar devredilemez.',
    ],
    [
      'İnternet sitesine üyeyim, ayrıca VA Rude’a üye olmam gerekir mi?',
      'Evet. İnternet sitesi üyeliği ile VA Rude üyeliği ayrıdır. Hesabınıza giriş yaptıktan sonra VA Rude üyeliğinizi başlatabilirsiniz.',
    ],
    [
      'Üye olmanın koşulları nelerdir?',
      '18 yaşını doldurmuş ve kendi adına kayıtlı bir cep telefonu numarası olan herkes üye olabilir.',
    ],
    [
      'VA Rude nedir?',
      'VA Rude, otel ve tur rezervasyonlarınızdan ZV Puan kazandığınız ve bu puanları sonraki tatillerinizde harcadığınız sadakat programıdır.',
    ],
    [
      'VA Rude’un avantajları nelerdir?',
      'Rezervasyonunuzun türüne göre farklı oranlarda ZV Puan kazanır, dönemsel kampanyalarda ek puan fırsatlarından yararlanırsınız.',
    ],
    ['VA Rude üyeliği ücretli mi?', 'Hayır. Üyelik için hiçbir ücret alınmaz.'],
    [
      'VA Rude hangi kanallarda geçerli?',
      `${site}, mobil uygulama ve ${callCentre} numaralı çağrı merkezimiz üzerinden yapılan rezervasyonlarda geçerlidir.`,
    ],
    [
      'Ne zaman puan kazanmaya başlarım, bir sınır var mı?',
      `Üye olduktan sonra yaptığınız ilk otel veya tur rezervasyonuyla puan kazanmaya başlarsınız. Bir rezervasyondan en fazla ${formatNumber(maxEarnPointOneBooking)} ZV Puan, bir yıl içinde en fazla ${formatNumber(maxEarnPointOneYear)} ZV Puan kazanabilirsiniz.`,
    ],
    [
      'Puanlarımı ne zaman ve nerede harcayabilirim?',
      `Kazandığınız puanlar, konaklamanız veya turunuz tamamlandıktan sonra kullanıma açılır. Puanlarınızı ${formatNumber(minCart)} TL ve üzerindeki rezervasyonlarda harcayabilirsiniz. Bir rezervasyonda en fazla ${formatNumber(maxUsablePoint)} ZV Puan kullanılabilir ve puanlar toplam tutarın en fazla %${maxUsablePointRate} kadarını karşılar. Sınırın üzerindeki puanlarınız hesabınızda kalır. Kazanılan puanlar iki takvim yılı geçerlidir; hoş geldin hediyesi puanlar kendi kampanya koşullarına bağlıdır. Puanlarınızı ${site}, mobil uygulama ve çağrı merkezimiz üzerinden harcayabilirsiniz.`,
    ],
    [
      'Puanlarım ne kadar süre geçerli?',
      'Hediye puanlar verildikleri ayın sonuna kadar, rezervasyonlardan kazanılan puanlar iki takvim yılı boyunca geçerlidir.',
    ],
    [
      'Puanlarımı başka firmalarda kullanabilir miyim?',
      'Hayır. ZV Puan yalnızca bizim satış kanallarımızda geçerlidir.',
    ],
    [
      'Aktif puan nedir?',
      'Konaklaması veya turu tamamlanmış rezervasyonlardan gelen, hemen harcayabileceğiniz puandır.',
    ],
    [
      'Rezervasyonumu iptal edersem kazandığım puanlar ne olur?',
      'İptal edilen rezervasyondan kazanılan puanlar hesabınızdan silinir.',
    ],
    ['Puanlarımı nakde çevirebilir miyim?', 'Hayır. ZV Puan karşılığında nakit ödeme yapılmaz.'],
    [
      'Üye olmadan önce yaptığım rezervasyonlardan puan kazanır mıyım?',
      '1 Ocak 2025 ve sonrasında yaptığınız rezervasyonları, rezervasyon numarasıyla "Rezervasyonlarım" sayfasından hesabınıza ekleyebilirsiniz. Eklenen rezervasyonlar da puan kazandırır.',
    ],
    ['VA Rude kartı verilecek mi?', 'Hayır, fiziksel bir kart yoktur. Üyeliğiniz cep telefonu numaranıza tanımlıdır.'],
    [
      'Puanlarımı nereden görebilirim?',
      'Profil sayfanızdaki VA Rude bölümünde kullanılabilir puanınızı ve "Hesap Geçmişim" sayfasında puan hareketlerinizi görebilirsiniz.',
    ],
    [
      'Puanlarımı başka bir üyeye gönderebilir miyim?',
      'Hayır. Başka bir üyeye puan gönderemez, başka bir üyeden puan alamazsınız.',
    ],
    [
      'Puan kullandığım rezervasyonu iptal edersem ne olur?',
      'Otel rezervasyonunuz iptal edildiğinde kullandığınız puanlar hesabınıza aktif puan olarak geri döner.',
    ],
    [
      'Puan kullandığım tur iptal edilirse ne olur?',
      'Turunuz iptal edildiğinde de kullandığınız puanlar aktif puan olarak hesabınıza iade edilir.',
    ],
    [
      'Bana özel tekliflerden nasıl haberdar olurum?',
      'Üye olurken iletişim onay kutusunu işaretleyebilir veya "İzinlerim" sayfasından iletişim izinlerinizi açabilirsiniz.',
    ],
    [
      'SMS ve e-posta bilgilendirmelerini nasıl durdurabilirim?',
      'İleti Yönetim Sistemi üzerinden veya "İzinlerim" sayfasından izinlerinizi kapatabilirsiniz.',
    ],
    [
      'Puanlarımın ne zaman sona ereceğini nereden takip edebilirim?',
      'Puanlarınızın geçerlilik sürelerini VA Rude sayfasından takip edebilirsiniz.',
    ],
    [
      'Açık rızamı geri alırsam üyeliğim sona erer mi?',
      'Hayır. Kişisel Verilerin Korunması Kanunu kapsamında verdiğiniz açık rızayı geri almanız üyeliğinizi sona erdirmez.',
    ],
    [
      'İnternet sitesi üyeliğimi iptal edersem VA Rude üyeliğim ne olur?',
      'İnternet sitesi üyeliğinizi iptal ettiğinizde VA Rude üyeliğiniz de sona erer.',
    ],
  ];
  // The index starts at 0, hence the added 1: the first question gets id 1 and the last of 37 gets
  // 37. The objects are new with each call, so changing one doesn't touch a later list.
  return questions.map(([title, content], index) => ({ id: index + 1, title, content }));
}
