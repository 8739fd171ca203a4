import type { ReactNode } from 'react';
import { type FieldError, useFormContext, useFormState } from 'react-hook-form';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/core/language/useTranslation';
import { WithError } from '@/ui/labelled-field';
import { REPEATED_ERROR, useRenderedField } from './fieldErrors';

export interface FieldFrameProps {
  error?: FieldError;
  style?: StyleProp<ViewStyle>;
  showAllErrors?: boolean;
  errorStyle?: StyleProp<TextStyle>;
  children?: ReactNode;
}

/** A form control with its error message below. */
export function FieldFrame({ error, style, showAllErrors = false, errorStyle, children }: FieldFrameProps) {
  return (
    <View style={[stylesBase.frame, style]}>
      <WithError {...useErrorProps(error, showAllErrors)} style={[stylesBase.message, errorStyle]}>
        {children}
      </WithError>
    </View>
  );
}

interface FieldWithErrorProps {
  name: string;
  isErrorAbove?: boolean;
  style?: StyleProp<TextStyle>;
  children?: ReactNode;
}

/** Adds the error message of a form field to controls that don't show it themselves. */
export function FieldWithError({ name, isErrorAbove, style, children }: FieldWithErrorProps) {
  const { getFieldState } = useFormContext();
  const formState = useFormState({ name });
  // Otherwise the server's errors for this field would appear as a notice.
  useRenderedField(name);
  return (
    <WithError {...useErrorProps(getFieldState(name, formState).error)} isErrorAbove={isErrorAbove} style={style}>
      {children}
    </WithError>
  );
}

/** The returned `text` is empty for errors that only colour the field's border. */
export function useErrorProps(error?: FieldError, showAll = false) {
  const { t } = useTranslation();
  const messages = showAll && error?.types ? Object.values(error.types).flat() : [error?.message];
  const text = messages
    .filter((message) => typeof message === 'string' && message !== '')
    .map((message) => t(String(message)))
    .join(', ');
  const isRepeated = Boolean(error?.types?.[REPEATED_ERROR]);
  return { text, isRepeated };
}

const stylesBase = StyleSheet.create({
  frame: { width: '100%' },
  message: { fontSize: 13, marginTop: 4 },
});
