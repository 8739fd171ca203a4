import { Children } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

export interface CardFooterProps extends ViewProps {
  /** Centres each child in a column. All columns have the same width. */
  center?: boolean;
}

/** The bottom bar of a card. */
export function CardFooter({ center, style, children, ...rest }: CardFooterProps) {
  return (
    <View {...rest} style={[stylesBase.footer, style]}>
      {center ? Children.map(children, (child) => child && <View style={stylesBase.column}>{child}</View>) : children}
    </View>
  );
}

const stylesBase = StyleSheet.create({
  footer: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 8,
  },
  column: { flex: 1, alignItems: 'center' },
});
