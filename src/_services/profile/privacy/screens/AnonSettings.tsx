/*
 * Lets the player choose one of three fixed names or type a custom one. The choice lives in the
 * form field `anon`, which holds the value of an option, the typed name or null. The custom input
 * also keeps its text in its own state, so the text survives while a fixed option is chosen. Each
 * choice goes through `chooseName`, which validates at once.
 */
import { useRef, useState } from 'react';
import { useController, useFormContext } from 'react-hook-form';
import { Platform, StyleSheet, type TextInput, View } from 'react-native';
import { useSelector } from 'react-redux';
import { getInitDataProjectLabelSelector } from '@/core/init-data/selectors';
import { useTranslation } from '@/core/language/useTranslation';
import { Input, RadioButton } from '@/ui/form';
import { Typography } from '@/ui/typography';
import { usePrivacyPageTranslationMessages } from '../../profileTranslationMessages';

/**
 * Must match the key `anon` in the values of `usePrivacyForm`, which saves it as `anonymity`.
 */
const FIELD = 'anon';
const MAX_LENGTH = 50;

/**
 * `value` is what gets saved, and `label` is what the player sees.
 */
interface AnonOption {
  value: string;
  label?: string;
}

/** Chooses how the operator introduces itself when it phones the player. */
export function AnonSettings() {
  const { t } = useTranslation();
  const { anonymitySettingsTitle, anonymitySettingsDescription } = usePrivacyPageTranslationMessages();
  const { setValue } = useFormContext();
  // Null stands for the custom option before the player has typed a name. An empty name can be saved.
  const { field } = useController({ name: FIELD, rules: { validate: (anon) => anon !== null } });
  // Validating here updates `isValid` of the form, and with it the save button.
  const chooseName = (anon: string | null) => setValue(FIELD, anon, { shouldValidate: true });

  const options: AnonOption[] = [
    { value: 'ANON_PROJECT', label: useSelector(getInitDataProjectLabelSelector) },
    { value: 'ANON_OFFICE', label: t('ANON_OFFICE', 'A colleague from the office') },
    { value: 'ANON_YOGA', label: t('ANON_YOGA', 'Your yoga studio') },
  ];
  return (
    <View style={stylesBase.block}>
      <Typography role="heading" size="lg">
        {anonymitySettingsTitle}
      </Typography>
      <Typography>{anonymitySettingsDescription}</Typography>
      {options.map(({ value, label }) => (
        <RadioButton key={value} checked={field.value === value} onChange={() => chooseName(value)}>
          {label}
        </RadioButton>
      ))}
      <CustomAnonInput anonSettings={options} anon={field.value} chooseName={chooseName} />
    </View>
  );
}

interface CustomAnonInputProps {
  anonSettings: AnonOption[];
  anon: string | null;
  chooseName: (anon: string | null) => void;
}

function CustomAnonInput({ anonSettings, anon, chooseName }: CustomAnonInputProps) {
  const { inputPlaceholder, anonHintText } = usePrivacyPageTranslationMessages();
  const input = useRef<TextInput>(null);
  const [text, setText] = useState('');
  // Setting state during rendering makes React render again at once. It ends there, because `text`
  // then equals `anon`. A fixed option is not copied, so the typed text stays for later.
  const isOption = anonSettings.some(({ value, label }) => value === anon || label === anon);
  // The name may also change on another device.
  if (anon !== null && !isOption && anon !== text) setText(anon);
  // Also true for null and for an empty name, as neither is the value of an option.
  const isCustomChosen = anonSettings.every(({ value }) => value !== anon);
  const chooseCustom = () => {
    // Without this return, focusing the input would turn a saved empty name into null, which is
    // invalid.
    if (isCustomChosen) return;
    // With no text yet, null keeps the form invalid until the player types something. Typing and
    // then deleting it gives an empty name, which is valid.
    chooseName(text || null);
    input.current?.focus();
  };
  return (
    <View>
      <View style={stylesBase.row}>
        <RadioButton checked={isCustomChosen} accessibilityLabel={inputPlaceholder} onChange={chooseCustom} />
        <Input
          ref={input}
          value={text}
          placeholder={inputPlaceholder}
          maxLength={MAX_LENGTH}
          // Focusing the input chooses the custom option, so in browsers, Tab skips it while another option is chosen.
          tabIndex={Platform.OS === 'web' && !isCustomChosen ? -1 : undefined}
          onFocus={chooseCustom}
          onChangeText={(typed) => {
            // Both change together, so the copying above finds nothing to do. For 12 typed
            // characters, the hint then shows 38.
            setText(typed);
            chooseName(typed);
          }}
          styleWrap={stylesBase.input}
        />
      </View>
      <Typography size="sm" kind="primary-1-300" style={stylesBase.hint}>
        {isCustomChosen ? `${MAX_LENGTH - text.length} ${anonHintText}` : ''}
      </Typography>
    </View>
  );
}

const stylesBase = StyleSheet.create({
  block: { gap: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  input: { flex: 1, width: 'auto' },
  hint: { marginTop: 4, marginLeft: 34 },
});
