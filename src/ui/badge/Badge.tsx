import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { LimitTextScale, Typography } from '@/ui/typography';

export interface BadgeProps {
  count?: number | string;
  small?: boolean;
  /** Moves the bubble outwards, over the upper right corner of the children. */
  offset?: boolean;
  style?: StyleProp<ViewStyle>;
  countStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A counter bubble, alone or at the upper right corner of its children. */
export function Badge({ count, small = false, offset = false, style, countStyle, children }: BadgeProps) {
  const themed = useStylesTheme(getStylesTheme);
  return (
    <View style={style} pointerEvents={children ? 'box-none' : 'none'}>
      {children}
      {Boolean(count) && (
        <View
          style={[
            stylesBase.bubble,
            themed.bubble,
            small && stylesBase.small,
            Boolean(children) && stylesBase.onCorner,
            offset && stylesBase.offset,
            countStyle,
          ]}
        >
          <LimitTextScale>
            <Typography kind="secondary-17" size={small ? 'xxs' : 'xs'} strong numberOfLines={1}>
              {count}
            </Typography>
          </LimitTextScale>
        </View>
      )}
    </View>
  );
}

const stylesBase = StyleSheet.create({
  bubble: {
    alignSelf: 'flex-end',
    minWidth: 20,
    height: 20,
    paddingHorizontal: 5,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
  },
  small: { minWidth: 16, height: 16, paddingHorizontal: 4, borderRadius: 8 },
  onCorner: { position: 'absolute', top: 0, right: 0 },
  offset: { top: -6, right: -6 },
});

const getStylesTheme = ({ colors }: Theme) => ({ bubble: { backgroundColor: colors['error-500'] } });
