import { fitInScript } from './pageScripts';

/** The lowest window that the app gives a bank's page. */
const ROOM = 560;

/** Lets a page run for a minute in a window that follows what it tells, and gives all that it has told. */
function show(heightOf: (window: number, second: number) => number) {
  jest.useFakeTimers();
  const told: number[] = [];
  const start = Date.now();
  const element = {
    style: { getPropertyValue: () => '' },
    get scrollHeight() {
      return heightOf(window.innerHeight, (Date.now() - start) / 1000);
    },
  };
  const window = {
    innerHeight: ROOM,
    addEventListener: () => {},
    ReactNativeWebView: {
      postMessage: (message: string) => {
        const { height } = JSON.parse(message);
        told.push(height);
        setTimeout(() => Object.assign(window, { innerHeight: Math.max(height, ROOM) }), 700);
      },
    },
  };
  const document = { documentElement: element, body: element, head: { appendChild() {} }, createElement: () => ({}) };
  new Function('window', 'document', fitInScript)(window, document);
  jest.advanceTimersByTime(60_000);
  jest.useRealTimers();
  return told;
}

it.each<[string, (window: number, second: number) => number, number[]]>([
  ['low', () => 300, [300]],
  ['high', () => 1500, [1500]],
  ['written after a while', (_, second) => (second < 3 ? 18 : 900), [18, 900]],
  [
    'opened bit by bit',
    (_, second) => 600 + 100 * Math.min(12, Math.floor(second / 3)),
    expect.arrayContaining([1800]),
  ],
])('tells how high a page is that is %s', (_, heightOf, told) => expect(show(heightOf)).toEqual(told));

it('lets a page that is always higher than its window not grow for ever', () => {
  expect(Math.max(...show((window) => window + 20))).toBeLessThan(ROOM + 250);
});
