import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { useTranslation } from '@/core/i18n/useTranslation';
import { toLatinDigits } from '@/core/locale/toLatinDigits';
import { FieldChainContext } from './FieldChain';
import { Input } from './Input';

interface MultipleNumberInputProps {
  /** The number of cells. */
  fieldsNumber: number;
  onlyNumber?: boolean;
  /** The first cell takes the cursor. */
  autoFocus?: boolean;
  /** Gets the code typed so far after every change. */
  onChange?: (code: string) => void;
  /** Gets a function that empties all cells. */
  cleanCallback?: Ref<() => void>;
}

/** A confirmation code, one character in each cell. A pasted code fills them all. */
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
  // A fast typist is ahead of the next drawing.
  const latest = useRef(cells);
  const inputs = useRef<(TextInput | null)[]>([]);

  const show = (next: string[]) => {
    latest.current = next;
    setCells(next);
  };
  const change = (next: string[], focused: number) => {
    show(next);
    inputs.current[Math.min(focused, fieldsNumber - 1)]?.focus();
    onChange?.(next.join(''));
  };

  useImperativeHandle(cleanCallback, () => () => {
    show(empty);
    inputs.current[0]?.focus();
  });

  const type = (index: number, text: string) => {
    if (!text) return change(put(latest.current, index, ['']), index);
    const typed = [...toLatinDigits(withoutOnce(text, latest.current[index]))].filter((character) =>
      onlyNumber ? /\d/.test(character) : character.trim(),
    );
    if (!typed.length) return;
    const cells = latest.current;
    // A whole code is sent already, so whoever types again means another one.
    const kept = cells.every(Boolean) ? cells.map((cell, place) => (place < index ? cell : '')) : cells;
    change(put(kept, index, typed), index + typed.length);
  };
  /** The character that stands in a cell already changes no text, and yet it was typed. */
  const typeAgain = (index: number, key: string) => {
    const before = latest.current;
    if (key !== before[index]) return;
    setTimeout(() => {
      if (latest.current === before) type(index, key);
    });
  };
  const deleteBefore = (index: number) => {
    if (index > 0 && !latest.current[index]) change(put(latest.current, index - 1, ['']), index - 1);
  };

  return (
    <FieldChainContext value={undefined}>
      <View style={stylesBase.row}>
        {cells.map((character, index) => (
          <Input
            // biome-ignore lint/suspicious/noArrayIndexKey: a cell is its place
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
            onChangeText={(text) => type(index, text)}
            onKeyPress={({ nativeEvent }) => {
              if (nativeEvent.key === 'Backspace') deleteBefore(index);
              else typeAgain(index, nativeEvent.key);
            }}
            styleWrap={stylesBase.cell}
            style={stylesBase.character}
          />
        ))}
      </View>
    </FieldChainContext>
  );
}

/** What was typed beside the character that stood in the cell. */
const withoutOnce = (text: string, old = '') => (text.length > 1 ? text.replace(old, '') : text);

const put = (cells: string[], index: number, characters: string[]) =>
  [...cells.slice(0, index), ...characters, ...cells.slice(index + characters.length)].slice(0, cells.length);

const stylesBase = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', height: 40 },
  cell: { flexShrink: 1, width: 32, height: 40, marginHorizontal: '2%', paddingHorizontal: 0, borderRadius: 8 },
  character: { height: 38, textAlign: 'center' },
});
