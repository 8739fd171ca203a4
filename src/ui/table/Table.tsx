import { createContext, type ReactNode, type Ref, useContext } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { FixedRoom } from '@/ui/typography';

export interface TableProps extends ViewProps {
  ref?: Ref<View>;
}

/** Holds the rows. */
export function TableComponent(props: TableProps) {
  return (
    <FixedRoom>
      <View role="table" {...props} />
    </FixedRoom>
  );
}

export interface TableRowProps {
  is?: 'header' | 'footer';
  onPress?: () => void;
  onLongPress?: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const RowContext = createContext<TableRowProps['is']>(undefined);

export function TableRow({ is, onPress, onLongPress, style, children }: TableRowProps) {
  const themed = useStylesTheme(getStylesTheme);
  const looks = [stylesBase.row, is === 'footer' && themed.footer, style];
  return (
    <RowContext value={is}>
      {onPress || onLongPress ? (
        <Pressable
          role="row"
          onPress={onPress}
          onLongPress={onLongPress}
          style={({ pressed }) => [looks, pressed && stylesBase.pressed]}
        >
          {children}
        </Pressable>
      ) : (
        <View role="row" style={looks}>
          {children}
        </View>
      )}
    </RowContext>
  );
}

export interface TableCellProps {
  /** Its width is the column's. */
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
