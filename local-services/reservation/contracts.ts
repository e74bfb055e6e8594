import { formatPriceWithDecimal } from '@/core/helpers/price';
import { escape } from '../site/layout';
import type { Booking } from './booking';
import { summarize, type Terms } from './price';

const AGENCY = 'Zentravoya Turizm A.Ş.';

const turkishDay = new Intl.DateTimeFormat('tr-TR', {
  day: 'numeric',
  month: 'long',
  year: 'numeric',
  timeZone: 'UTC',
});
const dayText = (day: string) => turkishDay.format(new Date(day));

/** Escapes every cell, since these texts hold what guests typed. */
const table = (rows: string[][]) =>
  `<table border="1" cellpadding="6">${rows
    .map((cells) => `<tr>${cells.map((cell) => `<td>${escape(cell)}</td>`).join('')}</tr>`)
    .join('')}</table>`;

/** Section with the leftovers of an old editor, as in the agency's texts. */
const section = (title: string, ...content: string[]) =>
  `<p><span style="font-weight: 700;"><font color="#2a5ab3">${title}</font></span></p>${content.join('')}<p><br></p>`;

const paragraph = (text: string) => `<p style="text-align: justify !important">${text}</p>`;

const buyerRows = ({ guests, email, phone }: Booking) => {
  const [buyer] = guests;
  return [
    ['Ad Soyad', `${buyer?.firstName} ${buyer?.lastName}`],
    ['Telefon', phone],
    ['E-posta', email],
  ];
};

function productRows({ product, guests, note }: Booking) {
  const isTour = product.type === 'tour';
  const children = product.childAges.length ? `, ${product.childAges.length} çocuk` : '';
  return [
    [isTour ? 'Tur' : 'Tesis', product.name],
    [isTour ? 'Konaklama' : 'Oda', product.details],
    [isTour ? 'Hareket' : 'Giriş', dayText(product.checkIn)],
    [isTour ? 'Dönüş' : 'Çıkış', dayText(product.checkOut)],
    ['Kişi Sayısı', `${product.adults} yetişkin${children}`],
    ...guests
      .filter(({ firstName }) => firstName)
      .map(({ id, firstName, lastName }) => [`${id}. Kişi`, `${firstName} ${lastName}`]),
    ...(note ? [['Notunuz', note]] : []),
  ];
}

function priceRows(booking: Booking, terms: Terms) {
  const summary = summarize(booking, terms);
  const { currencyCode, partialPaymentInfo: parts, discounts, transactionAmount } = summary;
  const price = (amount?: number) => formatPriceWithDecimal(amount, currencyCode);
  const installment = terms.plan?.installment ?? 1;
  return [
    ...discounts.map(({ name, amount }) => [`İndirim: ${name}`, `-${price(amount)}`]),
    ['Toplam Bedel (vergiler dahil)', price(summary.totalAmount)],
    ['Şimdi Ödenecek', price(transactionAmount)],
    ...(parts ? [['Girişten 7 Gün Önce Ödenecek', price(parts.remainingAmount)]] : []),
    ['Ödeme Şekli', installment > 1 ? `${installment} taksit` : 'Tek çekim'],
  ];
}

function cancellation({ product, extras }: Booking) {
  if (extras.isInsured)
    return 'İptal Güvence Paketi ile girişinize 72 saat kalana kadar hiçbir neden göstermeden iptal edebilir, paket bedeli dışındaki ödemenizin tamamını geri alabilirsiniz.';
  const start = product.type === 'tour' ? 'Turun hareket gününe' : 'Girişinize';
  return (
    product.cancellation ??
    `${start} 30 günden fazla varken yapılan iptallerde ödemenizin tamamı, 30 ile 15 gün arasında yarısı iade edilir. Daha geç iptallerde iade yapılmaz.`
  );
}

export const writeContract = (booking: Booking, terms: Terms): string =>
  [
    section(
      '1. TARAFLAR',
      paragraph(
        `Bu sözleşme, satıcı ${AGENCY} ile aşağıda bilgileri bulunan alıcı arasında elektronik ortamda kurulmuştur.`,
      ),
      table(buyerRows(booking)),
    ),
    section(
      '2. SÖZLEŞMENİN KONUSU',
      paragraph(
        'Sözleşmenin konusu, alıcının sipariş ettiği aşağıdaki hizmetin satışı ile tarafların 6502 sayılı Tüketicinin Korunması Hakkında Kanun ve Mesafeli Sözleşmeler Yönetmeliği uyarınca hak ve yükümlülükleridir.',
      ),
      table(productRows(booking)),
    ),
    section('3. BEDEL VE ÖDEME', table(priceRows(booking, terms))),
    section(
      '4. CAYMA HAKKI VE İPTAL',
      paragraph(
        'Belirli bir tarihte yapılması gereken konaklama ve seyahat hizmetlerinde Yönetmeliğin 15. maddesi uyarınca cayma hakkı bulunmaz.',
      ),
      paragraph(cancellation(booking)),
    ),
    section(
      '5. UYUŞMAZLIKLARIN ÇÖZÜMÜ',
      paragraph(
        'Uyuşmazlıklarda, Ticaret Bakanlığı’nın her yıl ilan ettiği sınırlar içinde alıcının yerleşim yerindeki tüketici hakem heyetleri ve tüketici mahkemeleri yetkilidir.',
      ),
    ),
  ].join('\n');

export const writePreInformation = (booking: Booking, terms: Terms): string =>
  [
    paragraph(`${AGENCY}, ödemenizden önce sizi aşağıdaki konularda bilgilendirir.`),
    section('Satın Aldığınız Hizmet', table(productRows(booking))),
    section('Bedel ve Ödeme', table(priceRows(booking, terms))),
    section(
      'İptal Koşulları',
      `<ul><li>${cancellation(booking)}</li><li>Tarihi belli hizmetlerde cayma hakkı yoktur.</li></ul>`,
    ),
    section(
      'Şikâyet ve İtiraz',
      paragraph('Şikâyetlerinizi bize, sonuç alamazsanız tüketici hakem heyetine iletebilirsiniz.'),
    ),
  ].join('\n');
