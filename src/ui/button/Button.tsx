/*
 * Renders a pressable whose look follows from its kind, size and state. A press goes through
 * `usePress`, which locks the button while the promise from `onPress` is pending and reports that
 * as busy. A busy button keeps its content in the layout but makes it transparent, and adds a
 * spinner. The box is styled here by names composed from the props, while the content reads kind,
 * size and state from `ButtonContext` and picks its own colours and sizes.
 */
import type { ReactNode, Ref } from 'react';
import { Pressable, type PressableProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ariaCurrent } from '@/platform/buttonState';
import { useKeepFocusWhenDisabled } from '@/platform/disabledFocus';
import { Spinner } from '@/ui/feedback/Spinner';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { ButtonContext, type ButtonKind, type ButtonSize, type ButtonState } from './ButtonContext';
import { ButtonText } from './ButtonText';
import { usePress } from './usePress';

export interface ButtonProps extends Omit<PressableProps, 'children' | 'style' | 'disabled'> {
  ref?: Ref<View>;
  text?: string;
  kind?: ButtonKind;
  size?: ButtonSize;
  disabled?: boolean;
  /** Shows the pressed look permanently, such as for a menu's current entry. */
  active?: boolean;
  busy?: boolean;
  /** Ignores all presses after the first one. */
  once?: boolean;
  /**
   * Applied last, so it overrides the styles of size, kind and state.
   */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export function Button({
  text,
  kind = 'primary2',
  size = 'm',
  disabled = false,
  active = false,
  busy = false,
  once = false,
  onPress,
  style,
  children,
  ...rest
}: ButtonProps) {
  const themed: Styles = useStylesTheme(getStylesTheme);
  // With `busy` set, the hook gets no handler and returns none, so presses do nothing although
  // `Pressable` itself isn't disabled. `busy` shows the spinner at once, a pending handler only
  // after the hook's delay.
  const { isBusy: isHandlerBusy, ...pressProps } = usePress(busy ? undefined : onPress, once);
  const isBusy = busy || isHandlerBusy;
  useKeepFocusWhenDisabled(disabled);
  // `active` gives the pressed colours only. The shrinking to 0.97 depends on the real `pressed`
  // value.
  const looksPressed = (pressed: boolean) => pressed || active;
  const looksDisabled = disabled || isBusy;
  // A non-empty `text` wins over `children`. An empty string falls back to them.
  const content = text ? <ButtonText>{text}</ButtonText> : children;
  const withIcon = kind === 'icon-text' || kind === 'action';
  return (
    <Pressable
      accessibilityRole="button"
      {...(active && ariaCurrent(true))}
      hitSlop={hitSlops[size]}
      // `useKeepFocusWhenDisabled` needs a constant `tabIndex`.
      tabIndex={0}
      {...rest}
      disabled={disabled}
      aria-busy={isBusy || undefined}
      {...pressProps}
      style={({ pressed }) => [
        stylesBase.button,
        themed.button,
        sizeStyles[`size_${size}`],
        themed[`kind_${kind}`],
        withIcon && sizeStyles[`with_icon_size_${size}`],
        pressed && stylesBase.pressed,
        looksPressed(pressed) && themed[`pressed_${kind}`],
        looksDisabled && themed[`disabled_${kind}`],
        style,
      ]}
    >
      {({ pressed }) => (
        <ButtonContext value={{ size, kind, state: getState(looksPressed(pressed), looksDisabled) }}>
          {isBusy ? <View style={stylesBase.hiddenContent}>{content}</View> : content}
          {isBusy && <Spinner />}
        </ButtonContext>
      )}
    </Pressable>
  );
}

/**
 * Pressed is tested first, so the content of an active button keeps its pressed colour while the
 * button is busy.
 */
function getState(looksPressed: boolean, looksDisabled: boolean): ButtonState {
  if (looksPressed) return 'pressed';
  return looksDisabled ? 'disabled' : 'default';
}

/** Styles whose names are composed of the props, such as `kind_link`. */
type Styles = Record<string, ViewStyle | undefined>;

/** Extends the touch area of small buttons to a height of 44. */
const hitSlops: Partial<Record<ButtonSize, number>> = { m: 2, s: 6 };

/**
 * The minimum heights belong together with `hitSlops`: 40 + 2 × 2 and 32 + 2 × 6 both give 44, so
 * change them together. Only `size_l` sets its own radius, which replaces the themed one because
 * it comes later in the style list.
 */
const stylesBase = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    maxWidth: '100%',
    borderWidth: 2,
    borderStyle: 'solid',
  },
  pressed: { transform: [{ scale: 0.97 }] },
  // Keeps the button's size while the spinner covers the content.
  hiddenContent: { flexDirection: 'row', alignItems: 'center', gap: 8, flexShrink: 1, opacity: 0 },
  size_l: { minHeight: 48, borderRadius: 40, paddingHorizontal: 24, paddingVertical: 6 },
  size_m: { minHeight: 40, paddingHorizontal: 18, paddingVertical: 4 },
  size_s: { minHeight: 32, paddingHorizontal: 14, paddingVertical: 2 },
  with_icon_size_l: { paddingHorizontal: 14 },
  with_icon_size_m: { paddingHorizontal: 10 },
  with_icon_size_s: { paddingHorizontal: 8 },
});
/**
 * The same object under a looser type, so that composed names can be looked up.
 */
const sizeStyles: Styles = stylesBase;

/**
 * The part after the underscore must equal a `ButtonKind`. A missing or misspelt name is no type
 * error: the lookup gives undefined and adds no style. `link` relies on this, as its box has no
 * pressed or disabled colours. Pressed and disabled entries are laid over the `kind_` entry, so
 * they only need what changes.
 */
const getStylesTheme = ({ colors, borderRadius }: Theme) => {
  // Colours the border like the background, so that the border of 2 doesn't show but still takes
  // its space, as in the outlined kinds.
  const fill = (color: string): ViewStyle => ({ backgroundColor: color, borderColor: color });
  return {
    button: { borderRadius: borderRadius.button },

    kind_primary1: fill(colors['brand-color-1-500']),
    pressed_primary1: fill(colors['brand-color-1-600']),
    disabled_primary1: fill(colors['brand-color-1-300']),

    kind_primary2: fill(colors['brand-color-2-500']),
    pressed_primary2: fill(colors['brand-color-2-600']),
    disabled_primary2: fill(colors['brand-color-2-300']),

    kind_secondary1: { borderColor: colors['brand-color-2-500'] },
    pressed_secondary1: { borderColor: colors['brand-color-2-600'] },
    disabled_secondary1: { borderColor: colors['brand-color-2-300'] },

    kind_secondary2: { borderColor: colors['secondary-17'] },
    pressed_secondary2: { backgroundColor: colors['secondary-17'] },
    disabled_secondary2: { borderColor: colors['primary-1-300'] },

    kind_link: { borderColor: 'transparent', paddingHorizontal: 0 },

    'kind_icon-text': fill(colors['primary-1-100']),

    kind_action: fill(colors['primary-1-100']),
    pressed_action: { backgroundColor: colors['primary-1-100'], borderColor: colors['brand-color-2-500'] },
    disabled_action: { borderColor: colors['primary-1-100'] },
  } satisfies Styles;
};
