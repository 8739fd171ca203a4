/*
 * Lays out the box that a jackpot is shown in: an optional badge on top, then a framed row with an
 * optional icon and the content. The frame's colour and shadow come from the theme, while sizes
 * are fixed. A caller's `style` is applied after the card's own and so can override its full
 * width.
 */
import type { ReactNode, Ref } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { type Theme, useStylesTheme } from '@/ui/theme';

interface CardJackpotProps extends ViewProps {
  /**
   * Reaches the outer View together with the other View props through `rest`.
   */
  ref?: Ref<View>;
  /** Overlaps the top edge of the frame. */
  badge?: ReactNode;
  icon?: ReactNode;
}

/** Frame of a jackpot. */
export function CardJackpot({ badge, icon, children, style, ...rest }: CardJackpotProps) {
  const themed = useStylesTheme(getStylesTheme);
  return (
    <View {...rest} style={[stylesBase.card, style]}>
      {badge && <View style={stylesBase.badge}>{badge}</View>}
      <View style={[stylesBase.frame, themed.frame]}>
        <View style={stylesBase.row}>
          {icon && <View style={stylesBase.icon}>{icon}</View>}
          {children && <View style={stylesBase.content}>{children}</View>}
        </View>
      </View>
    </View>
  );
}

/**
 * The badge's margin of -12 pulls the frame up beneath it, and `zIndex` keeps the badge in front,
 * although the frame is rendered later. The icon keeps its 24 and the content is centred in what
 * remains of the row.
 */
const stylesBase = StyleSheet.create({
  card: { width: '100%' },
  badge: { alignSelf: 'center', marginBottom: -12, zIndex: 1 },
  frame: { height: 60, minWidth: 256, borderRadius: 6, paddingTop: 8, paddingHorizontal: 16 },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  icon: { width: 24, height: 24 },
  content: { flex: 1, alignItems: 'center' },
});

const getStylesTheme = ({ colors, shadows }: Theme) => ({
  frame: { backgroundColor: colors['secondary-5'], ...shadows['shadow-1'] },
});
