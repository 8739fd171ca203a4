/*
 * Shows the active option in a button and the list of options in a surface anchored to it.
 * `useSelectBox` gets the props that aren't handled here, including the children, and returns the
 * open state, the active option and the value for `SelectBoxContext`. That context surrounds
 * whatever `renderDropdown` returns, so options can use it wherever they are placed. Pressing the
 * button toggles the open state, and the surface's `onClose` requests closing.
 */
import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import { Pressable, ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Spinner } from '@/ui/feedback';
import { FoldArrow } from '@/ui/icon';
import { type Theme, useStylesTheme, useTheme } from '@/ui/theme';
import { TooltipSurface } from '@/ui/tooltip/TooltipSurface';
import { Typography } from '@/ui/typography';
import { SelectBoxContext } from './SelectBoxContext';
import { type SelectBoxState, useSelectBox } from './useSelectBox';

interface SelectBoxProps extends SelectBoxState {
  ref?: Ref<View>;
  /**
   * Disables the button and shows a spinner over the hidden value. It isn't passed to
   * `useSelectBox`, so it doesn't by itself close an open dropdown.
   */
  isBusy?: boolean;
  /**
   * Used only by the default `renderValue`, when label and value are both null or undefined. An
   * empty label is shown as it is.
   */
  placeholder?: string;
  /**
   * Labels the dropdown surface as well as the button.
   */
  accessibilityLabel?: string;
  renderValue?: (active: { value?: string; index: number; label?: string }) => ReactNode;
  /** Renders the dropdown from the list of options and a separator line (`hr`). */
  renderDropdown?: (parts: { optionsNode: ReactNode; hr: ReactNode; close: () => void }) => ReactNode;
  /** Style of the dropdown. */
  stylesWrapper?: StyleProp<ViewStyle>;
  stylesButton?: StyleProp<ViewStyle>;
  stylesRenderValue?: StyleProp<ViewStyle>;
  /** Style of the scroll view with the options. */
  stylesChildrenContainer?: StyleProp<ViewStyle>;
}

/** A small select box whose options open in a dropdown. */
export function SelectBox({
  ref,
  isBusy = false,
  placeholder,
  accessibilityLabel,
  renderValue = ({ value, label }) => <Typography>{label ?? value ?? placeholder}</Typography>,
  renderDropdown = ({ optionsNode }) => optionsNode,
  stylesWrapper,
  stylesButton,
  stylesRenderValue,
  stylesChildrenContainer,
  ...state
}: SelectBoxProps) {
  const themed = useStylesTheme(getStylesTheme);
  const { colors } = useTheme();
  const button = useRef<View>(null);
  // The dropdown needs a ref of its own to the button as its anchor, so the caller's `ref` is
  // pointed at the same view.
  useImperativeHandle(ref, () => button.current as View);

  const { open, changeOpen, activeOption, contextSelect } = useSelectBox(state);
  const close = () => changeOpen(false);

  // Only the options scroll; what a custom `renderDropdown` puts around them stays in place.
  const optionsNode = (
    <ScrollView
      nestedScrollEnabled
      keyboardShouldPersistTaps="handled"
      style={stylesChildrenContainer}
      accessibilityRole="radiogroup"
    >
      {state.children}
    </ScrollView>
  );
  // Left out by the default `renderDropdown`, which returns the options alone.
  const hr = <View style={[stylesBase.hr, themed.hr]} />;

  return (
    <>
      <Pressable
        ref={button}
        accessibilityRole="button"
        accessibilityLabel={accessibilityLabel}
        aria-expanded={open}
        aria-busy={isBusy}
        disabled={isBusy}
        hitSlop={6}
        style={({ pressed }) => [stylesBase.button, themed.background, pressed && stylesBase.pressed, stylesButton]}
        onPress={() => changeOpen(!open)}
      >
        <View style={[stylesRenderValue, isBusy && stylesBase.waiting]}>{renderValue(activeOption)}</View>
        <View style={stylesBase.arrow}>
          <FoldArrow isOpen={open} size={12} color="primary-1-300" />
        </View>
        {isBusy && <Spinner />}
      </Pressable>
      <TooltipSurface
        anchor={button}
        visible={open}
        placement="bottom"
        color={colors['secondary-2']}
        contentStyle={[stylesBase.dropdown, stylesWrapper]}
        onClose={close}
        label={accessibilityLabel}
      >
        <SelectBoxContext value={contextSelect}>{renderDropdown({ optionsNode, hr, close })}</SelectBoxContext>
      </TooltipSurface>
    </>
  );
}

/**
 * The arrow is 12 wide and 10 from the right edge, so the right padding of 26 leaves 4 between it
 * and the value.
 */
const stylesBase = StyleSheet.create({
  button: {
    minHeight: 32,
    justifyContent: 'center',
    paddingVertical: 4,
    paddingLeft: 8,
    paddingRight: 26,
    borderRadius: 4,
  },
  pressed: { opacity: 0.6 },
  // Keeps the box's width while the spinner is shown.
  waiting: { opacity: 0 },
  arrow: { position: 'absolute', right: 10 },
  dropdown: { minWidth: 200, paddingHorizontal: 12 },
  hr: { height: 1, marginVertical: 8 },
});

const getStylesTheme = ({ colors }: Theme) => ({
  background: { backgroundColor: colors['secondary-2'] },
  hr: { backgroundColor: colors['primary-1-200'] },
});
