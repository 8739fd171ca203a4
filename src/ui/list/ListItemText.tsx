import type { ReactNode, Ref } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { ColorToken } from '@/ui/theme';
import { type TypeSize, Typography } from '@/ui/typography';

export interface ListItemTextProps {
  ref?: Ref<View>;
  /** The title. Default: the children. */
  firstElement?: ReactNode;
  firstElementSize?: TypeSize;
  firstElementKind?: ColorToken | '';
  /** The value. */
  secondElement?: ReactNode;
  secondElementSize?: TypeSize;
  secondElementKind?: ColorToken | '';
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A title and its value, side by side if they fit. */
export function ListItemText({
  ref,
  children,
  firstElement,
  firstElementSize = 'sm',
  firstElementKind,
  secondElement,
  secondElementSize = 'sm',
  secondElementKind,
  style,
}: ListItemTextProps) {
  const title = firstElement ?? children;
  return (
    <View ref={ref} style={[stylesBase.row, style]}>
      {title != null && (
        <Typography size={firstElementSize} kind={firstElementKind || 'primary-1-300'} style={stylesBase.text}>
          {title}
        </Typography>
      )}
      {secondElement != null && (
        <Typography size={secondElementSize} kind={secondElementKind || 'primary-1-600'} style={stylesBase.text}>
          {secondElement}
        </Typography>
      )}
    </View>
  );
}

const stylesBase = StyleSheet.create({
  // A value that doesn't fit beside its title stands below it, so that "x35" isn't broken.
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8 },
  text: { flexShrink: 1 },
});
