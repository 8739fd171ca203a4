/*
 * Tests what the theme module gives to components: layout styles, cached themed styles, token
 * values, and icons recoloured and loaded from a server. The pure helpers are called directly,
 * while hooks and components are rendered inside a theme provider, because the default context
 * value holds no colours. The icon tests look for path data in the serialised render tree, since
 * an SVG has no text to query.
 */
import { renderHook, screen, waitFor } from '@testing-library/react-native';
import { THEME } from '@themes/94';
import { Text } from 'react-native';
import { setApiUrl } from '@/core/global/apiUrl';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { SvgText } from '@/ui/image/SvgText';
import { addLayoutStyles, SvgWithTheme, type Theme, ThemeProvider, useStylesTheme, useThemeTokens } from '.';
import { paintSvg } from './paintSvg';

test('merges common styles with those of each layout version', () => {
  const commonStyles = { aspectRatio: 0.86, margin: 4 };
  // The version's own values win over the common ones: `b2b_2` replaces the aspect ratio 0.86 with
  // 1, keeps the margin of 4 and adds its width.
  expect(addLayoutStyles({ b2b_2: { aspectRatio: 1, width: 175 } }, { commonStyles, prefix: 'casino' })).toEqual({
    casino_b2b_1: commonStyles,
    casino_b2b_2: { aspectRatio: 1, margin: 4, width: 175 },
    casino_b2c_1: commonStyles,
  });
  // Without a prefix the underscore stays in front of the name, and a version without styles still
  // gets an empty object.
  expect(addLayoutStyles({})).toEqual({ _b2b_1: {}, _b2b_2: {}, _b2c_1: {} });
});

/**
 * Defined once at module level because the function itself is the cache key. The mock counts how
 * often styles are really computed.
 */
const getStylesTheme = jest.fn(({ colors }: Theme) => ({ text: { color: colors['secondary-17'] } }));

function Themed() {
  return <Text style={useStylesTheme(getStylesTheme).text}>themed</Text>;
}

test('computes themed styles once for all components, and again for another theme', () => {
  renderWithProviders(
    <>
      <Themed />
      <Themed />
      <ThemeProvider value={{ ...THEME, colors: { ...THEME.colors, 'secondary-17': '#000000' } }}>
        <Themed />
      </ThemeProvider>
    </>,
  );
  // Three components but two themes: the second component finds the styles that the first one
  // stored, and the nested provider's new theme object starts a cache of its own.
  expect(getStylesTheme).toHaveBeenCalledTimes(2);
  expect(screen.getAllByText('themed').map(({ props }) => props.style.color)).toEqual([
    '#FFFFFF',
    '#FFFFFF',
    '#000000',
  ]);
});

test('returns colours without "#" for embedded pages', () => {
  const { result } = renderHook(useThemeTokens, {
    wrapper: ({ children }) => <ThemeProvider value={THEME}>{children}</ThemeProvider>,
  });
  const { getTokenHash } = result.current;
  expect(getTokenHash('secondary-17')).toBe('FFFFFF');
  // A colour without "#" comes back unchanged.
  expect(getTokenHash('secondary-14')).toBe('rgba(0, 0, 0, 0.6)');
  // Gradients aren't among the colours, so the lookup finds nothing and falls back to an empty
  // string. The cast gets the name past the type check.
  expect(getTokenHash('gradient-1' as 'secondary-1')).toBe('');
});

// Each row has a title, an SVG and the values expected after its root element. In the last row,
// the missing `viewBox` is first made from the size, 24 by 24. The first rectangle covers that and
// loses its fill, the one 9 wide is painted as the first colour, and the clip path stays white.
test.each([
  ['two colours', '<svg><path fill="#111"/><path fill="red"/><path fill="#111"/></svg>', ['A', 'B', 'A']],
  [
    'elements without a fill',
    '<svg><path fill="none" stroke="#111"/><path fill="url(#a)"/></svg>',
    ['none', 'A', 'url(#a)'],
  ],
  ['styles', '<svg><style>.a{fill:#111;stroke: #222}</style></svg>', ['A', 'B']],
  [
    'a mask, whose colours say what is hidden',
    '<svg><mask id="a"><path fill="white"/></mask><path fill="#111"/></svg>',
    ['white', 'A'],
  ],
  [
    'the white page behind a drawing',
    `<svg width="24" height="24px"><rect width="24" height="24" fill="#fff"/><rect width="9" height="24" fill="white"/>
      <clipPath><rect width="24" height="24" fill="white"/></clipPath></svg>`,
    ['none', 'A', 'white'],
  ],
])('replaces the colours of an SVG image: %s', (_, svg, painted) => {
  // Collects fills and strokes in document order, from attributes as well as from style rules.
  const values = [...paintSvg(svg, 'A', 'B').matchAll(/(?:fill|stroke)(?:="|:\s*)([^";}]+)/g)].map(
    ([, value]) => value,
  );
  // The leading "A" is the fill that `paintSvg` adds to the root element, as none of these images
  // sets one there.
  expect(values).toEqual(['A', ...painted]);
});

test('draws an SVG with a document type that defines entities', () => {
  renderWithProviders(
    <SvgText
      svg={`<!-- Generator: Adobe Illustrator 24.0.1 -->
      <!DOCTYPE svg PUBLIC "-//W3C//DTD SVG 1.1//EN" "svg11.dtd" [
        <!ENTITY ns_svg "http://www.w3.org/2000/svg">
        <!ENTITY ns_xlink "http://www.w3.org/1999/xlink">
      ]>
      <svg xmlns="&ns_svg;" viewBox="0 0 24 24"><path d="M0 0h24v24z"/></svg>`}
    />,
  );
  expect(JSON.stringify(screen.toJSON())).toContain('M0 0h24v24z');
});

test('loads an icon from the app’s own server if the media host sends no CORS headers', async () => {
  setApiUrl('https://casino.example');
  // A request blocked by CORS rejects with a `TypeError`, so the media host's address fails in
  // that way here.
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (url) => {
    if (url !== 'https://casino.example/svg/crown.svg') throw new TypeError('Failed to fetch');
    return new Response('<svg viewBox="0 0 24 24"><path d="M0 0h24v24z"/></svg>');
  });
  renderWithProviders(
    <SvgWithTheme url="https://media.example" name="crown.svg" colors={['primary-1-200', 'error-500']} />,
  );
  // The icon is drawn only after the failed request and the second one, so the check is repeated
  // until then.
  await waitFor(() => expect(JSON.stringify(screen.toJSON())).toContain('M0 0h24v24z'));
});
