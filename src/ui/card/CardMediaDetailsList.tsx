// biome-ignore-all lint/suspicious/noArrayIndexKey: columns, rows and values have no ids
import { type ReactNode, type Ref, useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

/** The cells of a row, usually a title and its value. */
export type DetailsRow = ReactNode[] | undefined;

export interface CardMediaDetailsListProps extends ViewProps {
  ref?: Ref<View>;
  columns?: DetailsRow[][];
}

export function CardMediaDetailsList({ columns = [], style, ...rest }: CardMediaDetailsListProps) {
  return (
    <View {...rest} style={[stylesBase.list, style]}>
      {columns.map((rows, index) => (
        <Column key={index} rows={rows} />
      ))}
    </View>
  );
}

function Column({ rows }: { rows: DetailsRow[] }) {
  // Width of the widest title, so that all values in the column are aligned.
  const [titleWidth, setTitleWidth] = useState(30);
  return (
    <View style={stylesBase.column}>
      {rows.map(
        (row, index) =>
          !!row?.length && (
            <View key={index} style={stylesBase.row}>
              <View
                style={{ minWidth: titleWidth }}
                onLayout={({ nativeEvent }) => setTitleWidth((width) => Math.max(width, nativeEvent.layout.width))}
              >
                {row[0]}
              </View>
              {row.slice(1).map((value, valueIndex) => (
                <View key={valueIndex} style={stylesBase.value}>
                  {value}
                </View>
              ))}
            </View>
          ),
      )}
    </View>
  );
}

const stylesBase = StyleSheet.create({
  // On a narrow card the columns wrap, so that no number is cut off.
  list: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', marginTop: 'auto' },
  column: { flexShrink: 1, marginHorizontal: 8 },
  row: { flexDirection: 'row', alignItems: 'center', marginBottom: 8 },
  value: { flexShrink: 1, marginLeft: 4 },
});
