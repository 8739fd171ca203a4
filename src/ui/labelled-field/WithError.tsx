import { createContext, type ReactNode, use, useId } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Typography } from '@/ui/typography';

const ErrorContext = createContext<{ id: string; text: string } | undefined>(undefined);

/** Properties of a control that tie it to its field's error: browsers need the error's id, phones its text. */
export function useErrorDescription() {
  const error = use(ErrorContext);
  return error && { 'aria-describedby': error.id, 'aria-invalid': true, accessibilityHint: error.text };
}

interface WithErrorProps {
  text?: string;
  /** Another field shows the same error: screen readers announce it only there. */
  isRepeated?: boolean;
  style?: StyleProp<TextStyle>;
  /** The control. */
  children?: ReactNode;
}

/** A control with the error of its field below it. */
export function WithError({ text, isRepeated = false, style, children }: WithErrorProps) {
  const id = useId();
  return (
    <>
      <ErrorContext value={text ? { id, text } : undefined}>{children}</ErrorContext>
      {/* The live region is there before its text, or some screen readers would miss the first error. */}
      <View aria-live={isRepeated ? 'off' : 'polite'} style={!text && stylesBase.empty}>
        {text ? (
          <Typography id={id} kind="error-500" style={style}>
            {text}
          </Typography>
        ) : null}
      </View>
    </>
  );
}

// Keeps the gap of a column from growing.
const stylesBase = StyleSheet.create({ empty: { position: 'absolute' } });
