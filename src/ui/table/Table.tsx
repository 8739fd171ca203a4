import { createContext, type ReactNode, type Ref, useContext } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { LimitTextScale } from '@/ui/typography';

export interface TableProps extends ViewProps {
  ref?: Ref<View>;
}

/** A table of `TableRow` and `TableCell`. Large text sizes are limited, since the columns can't grow. */
export function TableComponent(props: TableProps) {
  return (
    <LimitTextScale>
      <View role="table" {...props} />
    </LimitTextScale>
  );
}

export interface TableRowProps {
  /** Default: an ordinary row. */
  is?: 'header' | 'footer';
  onPress?: () => void;
  onLongPress?: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const RowContext = createContext<TableRowProps['is']>(undefined);

export function TableRow({ is, onPress, onLongPress, style, children }: TableRowProps) {
  const themed = useStylesTheme(getStylesTheme);
  const rowStyle = [stylesBase.row, is === 'footer' && themed.footer, style];
  return (
    <RowContext value={is}>
      {onPress || onLongPress ? (
        <Pressable
          role="row"
          onPress={onPress}
          onLongPress={onLongPress}
          style={({ pressed }) => [rowStyle, pressed && stylesBase.pressed]}
        >
          {children}
        </Pressable>
      ) : (
        <View role="row" style={rowStyle}>
          {children}
        </View>
      )}
    </RowContext>
  );
}

export interface TableCellProps {
  /** Set the column's width here. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export function TableCell({ style, children }: TableCellProps) {
  const isHeader = useContext(RowContext) === 'header';
  return (
    <View role={isHeader ? 'columnheader' : 'cell'} style={style}>
      {children}
    </View>
  );
}

const stylesBase = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', width: '100%', minHeight: 30 },
  pressed: { opacity: 0.6 },
});

const getStylesTheme = ({ colors }: Theme) => ({ footer: { backgroundColor: colors['primary-1-100'] } });
