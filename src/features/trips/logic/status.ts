import { colors } from '@/components/colors';

const positiveWords = ['onaylandı', 'kesin'];

/** "İ" is an i like any other here, and so is "I": "ONAYLANDI" is not "onaylandı". */
export function isPositiveStatus(text = '') {
  const status = text.replaceAll('İ', 'i').toLowerCase();
  return !status.includes('iptal') && positiveWords.some((word) => status.includes(word));
}

export const getStatusColor = (text?: string) => (isPositiveStatus(text) ? colors.booked : colors.notBooked);
