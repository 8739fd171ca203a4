import { configureStore } from '@reduxjs/toolkit';
import { fireEvent, screen } from '@testing-library/react-native';
import { Linking, StyleSheet, type TextStyle } from 'react-native';
import { Provider } from 'react-redux';
import type { ReactTestRendererJSON } from 'react-test-renderer';
import { setApiUrl } from '@/core/global/apiUrl';
import { history } from '@/core/routing/history';
import { settings } from '@/core/settings';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { ServerHtml, type ServerHtmlProps } from './ServerHtml';

setApiUrl('https://velmora.example');
settings.mirrors = ['https://velmora.example', 'https://mirror.example'];

const initData = { lang: 'de', rootLang: 'en', langSettings: [{ slug: 'en' }, { slug: 'de' }] };
const store = configureStore({ reducer: () => ({ initData }) });

const renderHtml = (html: string, props?: Partial<ServerHtmlProps>) =>
  renderWithProviders(
    <Provider store={store}>
      <ServerHtml html={html} {...props} />
    </Provider>,
  ).toJSON() as Drawn;

type Drawn = ReactTestRendererJSON | string | null;

/** The rendered text, a line per paragraph, with marks: "# heading", "*bold*", "[link]", "(picture)". */
function linesOf(drawn: Drawn): string[] {
  if (!drawn || typeof drawn === 'string') return [];
  if (drawn.type === 'Text') return [wordsOf(drawn)];
  if (drawn.props.source) return [`(${drawn.props.source[0].uri})`];
  return (drawn.children ?? []).flatMap(linesOf);
}

function wordsOf(drawn: Drawn): string {
  if (!drawn || typeof drawn === 'string') return drawn ?? '';
  const { accessibilityRole, style } = drawn.props;
  const words = (drawn.children ?? []).map(wordsOf).join('');
  if (accessibilityRole === 'header') return `# ${words}`;
  if (accessibilityRole === 'link') return `[${words}]`;
  return (StyleSheet.flatten(style) as TextStyle).fontWeight === '700' ? `*${words}*` : words;
}

const seal = '<img src="/seal.png" width="96" height="32">';

it.each<[string, string[]]>([
  ['<h2>Terms</h2>\n <p>Play <b>\n fair</b> ,  please</p> \n text', ['# Terms', 'Play *fair* , please', 'text']],
  ['<b><p>one</p></b><span>two<div>three</div></span>', ['*one*', 'two', 'three']],
  // Broken markup
  [
    '<p>one<p><b>two <i>three</b> four</i><ul><li>five<li>six</p>seven < 8',
    ['one', '*two three* four', '•', 'five', '•', 'six', 'seven < 8'],
  ],
  ['<a href="/x">cut off', ['[cut off]']],
  // Whitespace
  ['<p>one<br> two<br></p><p>&nbsp;</p>&nbsp;<p> </p>', ['one\ntwo']],
  // Character references are decoded once
  ['&lt;b&gt; &amp;lt; &euro;5 &#39;&#x41;&quot; AT&T &unknown;', ['<b> &lt; €5 \'A" AT&T &unknown;']],
  // A footnote isn't part of the amount
  ['up to €200<sup><a href="/terms">12</a></sup>', ['up to €200[¹²]']],
  // Only allowed tags
  ['a<script>alert(1)</script><style>p{}</style><iframe src="/x">b</iframe><form>c<p>d</p></form>e', ['ae']],
  ['<a href="/shop"><button onclick="x()">to the <b>shop</b></button></a>', ['[to the *shop*]']],
  ['<svg><text>a</text></svg><p style="display: none">b</p><custom onclick="x()">c</custom><constructor>d', ['cd']],
  ['<img src="javascript:alert(1)" width=1 height=1><img src="file:///a.png" width=1 height=1>', []],
  // Links without a valid target become text
  ['<a href="javascript:alert(1)">a</a><a href=" java\nscript:x">b</a><a href="#c">c</a><a>d</a>', ['abcd']],
  [`<a href="/licence">${seal}</a> by law`, ['(https://velmora.example/seal.png)', 'by law']],
  ['<ul>one<li>two</li><ul><li>three</li></ul></ul>', ['', 'one', '•', 'two', '', '•', 'three']],
  [
    '<ol type="a" start="3"><li>one</li><li><p>two</p><ul><li>in</li></ul></li></ol>',
    ['c.', 'one', 'd.', 'two', '•', 'in'],
  ],
  ['<ol type="i" start="1999"><li>one</li></ol>', ['mcmxcix.', 'one']],
  ['<ol type="i" start="99999999"><li>one</li></ol>', ['99999999.', 'one']],
  ['<ol type="a" start="1e999"><li>one</li></ol>', ['a.', 'one']],
])('renders %s', (html, lines) => {
  expect(linesOf(renderHtml(html))).toEqual(lines);
});

it.each([
  ['width="300" height="100"', 300],
  ['width="300" height="100" style="height: 40px; width: 120px"', 120],
  ['width="300" height="100" style="width: 33.3%"', '33.3%'],
  ['width="300" height="100" style="width: 10em"', 300],
])('gives a picture with %s its width', (size, width) => {
  const picture = renderHtml(`<a href="/x"><img src="/a.png" ${size}></a>`);
  expect(JSON.stringify(picture)).toContain(`"width":${JSON.stringify(width)},"maxWidth":"100%","aspectRatio":3`);
});

it('replaces the targets of named links', () => {
  const html = '<a name="chat">chat</a><a name="top" href="#">top</a>';
  expect(linesOf(renderHtml(html, { namedLinks: new Map([['chat', '/support']]) }))).toEqual(['[chat]top']);
});

it('truncates the whole content after a number of lines', () => {
  renderHtml('<p>50 <b>free</b> spins</p><p>on any game</p>', { numberOfLines: 2 });
  expect(screen.getByText('50 free spins\non any game')).toHaveProp('numberOfLines', 2);
});

it('applies tagsStyles over the default styles, and inline styles over both', () => {
  const tagsStyles = { h1: { textAlign: 'center', fontSize: 18 }, p: { color: 'red' } } as const;
  renderHtml('<h1>One</h1><p>two</p><p style="color: aqua; height: 5px; font-size: 11pt">three</p>', { tagsStyles });
  expect(screen.getByText('One')).toHaveStyle({ textAlign: 'center', fontSize: 18, lineHeight: 24, fontWeight: '700' });
  expect(screen.getByText('two')).toHaveStyle({ color: 'red', fontSize: 14 });
  expect(screen.getByText('three')).toHaveStyle({ color: 'aqua', fontSize: 14 });
  expect(screen.getByText('three')).not.toHaveStyle({ height: 5 });
});

it.each(['black', '#000080', 'rgb(31, 31, 31)', 'windowtext', 'inherit'])(
  'ignores the colour %s, which is unreadable on the dark background',
  (color) => {
    renderHtml(`<p>one</p><p style="color: ${color}; background: white">two</p>`);
    const { color: usual } = StyleSheet.flatten<TextStyle>(screen.getByText('one').props.style);
    expect(screen.getByText('two')).toHaveStyle({ color: usual });
  },
);

it('keeps the colour of links that an editor made look like buttons', () => {
  const tagsStyles = { a: { color: 'lime' } };
  const style = 'style="color: white; background: green"';
  renderHtml(`<a ${style} href="/shop"><button ${style}>Shop</button></a>`, { tagsStyles });
  expect(screen.getByRole('link')).toHaveStyle({ color: 'lime' });
  expect(screen.getByText('Shop')).not.toHaveStyle({ color: 'white' });
});

// Widths in Arial
it.each([
  ['<b>WAGER</b>', 46],
  ['<b>Summe</b>', 44],
  ['<p>free</p><p><span style="font-size: 18pt">€10,000.00</span></p>', 120],
])('leaves enough space in a table for %s', (cell, width) => {
  const table = renderHtml(`<table><tr><td>${cell}</td><td>1</td></tr></table>`);
  const padding = 20;
  expect(Object.fromEntries(rowsOf(table).flatMap(placesOf))['1']).toBeGreaterThanOrEqual(width + padding);
});

it('aligns table cells in columns, including cells with a colspan', () => {
  const table = renderHtml(`<table>
    <tr><td rowspan="2">Currency</td><td colspan="2">Deposit</td><td>Note</td></tr>
    <tr><td>Least</td><td>Most</td></tr>
    <tr><td>Euro</td><td>20</td><td>5,000</td><td>A day, over all ways to pay</td></tr></table>`);
  const left = Object.fromEntries(rowsOf(table).flatMap(placesOf));
  expect(left.Currency).toBe(left.Euro);
  expect([left.Deposit, left.Least]).toEqual([left['20'], left['20']]);
  expect(left.Most).toBe(left['5,000']);
  expect(left.Note).toBe(left['A day, over all ways to pay']);
  expect(left.Note).toBeGreaterThan(Number(left.Most));
});

function rowsOf(drawn: Drawn): ReactTestRendererJSON[] {
  if (!drawn || typeof drawn === 'string') return [];
  return drawn.props.role === 'row' ? [drawn] : (drawn.children ?? []).flatMap(rowsOf);
}

/** Each cell's text and the total width of the columns before it. */
function placesOf(row: ReactTestRendererJSON) {
  let left = 0;
  return (row.children as ReactTestRendererJSON[]).map((cell) => {
    const cellInfo = [linesOf(cell).join(), left] as const;
    left += Number(StyleSheet.flatten(cell.props.style).flexBasis);
    return cellInfo;
  });
}

it.each([
  ['/termsandconditions', '/de/termsandconditions'],
  ['termsandconditions', '/de/termsandconditions'],
  ['„termsandconditions“', '/de/termsandconditions'],
  ['about:///page/privacypolicy', '/de/privacypolicy'],
  ['https://velmora.example/en/promo?tab=1', '/de/promo?tab=1'],
  ['http://www.velmora.example/promo#top', '/de/promo'],
  ['https://mirror.example/promo', '/de/promo'],
  ['https://velmora.example.org/promo', 'https://velmora.example.org/promo'],
  ['//partner.example/offer', 'https://partner.example/offer'],
  ['/media/terms.pdf', 'https://velmora.example/media/terms.pdf'],
  ['mailto:help@velmora.example', 'mailto:help@velmora.example'],
  ['tel:+3725550100', 'tel:+3725550100'],
])('a press on %s opens %s and calls onLinkPress', (href, expected) => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  openURL.mockClear();
  history.setLanguage(initData);
  history.push('/');
  const onLinkPress = jest.fn();
  renderHtml(`See <a href="${href}">there</a>`, { onLinkPress });
  fireEvent.press(screen.getByRole('link'));

  const { pathname, search } = history.location;
  expect(openURL.mock.calls[0]?.[0] ?? pathname + search).toBe(expected);
  expect(onLinkPress).toHaveBeenCalledTimes(1);
});

it('renders a long text to its end', () => {
  const paragraphs = Array.from({ length: 50 }, (_, index) => `paragraph ${index}`);
  const html = paragraphs.map((text) => `<p>${text}</p>`).join('');
  expect(linesOf(renderHtml(html))).toEqual(paragraphs);
});
