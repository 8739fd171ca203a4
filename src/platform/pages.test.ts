import { checkSource, isKnownOrigin } from './origins';
import { toScriptValue } from './scriptValue';

it.each([
  ['https://games.example/play?id=1', true],
  ['https://games.example', true],
  ['https://cdn.example/frame', true],
  ['http://games.example/play', false],
  ['https://games.example.evil.example', false],
  ['about:blank', false],
])('accepts messages of the shown page and of the listed origins: %s', (address, isKnown) => {
  expect(isKnownOrigin(address, { uri: 'https://games.example/start' }, ['https://cdn.example'])).toBe(isKnown);
});

it.each([undefined, ''])('accepts messages of an HTML source without a base URL: %j', (baseUrl) => {
  const source = { html: '<p>Hello</p>', baseUrl };
  for (const sender of ['about:blank', 'null', '']) expect(isKnownOrigin(sender, source)).toBe(true);
  expect(isKnownOrigin('https://games.example', source)).toBe(false);
});

it('escapes a value for a script', () => {
  const value = { name: '</script><script>alert(1)</script>\u2028"' };
  const text = toScriptValue(value);
  expect(text).not.toMatch(/[<\u2028]/);
  expect(JSON.parse(text)).toEqual(value);
});

it.each([
  ['https://games.example/play', true],
  ['/jsapi/game/7', true],
  ['javascript:alert(document.cookie)', false],
  [' java\tscript:alert(1)', false],
  ['data:text/html,<script></script>', false],
])('shows only web pages: %j', (uri, isShown) => {
  expect(checkSource({ uri })).toEqual({ uri: isShown ? uri : 'about:blank' });
});
