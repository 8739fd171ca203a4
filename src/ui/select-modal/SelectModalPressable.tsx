/*
 * Draws the closed part of a select: the selected label or placeholder, and an arrow. The state
 * comes from `SelectModalContext`, while `useSelectField` supplies the text, the accessibility
 * props and the handlers that measure the field and open the dropdown.
 */
import { useContext } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { FoldArrow } from '@/ui/icon';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { Typography } from '@/ui/typography';
import { SelectModalContext } from './SelectModalContext';
import { useSelectField } from './useSelectField';

/** The field of a `SelectModal`, which opens the dropdown with the options. */
export function SelectModalPressable() {
  const themed = useStylesTheme(getStylesTheme);
  // `arrowUp` is already true while the field is pressed, before `isOpen` changes, so the arrow
  // reacts at once.
  const { disabled, isOpen, opensAbove, kind, selectedValue, arrowUp, pressableHeight, pressableStyle } =
    useContext(SelectModalContext);
  const { text, pressable } = useSelectField();
  return (
    <Pressable
      {...pressable}
      disabled={disabled}
      style={[
        stylesBase.field,
        { height: pressableHeight },
        themed.field,
        isOpen && themed.open,
        isOpen && (opensAbove ? themed.openAbove : themed.openUnder),
        kind && themed[kind],
        pressableStyle,
      ]}
    >
      <Typography
        numberOfLines={1}
        kind={selectedValue && !disabled ? 'primary-1-600' : 'primary-1-200'}
        style={stylesBase.text}
      >
        {text}
      </Typography>
      <FoldArrow isOpen={arrowUp} size={12} color="primary-1-200" />
    </Pressable>
  );
}

/**
 * The field is 376 wide but shrinks with a narrower parent.
 */
const stylesBase = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    width: 376,
    maxWidth: '100%',
    paddingHorizontal: 14,
    borderWidth: 1,
  },
  text: { flex: 1 },
});

/**
 * The order in the component's style list matters: `success` and `error` come after `open`, so
 * their border color stays while the dropdown is open.
 */
const getStylesTheme = ({ colors, borderRadius }: Theme) => ({
  field: { borderColor: colors['primary-1-200'], borderRadius: borderRadius.input },
  // The field shares a border with its dropdown.
  openUnder: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  openAbove: { borderTopLeftRadius: 0, borderTopRightRadius: 0 },
  open: { borderColor: colors['brand-color-3-500'] },
  success: { borderColor: colors['success-500'] },
  error: { borderColor: colors['error-500'] },
});
