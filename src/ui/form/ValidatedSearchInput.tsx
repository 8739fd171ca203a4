import { useState } from 'react';
import { useFormContext } from 'react-hook-form';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { useTranslation } from '@/core/i18n/useTranslation';
import { getInitDataOccupationListSelector } from '@/core/init-data/selectors';
import { Icon, type IconProps } from '@/ui/icon';
import { useDelayedCall } from '@/ui/useDelayedCall';
import { FieldFrame } from './FieldFrame';
import { SERVER_ERROR } from './fieldErrors';
import { Input, type InputProps } from './Input';
import { SearchList } from './SearchList';
import { type GroupedOptions, searchOptions } from './searchOptions';
import { type BoundFieldProps, useBoundField } from './useBoundField';

export interface ValidatedSearchInputProps
  extends Omit<BoundFieldProps, 'showAllErrors' | 'errorStyle'>,
    Omit<InputProps, keyof BoundFieldProps | 'endAdornment' | 'ref'> {
  hideAdornment?: boolean;
  ignoreErrorText?: boolean;
  endAdornmentIcon?: Pick<IconProps, 'name' | 'size'>;
  /** Options by group. Default: the occupations from init data. */
  optionsExternal?: GroupedOptions;
}

/** Delay before the list closes after a blur, in ms, so that a press on an option still reaches it. */
const CLOSE_DELAY = 300;

/** A text field with a list of matching options. If there are any options, only these are valid values. */
export function ValidatedSearchInput({
  hideAdornment = false,
  ignoreErrorText = false,
  endAdornmentIcon,
  optionsExternal,
  ...props
}: ValidatedSearchInputProps) {
  const { t } = useTranslation();
  const { setValue, clearErrors } = useFormContext();
  const { field, hasRules, isInvalid, error, frameProps, controlProps } = useBoundField(props);
  const occupations = useSelector(getInitDataOccupationListSelector);
  const options = optionsExternal ?? occupations ?? {};

  /**
   * The part of the typed text that the form's value doesn't contain. Until the text matches an option, that value is
   * empty, so this is the whole text. After that, it is only the spaces that some keyboards add.
   */
  const [extraText, setExtraText] = useState('');
  const isNoOption = extraText.trim() !== '';
  // If the form has a value although the text is no option, other code has set it since. It replaces the text.
  const text: string = isNoOption && field.value ? field.value : `${field.value ?? ''}${extraText}`;
  const [isOpen, setOpen] = useState(false);
  const closing = useDelayedCall(CLOSE_DELAY);
  const closeLater = () => closing.call(() => setOpen(false));

  const handleText = (text: string) => {
    const allOptions = Object.values(options).flat();
    const typed = text.trimEnd().toLowerCase();
    const match = allOptions.length ? allOptions.find((option) => option.toLowerCase() === typed) : text;
    setExtraText(match ? text.slice(match.length) : text);
    setOpen(text !== '');
    field.onChange(match ?? '');
    controlProps.onChangeText?.(text);
  };
  const selectOption = (option: string) => {
    setExtraText('');
    setOpen(false);
    setValue(field.name, option, { shouldValidate: true, shouldDirty: true });
    // Validation ends later, so the old error would stay for a moment.
    clearErrors(field.name);
  };

  // For a text that is no option, the form's value is empty. The rules would only report that it is missing.
  const needsOption = isNoOption && error?.type !== SERVER_ERROR;
  const shownError = error && needsOption ? { ...error, message: t('Please choose one from the list') } : error;
  const isValid = hasRules && !error && text !== '';
  const icon = endAdornmentIcon ?? (isValid ? ({ name: 'confirm', size: 16 } as const) : undefined);
  return (
    <FieldFrame {...frameProps} error={ignoreErrorText ? undefined : shownError}>
      <Input
        {...controlProps}
        ref={field.ref}
        autoComplete="off"
        autoCorrect={false}
        isValid={isValid}
        isInvalid={isInvalid}
        value={text}
        onChangeText={handleText}
        onFocus={(event) => {
          closing.cancel();
          setOpen(controlProps.editable !== false);
          controlProps.onFocus?.(event);
        }}
        onBlur={(event) => {
          closeLater();
          field.onBlur();
          controlProps.onBlur?.(event);
        }}
        endAdornment={icon && !hideAdornment && <Icon color="primary-1-300" {...icon} />}
      />
      {/*
        The list stays open while an option has the keyboard focus. When it closes, this view takes the focus, and screen
        readers read the selected option, which is its label.
      */}
      <View
        role="group"
        aria-label={text}
        tabIndex={-1}
        style={noOutline}
        onFocus={() => closing.cancel()}
        onBlur={closeLater}
      >
        {isOpen && <SearchList groups={searchOptions(options, text)} onPick={selectOption} />}
      </View>
    </FieldFrame>
  );
}

const noOutline = { outlineWidth: 0 };
