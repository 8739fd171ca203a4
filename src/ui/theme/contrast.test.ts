import { THEME } from '@themes/94';
import { contrast } from './contrast';
import type { ColorToken } from './types';

const page: ColorToken[] = ['secondary-1', 'secondary-4', 'secondary-15', 'secondary-18'];
const pageAndCards: ColorToken[] = [...page, 'secondary-5', 'secondary-19'];

/** Where each colour stands as a text. */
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

/** The brand's orange is lighter than white labels need: it carries only a button's large, bold ones. */
const largeLabels: [string, string][] = [[THEME.letters['secondary-17'], THEME.colors['brand-color-1-500']]];

/** The colour half-way between two. */
const between = (...colors: [string, string]) =>
  `#${[1, 3, 5]
    .map((start) => colors.reduce((sum, color) => sum + Number.parseInt(color.slice(start, start + 2), 16), 0) / 2)
    .map((value) => Math.round(value).toString(16).padStart(2, '0'))
    .join('')}`;

/** Gradients from a colour to the page's. A promotion's title stands in their middle, what is higher has a shade. */
const promotions = (
  ['gradient-1', 'gradient-2', 'gradient-3', 'gradient-4', 'gradient-5', 'gradient-6', 'gradient-7'] as const
).map((name) => THEME.gradients[name]?.colors as [string, string]);

test('the titles of promotions can be read on every gradient', () => {
  const weakest = Math.min(...promotions.map((colors) => contrast(THEME.letters['secondary-13'], between(...colors))));
  expect(weakest).toBeGreaterThanOrEqual(4.5);
});

test('small texts can be read on every ground where they stand', () => {
  const tooWeak = Object.entries(pairs).flatMap(([text, grounds]) =>
    grounds
      .map((ground) => ({ ground, contrast: contrast(THEME.letters[text as ColorToken], THEME.colors[ground]) }))
      .filter((pair) => pair.contrast < 4.5)
      .map((pair) => `${text} on ${pair.ground}: ${pair.contrast.toFixed(2)}`),
  );
  expect(tooWeak).toEqual([]);
  expect(largeLabels.filter((pair) => contrast(...pair) < 3)).toEqual([]);
});
