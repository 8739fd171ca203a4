import type { ColorToken } from '@/ui/theme';

/** Abbreviates a number, such as 2500 to "2.5K". */
export function nFormatter(n: number) {
  const shorten = (value: number) => value.toFixed(1).replace(/\.0$/, '');
  if (n >= 1_000_000) return `${shorten(n / 1_000_000)}M`;
  if (n >= 1000) return `${shorten(n / 1000)}K`;
  // Small amounts keep their decimals: a month's bets may be less than one Bitcoin.
  return String(n < 0.5 ? Number(n.toPrecision(2)) : Math.round(n));
}

export function getBarHeights(values: number[]) {
  const peak = Math.max(...values);
  return values.map((value) => (peak > 0 ? Math.max(Math.round((100 * value) / peak), 0) / 100 : 0));
}

/** The last bar is the current month. */
export function getBarColor(position: number, count: number): ColorToken {
  if (position < 2) return 'brand-color-2-500';
  return position < 4 && position < count - 1 ? 'primary-1-200' : 'brand-color-3-500';
}
