import type { BarCounter, BarCounterConfig } from '@/core/records/start-up';

/** "16px" is 16. */
function size(value: number | string | undefined) {
  const number = parseInt(String(value), 10);
  return Number.isNaN(number) ? undefined : number;
}

/** The bars to show, as they are drawn. One that has ended, or that says nothing, is left out. */
export function normalizeAllBarCounters(bars: readonly BarCounterConfig[] | undefined): BarCounter[] {
  const now = Date.now();
  return (bars ?? []).flatMap(({ description, buttonText, buttonLink, endAt, styles = {} }) => {
    const end = endAt ? Date.parse(endAt) : NaN;
    if (!description || end < now) return [];
    return {
      description,
      buttonText: buttonText || undefined,
      buttonLink: buttonLink || undefined,
      expiresAt: Number.isNaN(end) ? undefined : end,
      backgroundImage: styles.barBackground || undefined,
      backgroundColor: styles.barBackgroundColor || '#1a73e8',
      textColor: styles.barTextColor || '#ffffff',
      textSize: size(styles.textSize),
      textWeight: styles.textWeight || '500',
      buttonBgColor: styles.buttonBackground || undefined,
      buttonTextColor: styles.buttonTextColor || undefined,
      buttonTextSize: size(styles.buttonTextSize) ?? 12,
      counterBackground: styles.counterBackground || undefined,
      counterTextColor: styles.counterTextColor || undefined,
      counterTextSize: size(styles.counterTextSize),
    };
  });
}
