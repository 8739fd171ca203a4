/*
 * Lays out the bar that the other headers fill: up to three parts in a row, where a part without
 * content is not rendered. The height comes from the layout's constants and the background from
 * the theme. Remaining view props, `ref` among them, go to the outer view.
 */
import type { ReactNode, Ref } from 'react';
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { HEADER_HEIGHT } from '@/shell/layout/constants';
import { type Theme, useStylesTheme } from '@/ui/theme';

/**
 * `style` applies to the outer bar, `headerWrapperStyles` to the row inside it.
 */
interface HeaderProps extends ViewProps {
  ref?: Ref<View>;
  leftSide?: ReactNode;
  rightSide?: ReactNode;
  headerWrapperStyles?: StyleProp<ViewStyle>;
}

/** Header layout with a left, a middle and a right part. */
export function Header({ leftSide, children, rightSide, style, headerWrapperStyles, ...rest }: HeaderProps) {
  const themed = useStylesTheme(getStylesTheme);
  return (
    <View {...rest} style={[stylesBase.bar, themed.bar, style]}>
      <View style={[stylesBase.row, headerWrapperStyles]}>
        {leftSide ? <View style={stylesBase.part}>{leftSide}</View> : null}
        {children ? <View style={[stylesBase.part, stylesBase.middle]}>{children}</View> : null}
        {rightSide ? <View style={stylesBase.part}>{rightSide}</View> : null}
      </View>
    </View>
  );
}

/**
 * The automatic margins centre the middle part in the space that the side parts leave. Each part
 * can shrink, so long content gives way to its neighbours.
 */
const stylesBase = StyleSheet.create({
  bar: { height: HEADER_HEIGHT, zIndex: 1 },
  row: { flex: 1, flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 8 },
  part: { height: '100%', flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  middle: { marginHorizontal: 'auto' },
});

const getStylesTheme = ({ colors }: Theme) => ({ bar: { backgroundColor: colors['secondary-1'] } });
