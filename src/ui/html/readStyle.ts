import { processColor, type TextStyle } from 'react-native';
import { getContrast } from '@/ui/theme/contrast';
import { typeScale } from '@/ui/typography';

type Attributes = Record<string, string>;

export function readDeclarations({ style = '' }: Attributes) {
  return new Map(
    style.split(';').map((declaration) => {
      const [property = '', value = ''] = declaration.toLowerCase().replace('!important', '').split(':');
      return [property.trim(), value.trim()];
    }),
  );
}

/** Pixels per unit. Relative units refer to the normal font size of 14. */
const pixels: Record<string, number> = { px: 1, pt: 4 / 3, em: 14, rem: 14, '%': 0.14 };

/** Inline styles other than these, such as margins, are ignored. */
const converters: Record<string, (value: string, background: string) => TextStyle> = {
  // Texts pasted from a document are black, for a white background that isn't rendered.
  color: (color, background) => (isReadable(color, background) ? { color } : {}),
  'font-size': (value) => {
    const [, amount, unit = ''] = /^([\d.]+)(\D+)$/.exec(value) ?? [];
    return findNearestStep(Number(amount) * (pixels[unit] ?? Number.NaN));
  },
  'font-style': (value) => ({ fontStyle: value === 'italic' ? 'italic' : 'normal' }),
  'font-weight': (value) => ({ fontWeight: value.startsWith('bold') || Number(value) >= 600 ? '700' : '400' }),
  'text-align': (value) => ({ textAlign: value === 'center' || value === 'right' ? value : 'left' }),
  'text-decoration': (value) => ({
    textDecorationLine: value.includes('underline') ? 'underline' : value.includes('through') ? 'line-through' : 'none',
  }),
  'text-transform': (value) => ({ textTransform: value === 'uppercase' ? value : 'none' }),
};

function isReadable(color: string, background: string) {
  const argb = processColor(color);
  return typeof argb === 'number' && getContrast(`#${(argb >>> 0).toString(16).slice(-6)}`, background) >= 3;
}

export function readStyle(attributes: Attributes, background: string): TextStyle {
  const declarations = readDeclarations(attributes);
  const style: TextStyle = {};
  for (const [property, convert] of Object.entries(converters)) {
    const value = declarations.get(property) ?? (property === 'text-align' ? attributes.align : undefined);
    if (value) Object.assign(style, convert(value, background));
  }
  return style;
}

/** Returns the font size and line height of the type scale that are closest to a font size. */
export function findNearestStep(fontSize: number): TextStyle {
  if (!fontSize) return {};
  const getDistance = (step: { fontSize: number }) => Math.abs(step.fontSize - fontSize);
  return Object.values(typeScale).reduce((best, step) => (getDistance(step) < getDistance(best) ? step : best));
}
