import { getBarColor, getBarHeights, nFormatter } from './chart';

it.each([
  [999, '999'],
  [1000, '1K'],
  [1250, '1.3K'],
  [1150, '1.1K'],
  [2_000_000, '2M'],
  [12.5, '13'],
  [0.0612, '0.061'],
  [0, '0'],
])('shortens %d to %s', (number, text) => expect(nFormatter(number)).toBe(text));

it('scales bars to the highest, and returns zeros without bets', () => {
  expect(getBarHeights([500_000, 300_000, 200_000, 100_000, 250_000])).toEqual([1, 0.6, 0.4, 0.2, 0.5]);
  expect(getBarHeights([0, 0])).toEqual([0, 0]);
});

it.each([
  [5, ['brand-color-2-500', 'brand-color-2-500', 'primary-1-200', 'primary-1-200', 'brand-color-3-500']],
  [3, ['brand-color-2-500', 'brand-color-2-500', 'brand-color-3-500']],
])('colours the bars of %d months', (count, colors) => {
  expect(colors.map((_, position) => getBarColor(position, count))).toEqual(colors);
});
