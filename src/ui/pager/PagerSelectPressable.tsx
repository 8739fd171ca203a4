/*
 * Draws the field that opens the dropdown, with the chosen text and an arrow for its open state.
 * It takes its data from the select's context instead of props, so it has to be rendered inside a
 * `SelectModal`.
 */
import { useContext } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { FoldArrow } from '@/ui/icon';
import { SelectModalContext, useSelectField } from '@/ui/select-modal';
import { Typography } from '@/ui/typography';

export function PagerSelectPressable() {
  const { arrowUp } = useContext(SelectModalContext);
  const { text, pressable } = useSelectField();
  return (
    <Pressable {...pressable} style={stylesBase.field}>
      <Typography kind="brand-color-3-500">{text}</Typography>
      <FoldArrow isOpen={arrowUp} size={12} color="brand-color-3-500" />
    </Pressable>
  );
}

/**
 * The fixed width keeps the arrows beside it in place when the page number gets longer.
 */
const stylesBase = StyleSheet.create({
  field: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6, width: 80, height: 40 },
});
