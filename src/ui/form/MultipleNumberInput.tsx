import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { useTranslation } from '@/core/i18n/useTranslation';
import { toLatinDigits } from '@/core/locale/toLatinDigits';
import { FieldChainContext } from './FieldChain';
import { Input } from './Input';

interface MultipleNumberInputProps {
  /** Number of cells. */
  fieldsNumber: number;
  onlyNumber?: boolean;
  /** Focuses the first cell. */
  autoFocus?: boolean;
  /** Called with the code after every change. */
  onChange?: (code: string) => void;
  /** Receives a function that clears all cells. */
  cleanCallback?: Ref<() => void>;
}

/** A field for confirmation codes with a cell for each character. Supports pasting the whole code. */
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

  const update = (next: string[]) => {
    latest.current = next;
    setCells(next);
  };
  const change = (next: string[], focused: number) => {
    update(next);
    inputs.current[Math.min(focused, fieldsNumber - 1)]?.focus();
    onChange?.(next.join(''));
  };

  useImperativeHandle(cleanCallback, () => () => {
    update(empty);
    inputs.current[0]?.focus();
  });

  const handleText = (index: number, text: string) => {
    if (!text) return change(replaceCells(latest.current, index, ['']), index);
    const typed = [...toLatinDigits(removeOld(text, latest.current[index]))].filter((character) =>
      onlyNumber ? /\d/.test(character) : character.trim(),
    );
    if (!typed.length) return;
    const cells = latest.current;
    // A complete code has been submitted already, so further typing starts a new one.
    const kept = cells.every(Boolean) ? cells.map((cell, place) => (place < index ? cell : '')) : cells;
    change(replaceCells(kept, index, typed), index + typed.length);
  };
  /** Handles a key that equals the cell's character, which doesn't trigger `onChangeText`. */
  const handleSameKey = (index: number, key: string) => {
    const before = latest.current;
    if (key !== before[index]) return;
    setTimeout(() => {
      if (latest.current === before) handleText(index, key);
    });
  };
  const deleteBefore = (index: number) => {
    if (index > 0 && !latest.current[index]) change(replaceCells(latest.current, index - 1, ['']), index - 1);
  };

  return (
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
              if (nativeEvent.key === 'Backspace') deleteBefore(index);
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

/** Removes the cell's previous character from its new text. */
const removeOld = (text: string, old = '') => (text.length > 1 ? text.replace(old, '') : text);

const replaceCells = (cells: string[], index: number, characters: string[]) =>
  [...cells.slice(0, index), ...characters, ...cells.slice(index + characters.length)].slice(0, cells.length);

const stylesBase = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', height: 40 },
  cell: { flexShrink: 1, width: 32, height: 40, marginHorizontal: '2%', paddingHorizontal: 0, borderRadius: 8 },
  character: { height: 38, textAlign: 'center' },
});
