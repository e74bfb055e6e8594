import type { Hotel } from '../hotel';

interface Review {
  text: string;
  /** Hotels that the review fits; all of them if missing. */
  fits?(hotel: Hotel): boolean;
}

const has = (feature: NonNullable<Hotel['has']>[number]) => (hotel: Hotel) => !!hotel.has?.includes(feature);
const ofKind =
  (...kinds: Hotel['kind'][]) =>
  (hotel: Hotel) =>
    kinds.includes(hotel.kind);
const isInclusive = ({ board }: Hotel) => board.endsWith('Her Şey Dahil');

export const reviews: Review[] = [
  { text: 'Personel çok ilgiliydi, adımızı ikinci günden itibaren herkes biliyordu. Tekrar geleceğiz.' },
  {
    text: 'Odamız her gün titizlikle temizlendi. Girişte yarım saat bekledik ama yer olunca bize manzarası daha güzel bir oda verdiler, o yüzden şikâyetimiz yok.',
  },
  { text: 'Fotoğraflarda ne görüyorsanız o.' },
  {
    text: 'Bebekle tatil nasıl olacak diye endişeliydik; mama sandalyesinden bebek yatağına kadar her şeyi hazırlamışlardı. Odanın sessiz kata alınması için rica ettik, hemen hallettiler.',
    fits: (hotel) => !has('Yetişkin Oteli')(hotel),
  },
  {
    text: 'Denizi sığ ve tertemiz, çocuklar sudan çıkmadı. Şezlong bulmak için erken kalkmaya gerek yok.',
    fits: ofKind(undefined, 'sea', 'cyprus'),
  },
  {
    text: 'Plaj otele iki dakika. Sabah saatlerinde deniz çarşaf gibi, öğleden sonra biraz dalgalanıyor. İskelesi yüzmek isteyenler için ideal.',
    fits: ofKind(undefined, 'sea', 'cyprus'),
  },
  {
    text: 'Açık büfe her akşam değişiyor, zeytinyağlılar ve tatlılar özellikle başarılı. Kalabalık saatlerde sıra olabiliyor.',
    fits: isInclusive,
  },
  { text: 'Yemekler lezzetli, içecekler bol. Gece büfesindeki çorba günün en güzel sürprizi.', fits: isInclusive },
  {
    text: 'Kahvaltıdaki ev reçelleri ve sıcak gözleme için bile gidilir. Acele ettirmeden, öğlene kadar servis ediyorlar.',
    fits: ({ board }) => board === 'Oda Kahvaltı' || board === 'Yarım Pansiyon',
  },
  { text: 'Hamam ve masaj için mutlaka ilk gün randevu alın, hafta sonu doluyor.', fits: has('Spa Merkezi') },
  { text: 'Kaydıraklar büyükler için de çok eğlenceliydi!', fits: has('Aquapark') },
  {
    text: 'Çocuk kulübü sayesinde ilk kez bir kitabı tatilde bitirebildim. Animatörler sabırlı ve güler yüzlü.',
    fits: has('Çocuk Dostu'),
  },
  { text: 'Çocuksuz, sakin bir otel arıyorsanız doğru yerdesiniz.', fits: has('Yetişkin Oteli') },
  { text: 'Köpeğimizi de aileden saydılar, odaya su kabı bile bırakmışlar.', fits: has('Evcil Hayvan Dostu') },
  {
    text: 'Pistin hemen yanında, kayak odası ısıtmalı. Akşam şöminenin başında sıcak çikolata ile günün yorgunluğunu attık.',
    fits: ofKind('winter'),
  },
  { text: 'Termal suyu çok iyi geldi, annemin diz ağrıları hafifledi.', fits: ofKind('thermal') },
  {
    text: 'Konumu harika, her yere yürüyerek gittik. Sokak cumartesi gecesi biraz hareketli, arka cepheden oda isteyin.',
    fits: ofKind('city'),
  },
  {
    text: 'Havalimanından karşılandık, transfer tam saatinde geldi. Dönüşte de uçağımıza göre ayarladılar.',
    fits: ofKind('cyprus'),
  },
  { text: 'Fiyatına göre beklediğimizden çok daha iyi.' },
  {
    text: 'Otopark biraz küçük, akşam geç gelince yer aramak gerekiyor. Onun dışında hiçbir sorun yaşamadık, resepsiyon her sorumuza çözüm buldu.',
  },
  { text: 'Balayımız için odayı çiçeklerle süslemişlerdi, çok duygulandık.', fits: has('Balayı Konsepti') },
  { text: 'Klima sessiz, yatak rahat, internet hızlı. Daha ne olsun?' },
  {
    text: 'Üçüncü gelişimiz ve her seferinde aynı özen. Bu yıl odalar yenilenmiş, banyolar artık çok daha ferah. Akşam müziği 23.00’te bitiyor, bu da bizim için artıydı.',
  },
];

/** Some guests leave no name. */
export const guests = [
  'Elif K.',
  'Murat A.',
  'Zeynep T.',
  undefined,
  'Hakan Y.',
  'Ayşe Nur D.',
  'Serkan B.',
  'Gülşen Ö.',
  undefined,
  'Onur Ş.',
  'Derya M.',
  'Cem G.',
  'Nazlı E.',
];
