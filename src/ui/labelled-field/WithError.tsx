import { createContext, type ReactNode, useContext, useId } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { useEffectOn } from '@/core/useEffectOn';
import { revealError } from '@/platform/keyboard';
import { LiveRegion } from '@/ui/feedback';
import { Typography } from '@/ui/typography';

const ErrorContext = createContext<{ id: string; text: string } | undefined>(undefined);

/** Accessibility props that connect a control to its field's error: by id in a browser, as a hint on a phone. */
export function useErrorDescription() {
  const error = useContext(ErrorContext);
  return error && { 'aria-describedby': error.id, 'aria-invalid': true, accessibilityHint: error.text };
}

interface WithErrorProps {
  text?: string;
  /** Set if another field shows the same error, so that screen readers announce it only once. */
  isRepeated?: boolean;
  isErrorAbove?: boolean;
  style?: StyleProp<TextStyle>;
  children?: ReactNode;
}

/** A control with an error message. */
export function WithError({ text, isRepeated = false, isErrorAbove = false, style, children }: WithErrorProps) {
  const id = useId();
  useEffectOn(() => text && revealError(id), text);
  const message = (
    <LiveRegion isSilent={isRepeated}>
      {text ? (
        <Typography id={id} kind="error-500" style={style}>
          {text}
        </Typography>
      ) : null}
    </LiveRegion>
  );
  return (
    <>
      {isErrorAbove && message}
      <ErrorContext value={text ? { id, text } : undefined}>{children}</ErrorContext>
      {!isErrorAbove && message}
    </>
  );
}
