import { parseLayoutVersion, parseNavigationConfigs } from './parsers';
import { navigationMenu } from './records';

it('finds a menu by path: the last entry wins, and one without paths keeps its index', () => {
  const [first, hidden, last] = [[{ title: 'First' }], [{ title: 'Hidden' }], [{ title: 'Last' }]];
  const menu = [
    { url: ['/', '/casino'], config: first },
    { url: [], config: hidden },
    { url: ['/casino', '/account'], config: last },
  ];
  expect(parseNavigationConfigs(menu)).toEqual({
    urls: { '/': 0, '/casino': 2, '/account': 2 },
    configs: [first, hidden, last],
  });
});

it('reads entries without paths or items as empty, and leaves out invalid ones', () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const menu = navigationMenu([{}, { url: '/casino', config: [] }, { url: ['/'], config: [{ title: 'Home' }] }]);
  expect(parseNavigationConfigs(menu)).toEqual({ urls: { '/': 1 }, configs: [[], [{ title: 'Home' }]] });
});

it.each([
  ['b2c_1', 'b2c_1'],
  ['b2x_9', 'b2b_1'],
  [null, 'b2b_1'],
])('reads the layout "%s" as "%s"', (sent, expected) => expect(parseLayoutVersion(sent)).toBe(expected));
