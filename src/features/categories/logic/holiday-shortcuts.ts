/*
 * Holds the fixed texts and shortcuts for public holidays, and picks from a list of holidays the
 * ones still to come. The picking first drops what has begun, then what repeats a title.
 */
import type { PublicHoliday } from '@/core/records/start-up';
import type { IconName } from '@/icons/feature-table';

/** Ideas for a long weekend. */
export const holidayShortcuts: { slug: string; icon: IconName; lines: [string, string] }[] = [
  { slug: 'yurtici-oteller', icon: 'yurtici-oteller', lines: ['Yurtiçi', 'Oteller'] },
  { slug: 'kibris-otelleri', icon: 'cyprus', lines: ['Kıbrıs', 'Otelleri'] },
  { slug: 'yurtdisi-turlar', icon: 'yurtdisi-turlar', lines: ['Yurtdışı', 'Turlar'] },
  { slug: 'kultur-turlari', icon: 'kultur-turlari', lines: ['Kültür', 'Turları'] },
  { slug: 'gemi-turlari', icon: 'gemi-turlari', lines: ['Gemi', 'Turları'] },
];

/** Each holiday the next time it begins, from `today` on. */
export function comingHolidays(holidays: PublicHoliday[], today: string) {
  // Dates are compared as strings, which works for the form 2027-03-09. The first date decides, so
  // a holiday drops out the day after it begins, even if later days of it remain; one without
  // dates drops out too.
  const coming = holidays.filter(({ dates: [first] = [] }) => first && first.date >= today);
  // `find` returns the first entry of a title, so the list must come in date order for that to be
  // the nearest one.
  return coming.filter((holiday) => holiday === coming.find(({ title }) => title === holiday.title));
}

export const holidayText = (year: number) =>
  `${year} yılının resmi tatilleri, kısa bir mola ya da uzun bir tatil için en güzel fırsatları sunuyor. Hafta sonuyla birleşen günleri önceden planlayarak ${year} boyunca izninizden az harcayıp daha çok gezebilirsiniz. ${year} resmi tatil takvimine göre erken rezervasyon yapanlar hem daha uygun fiyatlardan yararlanıyor hem de istediği oteli ve odayı kolayca buluyor; bayram dönemlerinde en çok tercih edilen oteller haftalar öncesinden doluyor. İster denize sıfır bir otelde dinlenin, ister bir kültür turuyla yeni yerler keşfedin, ister gemiyle birkaç limanı tek tatile sığdırın: Zentravoya, yurtiçi ve yurtdışı seçenekleri, taksitli ödeme ve iptal güvencesiyle yanınızda. Aşağıda yılın resmi tatil günlerini bulabilir, size uygun tatile tek dokunuşla ulaşabilirsiniz.`;
