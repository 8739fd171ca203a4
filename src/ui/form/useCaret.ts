import { useRef, useState } from 'react';
import type { TextInputProps } from 'react-native';

/**
 * Keeps the cursor in place when a field formats its text. Otherwise the cursor would jump to the end after an edit in the
 * middle.
 */
export function useCaret(text: string, format: (text: string) => string) {
  const cursor = useRef<number>(undefined);
  const [selection, setSelection] = useState<TextInputProps['selection']>();
  return {
    props: {
      selection,
      onSelectionChange: ({ nativeEvent }) => {
        cursor.current = nativeEvent.selection.end;
        // Releases the selection, so that the player can move the cursor again.
        setSelection(undefined);
      },
    } satisfies TextInputProps,
    /** Call this with the field's new text after each change. */
    handleChange(typed: string) {
      if (format(typed) === typed) return;
      const charactersAfter = text.length - (cursor.current ?? text.length);
      const position = format(typed.slice(0, Math.max(0, typed.length - charactersAfter))).length;
      cursor.current = position;
      setSelection({ start: position, end: position });
    },
  };
}
