import { useRef, useState } from 'react';
import type { TextInputProps } from 'react-native';

/**
 * Keeps the cursor where the player types, though a field writes the text in a form of its own: without this a
 * correction in the middle would send the cursor to the end, and the next character with it.
 */
export function useCaret(shown: string, format: (text: string) => string) {
  const end = useRef<number>(undefined);
  const [selection, setSelection] = useState<TextInputProps['selection']>();
  return {
    props: {
      selection,
      onSelectionChange: ({ nativeEvent }) => {
        end.current = nativeEvent.selection.end;
        // From here on it is the player's again.
        setSelection(undefined);
      },
    } satisfies TextInputProps,
    /** To be called with what the field holds after a change. */
    follow(typed: string) {
      if (format(typed) === typed) return;
      const behind = shown.length - (end.current ?? shown.length);
      const place = format(typed.slice(0, Math.max(0, typed.length - behind))).length;
      end.current = place;
      setSelection({ start: place, end: place });
    },
  };
}
