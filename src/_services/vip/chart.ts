import type { ColorToken } from '@/ui/theme';

/** A number as short as a chart needs it, such as 2.5K. */
export function nFormatter(n: number) {
  const shorten = (value: number) => value.toFixed(1).replace(/\.0$/, '');
  if (n >= 1_000_000) return `${shorten(n / 1_000_000)}M`;
  if (n >= 1000) return `${shorten(n / 1000)}K`;
  // A month's bets may come to less than one Bitcoin.
  return String(n < 0.5 ? Number(n.toPrecision(2)) : Math.round(n));
}

/** How high the bars stand, the highest being 1. */
export function heightsOf(values: number[]) {
  const peak = Math.max(...values);
  return values.map((value) => (peak > 0 ? Math.max(Math.round((100 * value) / peak), 0) / 100 : 0));
}

/** The last month is the present one. Of the others the first two stand out, and the next two stand back. */
export function colorOf(position: number, count: number): ColorToken {
  if (position < 2) return 'brand-color-2-500';
  return position < 4 && position < count - 1 ? 'primary-1-200' : 'brand-color-3-500';
}
