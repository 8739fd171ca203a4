import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { MultipleNumberInput } from './MultipleNumberInput';

test('a code can be typed, corrected, pasted and cleared', () => {
  const onChange = jest.fn();
  const clean = createRef<() => void>();
  renderWithProviders(<MultipleNumberInput fieldsNumber={4} onChange={onChange} cleanCallback={clean} />);
  const cell = (position: number) => screen.getByLabelText(`Code ${position} / 4`);
  const type = (position: number, text: string) => {
    fireEvent.changeText(cell(position), text);
    return onChange.mock.lastCall?.[0];
  };

  expect(type(1, '1')).toBe('1');
  expect(type(2, 'x')).toBe('1');
  expect(type(2, '２')).toBe('12');
  expect(type(2, '23')).toBe('13');
  fireEvent(cell(3), 'keyPress', { nativeEvent: { key: 'Backspace' } });
  expect(onChange).toHaveBeenLastCalledWith('1');

  // The whole code, pasted over its first digit, and after and before the last digit of a complete code.
  expect(type(1, '1234')).toBe('1234');
  expect(type(4, '48765')).toBe('8765');
  expect(type(4, '45375')).toBe('4537');
  act(() => clean.current?.());
  type(1, '1');
  expect(type(2, '1234')).toBe('1234');

  expect(type(1, '98765')).toBe('9876');
  expect(type(2, '8')).toBe('98');
  act(() => clean.current?.());
  expect(cell(1).props.value).toBe('');
  expect(type(3, '5')).toBe('5');
  expect(cell(1).props.value).toBe('5');
});
