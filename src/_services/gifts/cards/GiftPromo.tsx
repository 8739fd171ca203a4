import { Children, type ReactNode, type Ref } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { LimitTextScale } from '@/ui/typography';

interface BoxProps extends ViewProps {
  ref?: Ref<View>;
}

/**
 * The tile of a gift or of a product in the shop:
 *
 *     <GiftPromo info={<InfoButton />}>
 *       <GiftPromoMedia>…</GiftPromoMedia>
 *       <GiftPromoTitle>…</GiftPromoTitle>
 *       <GiftPromoDescription>…</GiftPromoDescription>
 *       <GiftPromoAction>…</GiftPromoAction>
 *     </GiftPromo>
 */
export function GiftPromo({ info, style, children, ...rest }: BoxProps & { info?: ReactNode }) {
  const { tile } = useStylesTheme(getStylesTheme);
  return (
    <LimitTextScale>
      <View {...rest} style={[stylesBase.tile, tile, style]}>
        {info && <View style={stylesBase.info}>{info}</View>}
        {children}
      </View>
    </LimitTextScale>
  );
}

export function GiftPromoTitle({ style, ...rest }: BoxProps) {
  return <View {...rest} style={[stylesBase.title, style]} />;
}

/** Has a minimum height, so that the buttons of neighbouring tiles are aligned. */
export function GiftPromoDescription({ style, ...rest }: BoxProps) {
  return <View {...rest} style={[stylesBase.description, style]} />;
}

/** Bottom of the tile: the last child is the button, with an optional countdown before it. */
export function GiftPromoAction({ style, children, ...rest }: BoxProps) {
  const parts = Children.toArray(children);
  return (
    <View {...rest} style={[stylesBase.action, style]}>
      {parts.slice(0, -1)}
      <View style={stylesBase.lastAction}>{parts.at(-1)}</View>
    </View>
  );
}

const stylesBase = StyleSheet.create({
  tile: {
    alignItems: 'center',
    width: 144,
    minHeight: 288,
    borderRadius: 6,
    paddingHorizontal: 8,
    paddingTop: 20,
    paddingBottom: 16,
  },
  info: { position: 'absolute', top: 8, right: 8, zIndex: 1 },
  title: { alignItems: 'center' },
  description: { minHeight: 84, alignItems: 'center', justifyContent: 'center' },
  action: { flexGrow: 1, alignItems: 'center', justifyContent: 'flex-end' },
  // A button with a long word, such as "Активировать", also uses most of the tile's padding.
  lastAction: { marginTop: 8, marginHorizontal: -6 },
});

const getStylesTheme = ({ colors, shadows }: Theme) => ({
  tile: { backgroundColor: colors['secondary-5'], ...shadows['shadow-1'] },
});
