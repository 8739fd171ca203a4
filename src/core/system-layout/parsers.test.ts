import { parseNavigationConfigs } from './parsers';

it('finds a menu by path: the last entry wins, and one without paths keeps its place', () => {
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
