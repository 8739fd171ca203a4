import { useContext, useRef, useState } from 'react';
import { useFormContext } from 'react-hook-form';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { getInitDataOccupationListSelector } from '@/core/init-data/selectors';
import { simplify } from '@/core/language/simplify';
import { useTranslation } from '@/core/language/useTranslation';
import { useEffectOn } from '@/core/useEffectOn';
import { useKeyboardHeight } from '@/platform/keyboard';
import { Icon, type IconProps } from '@/ui/icon';
import { PageScrollContext } from '@/ui/scroll/PageScroll';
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
  /** Default: the occupations from init data. */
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

  const value: string = field.value ?? '';
  /** The typed text, and the form's value for it. */
  const [typed, setTyped] = useState({ text: '', value: '' });
  const wasSetElsewhere = typed.value !== value;
  const text = wasSetElsewhere ? value : typed.text;
  const [isOpen, setOpen] = useState(false);
  const closing = useDelayedCall(CLOSE_DELAY);
  const closeLater = () => closing.call(() => setOpen(false));

  const list = useRef<View>(null);
  const pageScroll = useContext(PageScrollContext);
  // Phones keep only the field itself above the keyboard.
  useEffectOn(() => isOpen && pageScroll.reveal(list.current), isOpen, text, useKeyboardHeight());

  const handleText = (text: string) => {
    const allOptions = Object.values(options).flat();
    // Keyboards add a space after a suggested word.
    const query = simplify(text.trimEnd());
    const match = allOptions.length ? (allOptions.find((option) => simplify(option) === query) ?? '') : text;
    // Shows the option's own capital letters and accents, and the spaces typed after it.
    setTyped({ text: match + text.slice(match.length), value: match });
    setOpen(text !== '');
    field.onChange(match);
    controlProps.onChangeText?.(text);
  };
  const selectOption = (option: string) => {
    setTyped({ text: option, value: option });
    setOpen(false);
    setValue(field.name, option, { shouldValidate: true, shouldDirty: true });
    // The validation is asynchronous, so the old error would stay for a moment.
    clearErrors(field.name);
  };

  // For a text that matches no option, the rules would only report that the value is missing.
  const needsOption = text.trim() !== '' && !value && error?.type !== SERVER_ERROR;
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
      {/* After a selection, `useFocusRecovery` focuses this view, and screen readers read the selected option. */}
      <View
        ref={list}
        role="group"
        aria-label={text}
        tabIndex={-1}
        onFocus={() => closing.cancel()}
        onBlur={closeLater}
      >
        {isOpen && <SearchList groups={searchOptions(options, text)} onPick={selectOption} />}
      </View>
    </FieldFrame>
  );
}
