/*
 * Displays groups of labelled rows, where the first row of a group doubles as the button that
 * opens and closes the rest. Groups are told apart by their position, both as React keys and in
 * the state. Opening one leaves the others as they are.
 */
import { Fragment, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonBox } from '@/ui/button';
import { FoldArrow } from '@/ui/icon';
import { ListItemText } from '@/ui/list';
import { type Theme, useStylesTheme } from '@/ui/theme';
import type { Row } from './terms';

/** Blocks that collapse to their first row. Initially only the first block is open. */
export function CollapsibleRows({ blocks }: { blocks: Row[][] }) {
  const { divider } = useStylesTheme(getStylesTheme);
  // Maps a block's position to whether it is open; a missing entry means closed. Pressing the
  // second block turns `{ 0: true }` into `{ 0: true, 1: true }`. The state belongs to the
  // position, so it wouldn't follow a block that moved.
  const [openBlocks, setOpenBlocks] = useState<Record<number, boolean>>({ 0: true });
  // An empty block has no `head` and gets no button. Labels must differ within a block, because
  // they are the keys of its rows.
  return (
    <View style={stylesBase.blocks}>
      {blocks.map(([head, ...rows], index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: blocks have no name, and stay in their order
        <Fragment key={index}>
          {index > 0 && <View style={[stylesBase.divider, divider]} />}
          {head && (
            <ButtonBox
              aria-expanded={Boolean(openBlocks[index])}
              onPress={() => setOpenBlocks({ ...openBlocks, [index]: !openBlocks[index] })}
              style={stylesBase.head}
            >
              <LabelledRow row={head} />
              <FoldArrow isOpen={openBlocks[index]} size={12} color="primary-1-300" />
            </ButtonBox>
          )}
          {openBlocks[index] && rows.map((row) => <LabelledRow key={row[0]} row={row} />)}
        </Fragment>
      ))}
    </View>
  );
}

export function LabelledRow({ row: [label, value] }: { row: Row }) {
  return <ListItemText firstElement={`${label}:`} secondElement={value} style={stylesBase.row} />;
}

/**
 * `row` may shrink, which leaves room for the arrow beside a long first row.
 */
const stylesBase = StyleSheet.create({
  blocks: { width: '100%', gap: 8 },
  divider: { width: '100%', height: 1 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8, minHeight: 32 },
  row: { flexShrink: 1 },
});

const getStylesTheme = ({ colors }: Theme) => ({ divider: { backgroundColor: colors['primary-1-200'] } });
