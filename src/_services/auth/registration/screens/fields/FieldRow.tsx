import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { Typography } from '@/ui/typography';
import type { FieldEntry } from './constructorFormFields';

interface FieldRowProps {
  ref?: Ref<View>;
  entry: FieldEntry;
  /** For a row that is a list of suggestions: it has no height, so that the list covers the rows below. */
  isOverlay: boolean;
  autoFocus?: boolean;
  onFocus: () => void;
}

/** A form control with its label. */
export function FieldRow({ ref, entry, isOverlay, autoFocus, onFocus }: FieldRowProps) {
  const { Comp, opts } = entry;
  // `compare` is for the validation, not for the control.
  const { label, styles, compare, ...controlProps } = opts;
  return (
    <View ref={ref} style={[stylesBase.row, styles, isOverlay && stylesBase.overlay]}>
      {label && <Typography kind="primary-1-400">{label}</Typography>}
      <Comp {...controlProps} accessibilityLabel={label} autoFocus={autoFocus} onFocus={onFocus} />
    </View>
  );
}

const stylesBase = StyleSheet.create({ row: { gap: 6 }, overlay: { height: 0 } });
