import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { toLatinDigits } from '@/core/language/toLatinDigits';
import { useTranslation } from '@/core/language/useTranslation';
import { FieldChainContext } from './FieldChain';
import { Input } from './Input';

interface MultipleNumberInputProps {
  fieldsNumber: number;
  onlyNumber?: boolean;
  autoFocus?: boolean;
  onChange?: (code: string) => void;
  /** Receives a function that clears all cells. */
  cleanCallback?: Ref<() => void>;
}

/** A field for confirmation codes with a cell for each character. */
export function MultipleNumberInput({
  fieldsNumber,
  onlyNumber = true,
  autoFocus = false,
  onChange,
  cleanCallback,
}: MultipleNumberInputProps) {
  const { t } = useTranslation();
  const empty = Array<string>(fieldsNumber).fill('');
  const [cells, setCells] = useState(empty);
  // The current cells, since fast typing can be ahead of React's next render.
  const latest = useRef(cells);
  const inputs = useRef<(TextInput | null)[]>([]);

  const updateCells = (next: string[]) => {
    latest.current = next;
    setCells(next);
  };
  const changeCode = (next: string[], focusedIndex: number) => {
    updateCells(next);
    inputs.current[Math.min(focusedIndex, fieldsNumber - 1)]?.focus();
    onChange?.(next.join(''));
  };

  useImperativeHandle(cleanCallback, () => () => {
    updateCells(empty);
    inputs.current[0]?.focus();
  });

  const parse = (text: string) =>
    [...toLatinDigits(text)].filter((character) => (onlyNumber ? /\d/.test(character) : character.trim()));
  const handleText = (index: number, text: string) => {
    const current = latest.current;
    if (!text) return changeCode(replaceCells(current, index, ['']), index);
    const characters = parse(removePrevious(text, current[index]));
    // A pasted code fills all cells. In a cell with a "7", it can arrive as "7123456": then `characters` is the code.
    const code = [parse(text), characters].find(({ length }) => length === fieldsNumber);
    if (code) return changeCode(code, fieldsNumber);
    if (!characters.length) return;
    // In an empty cell, typing fills the first empty cell.
    const start = current[index] ? index : current.indexOf('');
    // Typing in a complete code clears the cells to the right. Otherwise each digit would complete and submit a code.
    const isComplete = current.every(Boolean);
    const remaining = isComplete ? current.map((cell, cellIndex) => (cellIndex < index ? cell : '')) : current;
    changeCode(replaceCells(remaining, start, characters), start + characters.length);
  };
  /** `onChangeText` may not be called when the player types the character that the cell already has. */
  const handleSameKey = (index: number, key: string) => {
    const before = latest.current;
    if (key !== before[index]) return;
    setTimeout(() => {
      const wasHandled = latest.current !== before;
      if (!wasHandled) handleText(index, key);
    });
  };
  const handleBackspace = (index: number) => {
    if (index > 0 && !latest.current[index]) changeCode(replaceCells(latest.current, index - 1, ['']), index - 1);
  };

  return (
    // The cells move the focus themselves, so the form doesn't connect them by the keyboard's "next" button.
    <FieldChainContext value={undefined}>
      <View style={stylesBase.row}>
        {cells.map((character, index) => (
          <Input
            // biome-ignore lint/suspicious/noArrayIndexKey: cells have no ids
            key={index}
            ref={(input) => {
              inputs.current[index] = input;
            }}
            accessibilityLabel={`${t('Code')} ${index + 1} / ${fieldsNumber}`}
            autoFocus={autoFocus && index === 0}
            autoComplete={index === 0 ? 'one-time-code' : 'off'}
            autoCapitalize="none"
            autoCorrect={false}
            keyboardType={onlyNumber ? 'number-pad' : 'default'}
            selectTextOnFocus
            value={character}
            onChangeText={(text) => handleText(index, text)}
            onKeyPress={({ nativeEvent }) => {
              if (nativeEvent.key === 'Backspace') handleBackspace(index);
              else handleSameKey(index, nativeEvent.key);
            }}
            styleWrap={stylesBase.cell}
            style={stylesBase.character}
          />
        ))}
      </View>
    </FieldChainContext>
  );
}

/** Removes the cell's previous character, which is before or after the new ones, unless they have replaced it. */
function removePrevious(text: string, previous = '') {
  if (text.length === 1) return text;
  if (text.startsWith(previous)) return text.slice(previous.length);
  return text.endsWith(previous) ? text.slice(0, -previous.length) : text;
}

const replaceCells = (cells: string[], index: number, characters: string[]) =>
  [...cells.slice(0, index), ...characters, ...cells.slice(index + characters.length)].slice(0, cells.length);

const stylesBase = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', height: 40 },
  cell: { flexShrink: 1, width: 32, height: 40, marginHorizontal: '2%', paddingHorizontal: 0, borderRadius: 8 },
  character: { height: 38, textAlign: 'center' },
});
