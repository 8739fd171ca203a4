import { type StyleProp, type TextStyle, useWindowDimensions } from 'react-native';
import { allowBreakBeforeCurrency } from '@/core/language/AmountManager';
import { MAX_TEXT_SCALE, Typography, typeScale, Untranslated, useTextScale } from '@/ui/typography';
import type { AmountProps } from './Amount';
import { useAmount } from './useAmount';

/** Font size at which the narrowest column has room for one digit, as a part of the window's width. */
const COLUMN_FONT_SIZE = 0.375;

/** For table columns. A long number gets smaller, since it would otherwise break between two digits. */
export function ColumnAmount({ style, ...format }: Omit<AmountProps, 'canWrap'> & { style?: StyleProp<TextStyle> }) {
  const amount = allowBreakBeforeCurrency(useAmount().getAmount(format));
  // Separators are half as wide as digits.
  const lengths = amount.split(' ').map((part) => (part.length + part.replace(/[.,\s]/g, '').length) / 2);
  const scale = Math.min(useTextScale(), MAX_TEXT_SCALE);
  const maxFontSize = (useWindowDimensions().width * COLUMN_FONT_SIZE) / (Math.max(...lengths) * scale);
  return (
    <Typography size="sm" style={[{ fontSize: Math.min(maxFontSize, typeScale.sm.fontSize) }, style]}>
      <Untranslated>{amount}</Untranslated>
    </Typography>
  );
}
