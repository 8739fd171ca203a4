/*
 * Shows a text field with a country button in front of it, and a country picker while that is
 * open. `usePhoneNumber` holds the number and decides which text the field displays; this
 * component passes it key presses, picked countries and the end of an edit. Each accepted change
 * comes back as new text and is reported through `onChangePhoneNumber`. Text that can't be a
 * number goes to `onOtherText` instead, if the caller supplies it.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, type TextInput, type ViewStyle } from 'react-native';
import { useTranslation } from '@/core/language/useTranslation';
import { ButtonBox } from '@/ui/button';
import { Input, type InputProps } from '@/ui/form';
import { FoldArrow } from '@/ui/icon';
import { useTheme } from '@/ui/theme';
import { useTextScale } from '@/ui/typography';
import { CountryPicker } from './CountryPicker';
import { Flag } from './Flag';
import { usePhoneNumber } from './usePhoneNumber';

/**
 * `value` and `onChangeText` are left out because the hook controls the text. So is `maxLength`,
 * which would count the spaces too, while the hook limits the number without them.
 */
export interface PhoneInputProps
  extends Omit<InputProps, 'value' | 'onChangeText' | 'maxLength' | 'style' | 'styleWrap'> {
  ref?: Ref<TextInput>;
  isInvalid?: boolean;
  disabled?: boolean;
  /** A new value replaces the number in the field. */
  initialValue?: string;
  /** Another name for `initialValue`. */
  defaultValue?: string;
  /** Called with the field's new text, such as "+49 151 234". */
  onChangePhoneNumber?: (text: string) => void;
  /** Called with a text that isn't a phone number, in fields that also accept an e-mail address or a name. */
  onOtherText?: (typed: string) => void;
  /** Whether a number without "+" may be a local one, such as "612 999 888". */
  mayLackCode?: boolean;
  /** ISO codes. */
  onlyCountries?: string[];
  style?: StyleProp<ViewStyle>;
}

/** Also matches a "+" after the digits, since "12+" may become "12+a@example.com". */
const NOT_A_NUMBER = /[\p{L}@]|\d.*\+$/u;

/**
 * Width at a text scale of 1. At a scale of 1.5 the field is 360 wide, unless its parent is
 * narrower.
 */
const WIDTH = 240;

export function PhoneInput({
  ref,
  isInvalid = false,
  disabled = false,
  initialValue,
  defaultValue,
  onChangePhoneNumber,
  onOtherText,
  mayLackCode = false,
  onlyCountries,
  style,
  onFocus,
  onBlur,
  ...rest
}: PhoneInputProps) {
  const { t } = useTranslation();
  const { colors, textColors } = useTheme();
  const textScale = useTextScale();
  const input = useRef<TextInput>(null);
  // The component needs its own ref to focus the field after a country is picked, so the caller's
  // ref is given the same element.
  useImperativeHandle(ref, () => input.current as TextInput);
  // Affects only the border: a focused or invalid field keeps the border colour of `Input`.
  const [focused, setFocused] = useState(false);
  const [isPickerOpen, setPickerOpen] = useState(false);
  // If both names of the initial value are used, `defaultValue` wins, even when it is an empty
  // string.
  const { countries, country, text, removeFormatting, handleText, selectCountry, formatAfterEdit } = usePhoneNumber(
    defaultValue ?? initialValue,
    onlyCountries,
    onChangePhoneNumber,
    mayLackCode,
  );

  // The caller can replace the label and the keyboard type, which stand before `rest`. The props
  // after it take precedence over the caller's.
  return (
    <>
      <Input
        accessibilityLabel={t('Phone')}
        keyboardType="phone-pad"
        {...rest}
        ref={input}
        value={text}
        onChangeText={(newText) =>
          onOtherText && NOT_A_NUMBER.test(newText) ? onOtherText(removeFormatting(newText)) : handleText(newText)
        }
        editable={!disabled}
        autoComplete="tel"
        textContentType="telephoneNumber"
        onFocus={(event) => {
          onFocus?.(event);
          setFocused(true);
        }}
        onBlur={(event) => {
          onBlur?.(event);
          setFocused(false);
          // Text edited in the middle stays as typed to keep the cursor in place. It can be
          // formatted once the field loses the focus.
          formatAfterEdit();
        }}
        isInvalid={isInvalid}
        startAdornment={
          <ButtonBox
            accessibilityLabel={t('Country')}
            accessibilityValue={{ text: country?.name }}
            disabled={disabled || countries.length < 2}
            onPress={() => setPickerOpen(true)}
            style={stylesBase.country}
          >
            <Flag iso2={country?.iso2} />
            <FoldArrow size={10} color="primary-1-300" />
          </ButtonBox>
        }
        style={disabled && { color: textColors['primary-1-200'] }}
        styleWrap={[
          stylesBase.frame,
          { width: WIDTH * textScale },
          !isInvalid && !focused && { borderColor: colors['primary-1-300'] },
          style,
        ]}
      />
      {isPickerOpen && (
        <CountryPicker
          countries={countries}
          selected={country?.iso2}
          onPick={(picked) => {
            selectCountry(picked);
            setPickerOpen(false);
            // The keyboard can't open before the picker has closed.
            setTimeout(() => input.current?.focus(), 100);
          }}
          onClose={() => setPickerOpen(false)}
        />
      )}
    </>
  );
}

const stylesBase = StyleSheet.create({
  frame: { maxWidth: '100%', height: 40 },
  country: { flexDirection: 'row', alignItems: 'center', gap: 6, height: 38 },
});
