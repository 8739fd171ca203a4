import { useEffect, useRef, useState } from 'react';
import { useController, useFormContext } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { StyleSheet, type TextInput, View } from 'react-native';
import { useSelector } from 'react-redux';
import { usePrivacyPageTranslationMessages } from '@/_services/profile/messages';
import { getInitDataProjectLabelSelector } from '@/core/init-data/selectors';
import { Input, RadioButton, ValidatedRadio } from '@/ui/form';
import { Typography } from '@/ui/typography';

const FIELD = 'anon';
const MAX_LENGTH = 50;

interface AnonOption {
  value: string;
  label?: string;
}

/** By what name the operator calls the player. */
export function AnonSettings() {
  const { t } = useTranslation();
  const { anonymitySettingsTitle, anonymitySettingsDescription } = usePrivacyPageTranslationMessages();
  const options: AnonOption[] = [
    { value: 'ANON_PROJECT', label: useSelector(getInitDataProjectLabelSelector) },
    { value: 'ANON_OFFICE', label: t('ANON_OFFICE') },
    { value: 'ANON_YOGA', label: t('ANON_YOGA') },
  ];
  return (
    <View style={stylesBase.block}>
      <Typography role="heading" size="lg">
        {anonymitySettingsTitle}
      </Typography>
      <Typography>{anonymitySettingsDescription}</Typography>
      {options.map((option) => (
        <ValidatedRadio key={option.value} name={FIELD} {...option} />
      ))}
      <CustomAnonInput anonSettings={options} />
    </View>
  );
}

/** The player's own words: whatever is none of the options. */
function CustomAnonInput({ anonSettings }: { anonSettings: AnonOption[] }) {
  const { inputPlaceholder, anonHintText } = usePrivacyPageTranslationMessages();
  const input = useRef<TextInput>(null);
  const { setValue, trigger, getValues } = useFormContext();
  const [stored] = useState<string>(getValues(FIELD));
  // Only who has never chosen may leave it open.
  const { field } = useController({ name: FIELD, rules: { validate: (anon) => anon !== '' || stored === '' } });
  const [text, setText] = useState(
    anonSettings.some(({ value, label }) => value === stored || label === stored) ? '' : stored,
  );
  const isChosen = anonSettings.every(({ value }) => value !== field.value);

  // The options are set without being checked.
  // biome-ignore lint/correctness/useExhaustiveDependencies: for every value
  useEffect(() => void trigger(FIELD), [field.value, trigger]);

  const take = (text: string) => {
    setText(text);
    setValue(FIELD, text, { shouldValidate: true });
  };
  const choose = () => {
    if (isChosen) return;
    take(text);
    input.current?.focus();
  };
  return (
    <View>
      <View style={stylesBase.row}>
        <RadioButton checked={isChosen} accessibilityLabel={inputPlaceholder} onChange={choose} />
        <Input
          ref={input}
          value={text}
          placeholder={inputPlaceholder}
          maxLength={MAX_LENGTH}
          onFocus={choose}
          onChangeText={take}
          styleWrap={stylesBase.input}
        />
      </View>
      <Typography size="sm" kind="primary-1-300" style={stylesBase.hint}>
        {isChosen ? `${MAX_LENGTH - text.length} ${anonHintText}` : ''}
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
