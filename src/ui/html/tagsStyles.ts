import type { TextStyle } from 'react-native';
import type { Theme } from '@/ui/theme';
import { typeScale } from '@/ui/typography';

export type TagsStyles = Partial<Record<string, TextStyle>>;

const bold: TextStyle = { fontWeight: '700' };
const italic: TextStyle = { fontStyle: 'italic' };
const underlined: TextStyle = { textDecorationLine: 'underline' };
const struck: TextStyle = { textDecorationLine: 'line-through' };

/** Default styles of the supported tags. */
export const getTagsStyles = ({ textColors }: Theme): TagsStyles => {
  const heading: TextStyle = { ...bold, color: textColors['primary-1-600'] };
  return {
    h1: { ...heading, ...typeScale['2xl'] },
    h2: { ...heading, ...typeScale.xl },
    h3: { ...heading, ...typeScale.lg },
    h4: heading,
    h5: heading,
    h6: heading,
    a: { ...bold, color: textColors['brand-color-3-500'] },
    b: bold,
    strong: bold,
    dt: bold,
    summary: bold,
    i: italic,
    em: italic,
    cite: italic,
    blockquote: italic,
    u: underlined,
    ins: underlined,
    s: struck,
    del: struck,
    strike: struck,
    small: typeScale.sm,
    center: { textAlign: 'center' },
    // Lists and tables aren't centred with the text around them.
    ul: { textAlign: 'left' },
    ol: { textAlign: 'left' },
    table: { ...typeScale.sm, textAlign: 'left' },
    caption: bold,
    th: { ...bold, color: textColors['primary-1-600'] },
  };
};
