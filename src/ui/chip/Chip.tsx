/*
 * Renders a short label on a coloured background, with optional children after the text. The
 * background comes from `backgroundColor` or else from `kind`, and the text colour follows from
 * the background.
 */
import type { Ref } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { type ColorToken, useTheme } from '@/ui/theme';
import { getContrast } from '@/ui/theme/contrast';
import { Typography } from '@/ui/typography';

/**
 * `satisfies` checks the values against the theme's tokens but keeps the literal keys, from which
 * `kind` gets its type.
 */
const backgrounds = {
  default: 'primary-1-200',
  primary: 'brand-color-3-300',
  fancy: 'brand-color-1-400',
  success: 'brand-color-2-500',
} satisfies Record<string, ColorToken>;

export interface ChipProps extends ViewProps {
  ref?: Ref<View>;
  text: string;
  kind?: keyof typeof backgrounds;
  size?: 's' | 'm';
  round?: boolean;
  upperCase?: boolean;
  /**
   * Takes precedence over `kind` if the theme has this colour.
   */
  backgroundColor?: ColorToken;
}

export function Chip({
  text,
  kind = 'default',
  size = 's',
  round = false,
  upperCase = true,
  backgroundColor,
  style,
  children,
  ...rest
}: ChipProps) {
  const { colors } = useTheme();
  // The server chooses the colour and may send a name that the theme doesn't have.
  const background = (backgroundColor && colors[backgroundColor]) || colors[backgrounds[kind]];
  // Takes the text colour with the higher contrast; a tie gives `secondary-17`. A background
  // passed in `style` wins on screen but isn't considered here.
  const needsDarkText =
    getContrast(colors['secondary-1'], background) > getContrast(colors['secondary-17'], background);

  return (
    <View
      {...rest}
      style={[stylesBase.chip, round && stylesBase.round, stylesBase[size], { backgroundColor: background }, style]}
    >
      <Typography
        kind={needsDarkText ? 'secondary-1' : 'secondary-17'}
        strong
        align="center"
        size={size === 'm' ? 'sm' : 'xs'}
        transforms={upperCase ? 'uppercase' : undefined}
        numberOfLines={2}
      >
        {text}
      </Typography>
      {children}
    </View>
  );
}

const stylesBase = StyleSheet.create({
  chip: { alignItems: 'center', justifyContent: 'center', paddingVertical: 4, borderRadius: 4 },
  round: { borderRadius: 30 },
  s: { paddingHorizontal: 8 },
  m: { paddingHorizontal: 14 },
});
