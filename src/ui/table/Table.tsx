import { createContext, type ReactNode, type Ref, useContext, useState } from 'react';
import { Pressable, ScrollView, type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { GradientBlock } from '@/ui/gradient';
import { type Theme, useStylesTheme } from '@/ui/theme';

export interface TableProps extends ViewProps {
  ref?: Ref<View>;
}

/** Holds the rows. */
export function TableComponent(props: TableProps) {
  return <View role="table" {...props} />;
}

export interface TableRowProps {
  is?: 'header' | 'footer';
  onLongPress?: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const RowContext = createContext<TableRowProps['is']>(undefined);

export function TableRow({ is, onLongPress, style, children }: TableRowProps) {
  const themed = useStylesTheme(getStylesTheme);
  const looks = [stylesBase.row, is === 'footer' && themed.footer, style];
  return (
    <RowContext value={is}>
      {onLongPress ? (
        <Pressable role="row" onLongPress={onLongPress} style={({ pressed }) => [looks, pressed && stylesBase.pressed]}>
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

interface SidewaysProps {
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Holds a table, or the line of a cell, that may be too long for its place: it is drawn sideways, and fades out where there is more. */
export function Sideways({ style, contentContainerStyle, children }: SidewaysProps) {
  const [width, setWidth] = useState(0);
  const [length, setLength] = useState(0);
  const [offset, setOffset] = useState(0);
  return (
    <View style={[stylesBase.sideways, style]}>
      <ScrollView
        horizontal
        nestedScrollEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={50}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        onContentSizeChange={setLength}
        onScroll={({ nativeEvent }) => setOffset(nativeEvent.contentOffset.x)}
        contentContainerStyle={contentContainerStyle}
      >
        {children}
      </ScrollView>
      {offset > 1 && <GradientBlock kind="gradient-9" style={[stylesBase.fade, stylesBase.before]} />}
      {width > 0 && offset + width < length - 1 && (
        <GradientBlock kind="gradient-9" style={[stylesBase.fade, stylesBase.after]} />
      )}
    </View>
  );
}

const stylesBase = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', width: '100%', minHeight: 30 },
  pressed: { opacity: 0.6 },
  sideways: { overflow: 'hidden' },
  // The gradient's opaque part lies outside.
  fade: { position: 'absolute', top: 0, bottom: 0, width: 56, pointerEvents: 'none' },
  before: { left: -20, transform: [{ scaleX: -1 }] },
  after: { right: -20 },
});

const getStylesTheme = ({ colors }: Theme) => ({ footer: { backgroundColor: colors['primary-1-100'] } });
