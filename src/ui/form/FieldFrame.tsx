import type { ReactNode } from 'react';
import { type FieldError, useFormContext, useFormState } from 'react-hook-form';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/core/i18n/useTranslation';
import { WithError } from '@/ui/labelled-field';
import { REPEATED_ERROR, useDrawnField } from './fieldErrors';

export interface FieldFrameProps {
  error?: FieldError;
  style?: StyleProp<ViewStyle>;
  showAllErrors?: boolean;
  errorStyle?: StyleProp<TextStyle>;
  children?: ReactNode;
}

/** A control with the error of its field below it. */
export function FieldFrame({ error, style, showAllErrors = false, errorStyle, children }: FieldFrameProps) {
  return (
    <View style={[stylesBase.frame, style]}>
      <WithError {...useErrorText(error, showAllErrors)} style={[stylesBase.hint, errorStyle]}>
        {children}
      </WithError>
    </View>
  );
}

interface FieldWithErrorProps {
  name: string;
  /** Of the error. */
  style?: StyleProp<TextStyle>;
  children?: ReactNode;
}

/** A control that isn't bound to the form around it, with the error of its field below it. */
export function FieldWithError({ name, style, children }: FieldWithErrorProps) {
  const { getFieldState } = useFormContext();
  const formState = useFormState({ name });
  useDrawnField(name);
  return (
    <WithError {...useErrorText(getFieldState(name, formState).error)} style={style}>
      {children}
    </WithError>
  );
}

/** No text while the error has no message: a field that is only required shows it by its border. */
export function useErrorText(error?: FieldError, showAll = false) {
  const { t } = useTranslation();
  const messages = showAll && error?.types ? Object.values(error.types).flat() : [error?.message];
  const text = messages
    .filter((message) => typeof message === 'string' && message !== '')
    .map((message) => t(String(message)))
    .join(', ');
  return { text, isRepeated: Boolean(error?.types?.[REPEATED_ERROR]) };
}

const stylesBase = StyleSheet.create({
  frame: { width: '100%' },
  hint: { fontSize: 13, marginTop: 4 },
});
