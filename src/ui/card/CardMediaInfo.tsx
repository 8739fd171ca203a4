/*
 * Lays a translucent strip over the bottom edge of its parent, or over the whole parent by
 * default. With `isColumn`, the children should be `CardMediaInfoColumn` cells, which supply the
 * widths for the two columns.
 */
import type { Ref } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

export interface CardMediaInfoProps extends ViewProps {
  ref?: Ref<View>;
  /**
   * Also the name of the style that sets the height, so each value needs an entry in `stylesBase`.
   */
  size?: 'full' | 'm' | 's';
  /** Places the children in two columns. */
  isColumn?: boolean;
}

/** Height of a strip of size `m`. */
export const CARD_MEDIA_INFO_HEIGHT = 56;

/** A dark strip at the bottom of a card's picture. */
export function CardMediaInfo({ size = 'full', isColumn = false, style, ...rest }: CardMediaInfoProps) {
  return <View {...rest} style={[stylesBase.strip, stylesBase[size], isColumn && stylesBase.columns, style]} />;
}

/**
 * A basis of half the width puts two cells on a line. A third one wraps and grows to the full
 * width.
 */
export function CardMediaInfoColumn({ style, ...rest }: ViewProps & { ref?: Ref<View> }) {
  return <View {...rest} style={[stylesBase.column, style]} />;
}

const stylesBase = StyleSheet.create({
  strip: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 8,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  full: { height: '100%' },
  m: { height: CARD_MEDIA_INFO_HEIGHT },
  s: { height: 32 },
  columns: { flexDirection: 'row', flexWrap: 'wrap', alignContent: 'center', justifyContent: 'space-between' },
  column: { flexGrow: 1, flexBasis: '50%', alignItems: 'flex-start', gap: 8 },
});
