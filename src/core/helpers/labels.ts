export const CurrencyDisplay = { TL: 'TL', TRY: 'TRY', USD: 'USD', EUR: 'EUR', GBP: '£' } as const;

/** Currency codes of the services, with the sign that is written after a price. */
export const CURRENCY_MAP: Record<string, string> = {
  TRY: 'TL',
  TRL: 'TL',
  '₺': 'TL',
  USD: 'USD',
  EUR: 'EUR',
  GBP: '£',
};

export function getCurrencySymbol(code: string): string {
  return CURRENCY_MAP[code] ?? code;
}

/** Hotel types by the `hotelType` of a hotel, as a number or its text. */
export const hotelTypes: Record<string, string> = {
  8: 'Yurtiçi Otelleri',
  3: 'Termal Otelleri',
  1: 'Kıbrıs Otelleri',
  2: 'Şehir Otelleri',
  4: 'Kış Otelleri',
};

/** Name of a banner in reports: a part of its picture's address. */
export function getCreativeName(address?: string | null): string {
  if (!address) return '';
  if (address.length <= 100) return address;
  const segments = address.split('/');
  const segment = segments[segments.indexOf('origin') + 1] ?? '';
  return segment.slice(0, Math.max(0, segment.lastIndexOf('-'))).slice(0, 100);
}

/** Range in which a discount is reported; a bound belongs to the range above it. */
export function getCmItemDiscountRate(rate?: number | string | null): string {
  const percent = Number(rate) || 0;
  if (percent < 25) return '0-25%';
  if (percent < 50) return '25-50%';
  return percent < 75 ? '50-75%' : '75-100%';
}

/** Id of a list in reports, from its title: "Son Gezdiğiniz Oteller" is "son_gezdiginiz_oteller". */
export function toLabelId(title?: string | null): string {
  return (title ?? '')
    .replace(/[ıİI]/g, 'i')
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, '_')
    .replace(/^_|_$/g, '');
}
