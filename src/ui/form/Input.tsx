import { type ReactNode, type Ref, useContext, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import {
  Platform,
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  View,
  type ViewStyle,
} from 'react-native';
import { useEffectOn, useLayoutEffectOn } from '@/core/useEffectOn';
import { useKeyboardHeight } from '@/platform/keyboard';
import { useErrorDescription } from '@/ui/labelled-field';
import { PageScrollContext } from '@/ui/scroll/PageScroll';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { fontFamily } from '@/ui/typography';
import { BlurredPlaceholder } from './BlurredPlaceholder';
import { useNextField } from './useNextField';

export interface InputProps extends TextInputProps {
  ref?: Ref<TextInput>;
  isValid?: boolean;
  isInvalid?: boolean;
  startAdornment?: ReactNode;
  endAdornment?: ReactNode;
  /** Shows a blurred placeholder for a value that is still loading. */
  blurredPlaceholder?: boolean;
  styleWrap?: StyleProp<ViewStyle>;
}

/** Space below a field for an error message of three lines. */
const ERROR_HEIGHT = 72;

const keyboards: Partial<Record<NonNullable<TextInputProps['autoComplete']>, TextInputProps['keyboardType']>> = {
  email: 'email-address',
  tel: 'phone-pad',
  'one-time-code': 'number-pad',
  'sms-otp': 'number-pad',
};

export function Input({
  ref,
  isValid,
  isInvalid = false,
  editable = true,
  startAdornment,
  endAdornment,
  blurredPlaceholder = false,
  autoFocus = false,
  styleWrap,
  style,
  onFocus,
  onBlur,
  ...rest
}: InputProps) {
  const { colors, textColors, font, frame } = useStylesTheme(getStylesTheme);
  const [focused, setFocused] = useState(false);
  const input = useRef<TextInput>(null);
  useImperativeHandle(ref, () => input.current as TextInput);
  // In a browser, `autoFocus` would scroll the field to the top and hide what is above it.
  const focusesWithoutScroll = autoFocus && Platform.OS === 'web';
  useLayoutEffectOn(() => {
    if (focusesWithoutScroll) (input.current as unknown as HTMLElement | null)?.focus({ preventScroll: true });
  });
  // Closes the phone's keyboard on unmount.
  useLayoutEffect(() => () => input.current?.blur(), []);
  const returnKeyProps = useNextField(input, editable && !blurredPlaceholder);
  const errorDescription = useErrorDescription();
  const focusField = () => input.current?.focus();

  // Android scrolls only the focused field itself above the keyboard, without its error.
  const box = useRef<View>(null);
  const pageScroll = useContext(PageScrollContext);
  const keyboardHeight = useKeyboardHeight();
  const mayCoverError = focused && errorDescription !== undefined && keyboardHeight > 0;
  useEffectOn(() => mayCoverError && pageScroll.reveal(box.current, ERROR_HEIGHT), mayCoverError, keyboardHeight);

  const renderAdornment = (element: ReactNode) =>
    element ? <View style={!editable && stylesBase.disabled}>{element}</View> : null;
  return (
    <View
      ref={box}
      // Presses on the padding or an icon also focus the field. In a browser at the click, the end of a tap: the page may
      // scroll to the field, and the rest of the tap would miss it.
      onStartShouldSetResponder={() => editable}
      {...(Platform.OS === 'web' ? { onClick: editable ? focusField : undefined } : { onResponderRelease: focusField })}
      hitSlop={5}
      style={[
        stylesBase.frame,
        frame,
        isValid && { borderColor: colors['success-500'] },
        isInvalid && { borderColor: colors['error-500'] },
        focused && editable && { borderColor: colors['brand-color-3-500'] },
        styleWrap,
      ]}
    >
      {renderAdornment(startAdornment)}
      {blurredPlaceholder ? (
        <BlurredPlaceholder text={rest.placeholder} />
      ) : (
        <TextInput
          ref={input}
          editable={editable}
          aria-disabled={!editable}
          // Spread, since React Native's types lack this prop.
          {...{ 'aria-invalid': isInvalid }}
          underlineColorAndroid="transparent"
          keyboardAppearance="dark"
          placeholderTextColor={textColors['primary-1-200']}
          cursorColor={colors['primary-1-600']}
          selectionHandleColor={colors['primary-1-600']}
          // Semi-transparent, so that selected text stays readable.
          selectionColor={`${colors['primary-1-600']}55`}
          {...returnKeyProps}
          {...errorDescription}
          keyboardType={rest.autoComplete && keyboards[rest.autoComplete]}
          {...rest}
          autoFocus={autoFocus && !focusesWithoutScroll}
          onFocus={(event) => {
            onFocus?.(event);
            setFocused(true);
          }}
          onBlur={(event) => {
            onBlur?.(event);
            setFocused(false);
          }}
          style={[stylesBase.input, font, { color: colors['primary-1-600'] }, style]}
        />
      )}
      {renderAdornment(endAdornment)}
    </View>
  );
}

const stylesBase = StyleSheet.create({
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    width: '100%',
    paddingHorizontal: 14,
    borderWidth: 1,
  },
  input: {
    flexGrow: 1,
    flexShrink: 1,
    // For parents that don't define a width.
    width: 180,
    minWidth: 0,
    height: 40,
    paddingVertical: 0,
    paddingHorizontal: 0,
    fontSize: 14,
  },
  disabled: { opacity: 0.5 },
});

const getStylesTheme = ({ colors, textColors, fonts, borderRadius }: Theme) => ({
  colors,
  textColors,
  font: fontFamily(fonts.ui.fontFamily),
  frame: { borderColor: colors['primary-1-200'], borderRadius: borderRadius.input },
});
