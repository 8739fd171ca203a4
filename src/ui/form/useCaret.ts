import { useRef, useState } from 'react';
import type { TextInputProps } from 'react-native';

/** Keeps the caret in place when a field formats its text. Otherwise, the caret would jump to the end. */
export function useCaret(text: string, format: (text: string) => string) {
  const caret = useRef<number>(undefined);
  const [selection, setSelection] = useState<TextInputProps['selection']>();
  return {
    props: {
      selection,
      onSelectionChange: ({ nativeEvent }) => {
        caret.current = nativeEvent.selection.end;
        // Releases the selection, so that the player can move the caret again.
        setSelection(undefined);
      },
    } satisfies TextInputProps,
    handleChange(typed: string) {
      if (format(typed) === typed) return;
      // The selection event comes later, so `caret` is still that of the old `text`. Its distance from the end is also
      // right for the new text, since an edit doesn't change the characters after the caret.
      const charactersAfter = text.length - (caret.current ?? text.length);
      const typedBefore = typed.slice(0, Math.max(0, typed.length - charactersAfter));
      const position = format(typedBefore).length;
      caret.current = position;
      setSelection({ start: position, end: position });
    },
  };
}
