import { THEME } from '@themes/94';
import { getContrast } from './contrast';
import type { ColorToken } from './types';

const page: ColorToken[] = ['secondary-1', 'secondary-4', 'secondary-15', 'secondary-18'];
const pageAndCards: ColorToken[] = [...page, 'secondary-5', 'secondary-19'];

/** Text colours with the backgrounds on which they are used. */
const pairs: Partial<Record<ColorToken, ColorToken[]>> = {
  'secondary-17': [
    ...pageAndCards,
    'brand-color-1-400',
    'brand-color-2-500',
    'brand-color-3-300',
    'primary-1-100',
    'primary-1-200',
    'error-500',
  ],
  'secondary-3': [...pageAndCards, 'secondary-8'],
  'primary-1-600': [...pageAndCards, 'primary-1-100'],
  'primary-1-500': [...pageAndCards, 'primary-1-100'],
  'primary-1-400': pageAndCards,
  'primary-1-300': pageAndCards,
  'primary-1-200': pageAndCards,
  'brand-color-1-500': pageAndCards,
  'brand-color-2-500': pageAndCards,
  'brand-color-3-500': pageAndCards,
  'error-500': pageAndCards,
  'success-500': pageAndCards,
  'warning-500': pageAndCards,
  'info-500': pageAndCards,
};

/** The brand's orange is too light for small white text, so it is only used for large, bold button labels. */
const largeLabels: [string, string][] = [[THEME.textColors['secondary-17'], THEME.colors['brand-color-1-500']]];

/** The average of two colours. */
const between = (...colors: [string, string]) =>
  `#${[1, 3, 5]
    .map((start) => colors.reduce((sum, color) => sum + Number.parseInt(color.slice(start, start + 2), 16), 0) / 2)
    .map((value) => Math.round(value).toString(16).padStart(2, '0'))
    .join('')}`;

/** Gradients of promotions. Their titles are in the middle; text further up has a shadow. */
const promotions = (
  ['gradient-1', 'gradient-2', 'gradient-3', 'gradient-4', 'gradient-5', 'gradient-6', 'gradient-7'] as const
).map((name) => THEME.gradients[name]?.colors as [string, string]);

test('titles of promotions have enough contrast on every gradient', () => {
  const weakest = Math.min(
    ...promotions.map((colors) => getContrast(THEME.textColors['secondary-13'], between(...colors))),
  );
  expect(weakest).toBeGreaterThanOrEqual(4.5);
});

test('small text has enough contrast on every background that it is used on', () => {
  const tooWeak = Object.entries(pairs).flatMap(([text, backgrounds]) =>
    backgrounds
      .map((background) => ({
        background,
        contrast: getContrast(THEME.textColors[text as ColorToken], THEME.colors[background]),
      }))
      .filter((pair) => pair.contrast < 4.5)
      .map((pair) => `${text} on ${pair.background}: ${pair.contrast.toFixed(2)}`),
  );
  expect(tooWeak).toEqual([]);
  expect(largeLabels.filter((pair) => getContrast(...pair) < 3)).toEqual([]);
});
