import { twoDigits } from '@/core/helpers/text';
import { settings } from '@/core/settings';

export interface CountdownUnit {
  label: string;
  digits: string;
}

/** Units of a countdown. Seconds show only on the last day. */
export function countdownUnits(remainingMs: number): CountdownUnit[] {
  const seconds = Math.floor(Math.max(0, remainingMs) / 1000);
  const days = Math.floor(seconds / 86_400);
  const units: [label: string, value: number][] = [
    ['Gün', days],
    ['Saat', Math.floor((seconds % 86_400) / 3600)],
    ['Dakika', Math.floor((seconds % 3600) / 60)],
  ];
  if (days === 0) units.push(['Saniye', seconds % 60]);
  return units.map(([label, value]) => ({ label, digits: twoDigits(value) }));
}

/** Path of an address of the web site, of a short link or of the app itself; any other link stays as it is. */
export function normalizeCounterLink(link: string) {
  const marker = [settings.SITE_DOMAIN, settings.SHORT_LINK_DOMAIN, 'zentravoya://'].find((each) =>
    link.includes(each),
  );
  if (!marker) return link;
  const rest = link.slice(link.indexOf(marker) + marker.length);
  return rest.replace(/^\//, '').split('?')[0] ?? '';
}
