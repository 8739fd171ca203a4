/*
 * Draws a short text on one line in a rounded, coloured badge that widens with its content.
 */
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { Typography } from '@/ui/typography';

/**
 * `children` is left out because `value` is the content. Other view props, such as `onLayout`,
 * reach the outer view.
 */
interface LabelProps extends Omit<ViewProps, 'style' | 'children'> {
  value: string;
  /**
   * Applied last, so a caller can position the badge or override its look.
   */
  style?: StyleProp<ViewStyle>;
}

/** The badge with a slider's value. */
export function Label({ value, style, ...rest }: LabelProps) {
  const { badge } = useStylesTheme(getStylesTheme);
  return (
    <View {...rest} style={[stylesBase.badge, badge, style]}>
      <Typography size="xs" kind="secondary-17" numberOfLines={1}>
        {value}
      </Typography>
    </View>
  );
}

const stylesBase = StyleSheet.create({
  badge: { minWidth: 22, minHeight: 15, borderRadius: 6, paddingHorizontal: 5, alignItems: 'center' },
});

const getStylesTheme = ({ colors }: Theme) => ({ badge: { backgroundColor: colors['brand-color-2-500'] } });
