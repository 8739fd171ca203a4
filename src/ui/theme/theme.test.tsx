import { renderHook, screen } from '@testing-library/react-native';
import { THEME } from '@themes/94';
import { Text } from 'react-native';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { addLayoutStyles, type Theme, ThemeProvider, useStylesTheme, useThemeTokens } from '.';
import { paintSvg } from './paintSvg';

test('merges common styles with those of each layout version', () => {
  const commonStyles = { aspectRatio: 0.86, margin: 4 };
  expect(addLayoutStyles({ b2b_2: { aspectRatio: 1, width: 175 } }, { commonStyles, prefix: 'casino' })).toEqual({
    casino_b2b_1: commonStyles,
    casino_b2b_2: { aspectRatio: 1, margin: 4, width: 175 },
    casino_b2c_1: commonStyles,
  });
  expect(addLayoutStyles({})).toEqual({ _b2b_1: {}, _b2b_2: {}, _b2c_1: {} });
});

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
  expect(getTokenHash('secondary-14')).toBe('rgba(0, 0, 0, 0.6)');
  expect(getTokenHash('gradient-1' as 'secondary-1')).toBe('');
});

test.each([
  ['two colours', '<svg><path fill="#111"/><path fill="red"/><path fill="#111"/></svg>', ['A', 'B', 'A']],
  [
    'elements without a fill',
    '<svg><path fill="none" stroke="#111"/><path fill="url(#a)"/></svg>',
    ['none', 'A', 'url(#a)'],
  ],
  ['styles', '<svg><style>.a{fill:#111;stroke: #222}</style></svg>', ['A', 'B']],
])('replaces the colours of an SVG image: %s', (_, svg, painted) => {
  const values = [...paintSvg(svg, 'A', 'B').matchAll(/(?:fill|stroke)(?:="|:\s*)([^";}]+)/g)].map(
    ([, value]) => value,
  );
  expect(values).toEqual(['A', ...painted]);
});
