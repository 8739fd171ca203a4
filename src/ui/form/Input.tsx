import { type ReactNode, type Ref, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import {
  Platform,
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  View,
  type ViewStyle,
} from 'react-native';
import { useLayoutOnChange } from '@/core/useOnChange';
import { useErrorDescription } from '@/ui/labelled-field';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { fontFamily } from '@/ui/typography';
import { BlurredPlaceholder } from './BlurredPlaceholder';
import { useNextField } from './useNextField';

export interface InputProps extends TextInputProps {
  ref?: Ref<TextInput>;
  isValid?: unknown;
  isInvalid?: boolean;
  startAdornment?: ReactNode;
  endAdornment?: ReactNode;
  /** Shows the placeholder as a blur in the place of the text, for a value that is not there yet. */
  blurredPlaceholder?: boolean;
  styleWrap?: StyleProp<ViewStyle>;
}

/** What is filled in by itself is typed on the keyboard that suits it. */
const keyboards: Partial<Record<NonNullable<TextInputProps['autoComplete']>, TextInputProps['keyboardType']>> = {
  email: 'email-address',
  tel: 'phone-pad',
  'one-time-code': 'number-pad',
  'sms-otp': 'number-pad',
};

/** The one text field. In a `Form` its keyboard leads on to the next one. */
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
  const { colors, letters, font, frame } = useStylesTheme(getStylesTheme);
  const [focused, setFocused] = useState(false);
  const input = useRef<TextInput>(null);
  useImperativeHandle(ref, () => input.current as TextInput);
  // By itself a browser scrolls to the field, and what stands above it out of sight.
  const focusesInPlace = autoFocus && Platform.OS === 'web';
  useLayoutOnChange(() => {
    if (focusesInPlace) (input.current as unknown as HTMLElement | null)?.focus({ preventScroll: true });
  });
  // A phone would leave the keyboard of a field that goes open over what comes next.
  useLayoutEffect(() => () => input.current?.blur(), []);
  const keyboard = useNextField(input, editable && !blurredPlaceholder);
  const description = useErrorDescription();

  const adornment = (element: ReactNode) =>
    element ? <View style={!editable && stylesBase.disabled}>{element}</View> : null;
  return (
    <View
      // A press beside the text, or on a sign in the field, begins to type too.
      onStartShouldSetResponder={() => editable}
      onResponderRelease={() => input.current?.focus()}
      hitSlop={5}
      style={[
        stylesBase.frame,
        frame,
        Boolean(isValid) && { borderColor: colors['success-500'] },
        isInvalid && { borderColor: colors['error-500'] },
        focused && editable && { borderColor: colors['brand-color-3-500'] },
        styleWrap,
      ]}
    >
      {adornment(startAdornment)}
      {blurredPlaceholder ? (
        <BlurredPlaceholder text={rest.placeholder} />
      ) : (
        <TextInput
          ref={input}
          editable={editable}
          aria-disabled={!editable}
          {...{ 'aria-invalid': isInvalid }}
          underlineColorAndroid="transparent"
          keyboardAppearance="dark"
          placeholderTextColor={letters['primary-1-200']}
          cursorColor={colors['primary-1-600']}
          selectionHandleColor={colors['primary-1-600']}
          // A tint of the text's colour, so that a selected text can still be read.
          selectionColor={`${colors['primary-1-600']}55`}
          {...keyboard}
          {...description}
          keyboardType={rest.autoComplete && keyboards[rest.autoComplete]}
          {...rest}
          autoFocus={autoFocus && !focusesInPlace}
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
      {adornment(endAdornment)}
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
  // The width counts where nothing around the field gives it one.
  input: {
    flexGrow: 1,
    flexShrink: 1,
    width: 180,
    minWidth: 0,
    height: 40,
    paddingVertical: 0,
    paddingHorizontal: 0,
    fontSize: 14,
  },
  disabled: { opacity: 0.5 },
});

const getStylesTheme = ({ colors, letters, fonts, borderRadius }: Theme) => ({
  colors,
  letters,
  font: fontFamily(fonts.ui.fontFamily),
  frame: { borderColor: colors['primary-1-200'], borderRadius: borderRadius.input },
});
