import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { HorizontalScroll } from '@/ui/scroll/HorizontalScroll';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { useTextScale } from '@/ui/typography/useTextScale';

interface Cell {
  id: number;
  isHead: boolean;
  /** Plain text, by whose length the column's width is estimated. */
  text: string;
  /** Estimated width of the longest word. */
  wordWidth: number;
  columnSpan: number;
  rowSpan: number;
  content: ReactNode;
}

/** `end` is the first column after the cell. */
interface PlacedCell extends Cell {
  start: number;
  end: number;
}

interface Column {
  /** Minimum width. */
  width: number;
  share: number;
}

export function HtmlTable({ rows }: { rows: Cell[][] }) {
  const themed = useStylesTheme(getStylesTheme);
  const placedRows = placeCells(rows);
  const columns = measureColumns(placedRows.flat(), useTextScale());
  const getWidthStyle = (start: number, end?: number): ViewStyle => {
    const spanned = columns.slice(start, end);
    return { flexBasis: sum(spanned.map(({ width }) => width)), flexGrow: sum(spanned.map(({ share }) => share)) };
  };
  return (
    <HorizontalScroll
      style={[stylesBase.frame, themed.frame]}
      contentContainerStyle={{ width: '100%', minWidth: getWidthStyle(0).flexBasis }}
    >
      <View role="table" style={stylesBase.table}>
        {placedRows.map((cells, row) => (
          <View
            key={cells[0]?.id}
            role="row"
            style={[stylesBase.row, cells.every(({ isHead }) => isHead) && themed.head]}
          >
            {cells.map(({ id, isHead, start, end, content }, index) => (
              <Fragment key={id}>
                {/* Space below cells with a `rowspan`. */}
                <View style={getWidthStyle(cells[index - 1]?.end ?? 0, start)} />
                <View
                  role={isHead ? 'columnheader' : 'cell'}
                  style={[stylesBase.cell, row > 0 && themed.line, getWidthStyle(start, end)]}
                >
                  {content}
                </View>
              </Fragment>
            ))}
            <View style={getWidthStyle(cells.at(-1)?.end ?? 0)} />
          </View>
        ))}
      </View>
    </HorizontalScroll>
  );
}

/** Computes the columns of each cell, skipping columns that are taken by cells with a `rowspan` above. */
function placeCells(rows: Cell[][]): PlacedCell[][] {
  /** For each column, the first row that isn't taken by a cell above. */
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

const LETTER_WIDTH = 6.5;
/** Maximum length of a line in tables with many columns. Longer words are broken. */
const MAX_LETTERS = 24;
const MIN_WIDTH = 48;
/** Text length, in letters, above which a column's share of the remaining space no longer grows. */
const MAX_SHARE = 60;
const PADDING = 10;

/** Estimates a word's width in bold. Capitals and "m" are wider than other characters. */
export function getWordWidth(word: string, fontSize: number) {
  const shown = word.slice(0, MAX_LETTERS);
  const wideLetters = shown.replace(/[!-@a-ln-z]/g, '');
  return fontSize * (0.5 + 0.55 * shown.length + 0.2 * wideLetters.length);
}

/** Estimates the column widths from the text: wide enough for the longest word, with more space for longer texts. */
function measureColumns(cells: PlacedCell[], textScale: number): Column[] {
  const columnCount = Math.max(...cells.map(({ end }) => end));
  const columns: Column[] = Array.from({ length: columnCount }, () => ({ width: MIN_WIDTH, share: 1 }));
  // Up to three columns fit on a phone, more are scrolled.
  const lineLength = columnCount > 3 ? MAX_LETTERS : 14;
  for (const { text, wordWidth, start, end } of cells) {
    const column = columns[start];
    const spansColumns = end > start + 1;
    if (!column || spansColumns) continue;
    const lineWidth = Math.min(text.length, lineLength) * LETTER_WIDTH;
    column.width = Math.max(column.width, Math.max(wordWidth * textScale, lineWidth) + 2 * PADDING);
    column.share = Math.max(column.share, Math.min(text.length, MAX_SHARE));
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
