import { fitInScript } from './pageScripts';

/** Minimum height of the window for a bank's page. */
const MIN_HEIGHT = 560;

/** Runs a page for a minute in a window that adopts the reported heights, and returns these heights. */
function runPage(getHeight: (window: number, second: number) => number) {
  jest.useFakeTimers();
  const heights: number[] = [];
  const start = Date.now();
  const element = {
    style: { getPropertyValue: () => '' },
    get scrollHeight() {
      return getHeight(window.innerHeight, (Date.now() - start) / 1000);
    },
  };
  const window = {
    innerHeight: MIN_HEIGHT,
    addEventListener: () => {},
    ReactNativeWebView: {
      postMessage: (message: string) => {
        const { height } = JSON.parse(message);
        heights.push(height);
        setTimeout(() => Object.assign(window, { innerHeight: Math.max(height, MIN_HEIGHT) }), 700);
      },
    },
  };
  const document = { documentElement: element, body: element, head: { appendChild() {} }, createElement: () => ({}) };
  new Function('window', 'document', fitInScript)(window, document);
  jest.advanceTimersByTime(60_000);
  jest.useRealTimers();
  return heights;
}

it.each<[string, (window: number, second: number) => number, number[]]>([
  ['low', () => 300, [300]],
  ['high', () => 1500, [1500]],
  ['filled later', (_, second) => (second < 3 ? 18 : 900), [18, 900]],
  [
    'growing step by step',
    (_, second) => 600 + 100 * Math.min(12, Math.floor(second / 3)),
    expect.arrayContaining([1800]),
  ],
])('reports the height of a page that is %s', (_, getHeight, heights) => expect(runPage(getHeight)).toEqual(heights));

it('stops the growth of a page that is always higher than its window', () => {
  expect(Math.max(...runPage((window) => window + 20))).toBeLessThan(MIN_HEIGHT + 250);
});
