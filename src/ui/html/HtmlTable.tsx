import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { Scroll } from '@/ui/scroll/Scroll';
import { type Theme, useStylesTheme } from '@/ui/theme';

interface Cell {
  id: number;
  isHead: boolean;
  /** The columns take their widths after the texts in them. */
  text: string;
  columnSpan: number;
  rowSpan: number;
  content: ReactNode;
}

/** Covers the columns from `start` up to, but not including, `end`. */
interface PlacedCell extends Cell {
  start: number;
  end: number;
}

interface Column {
  width: number;
  /** Of the room that is left over. */
  share: number;
}

/** A table as wide as the text around it. One that needs more room scrolls sideways. */
export function HtmlTable({ rows }: { rows: Cell[][] }) {
  const themed = useStylesTheme(getStylesTheme);
  const placed = placeCells(rows);
  const columns = measureColumns(placed.flat());
  const cover = (start: number, end?: number): ViewStyle => {
    const covered = columns.slice(start, end);
    return { flexBasis: sum(covered.map(({ width }) => width)), flexGrow: sum(covered.map(({ share }) => share)) };
  };
  return (
    <Scroll
      style={[stylesBase.frame, themed.frame]}
      contentContainerStyle={{ width: '100%', minWidth: cover(0).flexBasis }}
    >
      <View role="table" style={stylesBase.table}>
        {placed.map((cells, row) => (
          <View
            key={cells[0]?.id}
            role="row"
            style={[stylesBase.row, cells.every(({ isHead }) => isHead) && themed.head]}
          >
            {cells.map(({ id, isHead, start, end, content }, index) => (
              <Fragment key={id}>
                <View style={cover(cells[index - 1]?.end ?? 0, start)} />
                <View
                  role={isHead ? 'columnheader' : 'cell'}
                  style={[stylesBase.cell, row > 0 && themed.line, cover(start, end)]}
                >
                  {content}
                </View>
              </Fragment>
            ))}
            <View style={cover(cells.at(-1)?.end ?? 0)} />
          </View>
        ))}
      </View>
    </Scroll>
  );
}

/** A cell moves on past the columns that one from a row above still covers. */
function placeCells(rows: Cell[][]): PlacedCell[][] {
  const freeFrom: number[] = [];
  return rows.map((cells, row) => {
    let column = 0;
    return cells.map((cell) => {
      while ((freeFrom[column] ?? 0) > row) column++;
      const start = column;
      for (; column < start + cell.columnSpan; column++) freeFrom[column] = row + cell.rowSpan;
      return { ...cell, start, end: column };
    });
  });
}

const LETTER = 6.5;
const PADDING = 10;

/** No word is broken and no column is a thread; long texts get more of the room than short ones. */
function measureColumns(cells: PlacedCell[]): Column[] {
  const length = Math.max(...cells.map(({ end }) => end));
  const columns: Column[] = Array.from({ length }, () => ({ width: 48, share: 1 }));
  // A table of many columns scrolls anyway.
  const fewestLetters = length > 3 ? 24 : 14;
  for (const { text, start, end } of cells) {
    const column = columns[start];
    if (!column || end > start + 1) continue;
    const longestWord = Math.max(...text.split(/\s/).map((word) => word.length));
    const letters = Math.min(Math.max(longestWord, Math.min(text.length, fewestLetters)), 24);
    column.width = Math.max(column.width, letters * LETTER + 2 * PADDING);
    column.share = Math.max(column.share, Math.min(text.length, 60));
  }
  return columns;
}

const sum = (values: number[]) => values.reduce((total, value) => total + value, 0);

const stylesBase = StyleSheet.create({
  frame: { borderWidth: 1, borderRadius: 8 },
  table: { flex: 1 },
  row: { flexDirection: 'row' },
  cell: { paddingHorizontal: PADDING, paddingVertical: 8 },
});

const getStylesTheme = ({ colors }: Theme) => ({
  frame: { borderColor: colors['secondary-5'] },
  line: { borderTopWidth: 1, borderColor: colors['secondary-5'] },
  head: { backgroundColor: colors['secondary-5'] },
});
