import type { ReactNode } from 'react';
import { type FieldError, useFormContext, useFormState } from 'react-hook-form';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/core/i18n/useTranslation';
import { Typography } from '@/ui/typography';
import { useDrawnField } from './fieldErrors';

export interface FieldFrameProps {
  error?: FieldError;
  style?: StyleProp<ViewStyle>;
  showAllErrors?: boolean;
  errorStyle?: StyleProp<TextStyle>;
  children?: ReactNode;
}

/** A control, and under it what is wrong with its field. */
export function FieldFrame({ error, style, showAllErrors, errorStyle, children }: FieldFrameProps) {
  return (
    <View style={[stylesBase.frame, style]}>
      {children}
      <ErrorLine error={error} showAll={showAllErrors} style={[stylesBase.hint, errorStyle]} />
    </View>
  );
}

interface FieldErrorLineProps {
  name: string;
  style?: StyleProp<TextStyle>;
}

/** What is wrong with a field of the form around it, for a control that isn't bound to the form. */
export function FieldErrorLine({ name, style }: FieldErrorLineProps) {
  const { getFieldState } = useFormContext();
  const formState = useFormState({ name });
  useDrawnField(name);
  return <ErrorLine error={getFieldState(name, formState).error} style={style} />;
}

interface ErrorLineProps {
  error?: FieldError;
  showAll?: boolean;
  style?: StyleProp<TextStyle>;
}

/** Nothing while the error has no message: a field that is only required shows it by its border. */
export function ErrorLine({ error, showAll = false, style }: ErrorLineProps) {
  const { t } = useTranslation();
  const messages = showAll && error?.types ? Object.values(error.types).flat() : [error?.message];
  const text = messages
    .filter((message) => typeof message === 'string' && message !== '')
    .map((message) => t(String(message)))
    .join(', ');
  if (!text) return null;
  return (
    <Typography kind="error-500" aria-live="polite" style={style}>
      {text}
    </Typography>
  );
}

const stylesBase = StyleSheet.create({
  frame: { width: '100%' },
  hint: { fontSize: 13, marginTop: 4 },
});
