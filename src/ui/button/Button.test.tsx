import { act, fireEvent, screen } from '@testing-library/react-native';
import { THEME } from '@themes/94';
import { StyleSheet } from 'react-native';
import { renderWithProviders } from '@/testing/renderWithProviders';
import type { ColorToken } from '@/ui/theme';
import { Button, type ButtonKind, ButtonText } from '.';

const { colors } = THEME;
const lookOf = (role: 'button') => StyleSheet.flatten(screen.getByRole(role).props.style);

type Look = [fill: ColorToken | undefined, border: ColorToken | 'transparent'];

test.each<[ButtonKind, Look, Look, Look]>([
  // kind, default, active, disabled
  [
    'primary1',
    ['brand-color-1-500', 'brand-color-1-500'],
    ['brand-color-1-600', 'brand-color-1-600'],
    ['brand-color-1-300', 'brand-color-1-300'],
  ],
  [
    'primary2',
    ['brand-color-2-500', 'brand-color-2-500'],
    ['brand-color-2-600', 'brand-color-2-600'],
    ['brand-color-2-300', 'brand-color-2-300'],
  ],
  ['secondary1', [undefined, 'brand-color-2-500'], [undefined, 'brand-color-2-600'], [undefined, 'brand-color-2-300']],
  ['secondary2', [undefined, 'secondary-17'], ['secondary-17', 'secondary-17'], [undefined, 'primary-1-300']],
  ['link', [undefined, 'transparent'], [undefined, 'transparent'], [undefined, 'transparent']],
  [
    'icon-text',
    ['primary-1-100', 'primary-1-100'],
    ['primary-1-100', 'primary-1-100'],
    ['primary-1-100', 'primary-1-100'],
  ],
  [
    'action',
    ['primary-1-100', 'primary-1-100'],
    ['primary-1-100', 'brand-color-2-500'],
    ['primary-1-100', 'primary-1-100'],
  ],
])('a button of kind %s shows its state', (kind, ...looks) => {
  const states = [{}, { active: true }, { disabled: true }];
  renderWithProviders(<Button kind={kind} text="Play" />);
  for (const [index, state] of states.entries()) {
    screen.rerender(<Button kind={kind} text="Play" {...state} />);
    const [fill, border] = looks[index] as Look;
    expect(lookOf('button')).toMatchObject({ borderColor: border === 'transparent' ? border : colors[border] });
    expect(lookOf('button').backgroundColor).toBe(fill && colors[fill]);
  }
});

test('disabled colours win over active ones, and presses are ignored', () => {
  const onPress = jest.fn();
  renderWithProviders(<Button kind="primary1" text="Play" active disabled onPress={onPress} />);
  expect(lookOf('button').backgroundColor).toBe(colors['brand-color-1-300']);
  fireEvent.press(screen.getByRole('button'));
  expect(onPress).not.toHaveBeenCalled();
});

test('with `once`, only the first press calls the handler', () => {
  const onPress = jest.fn();
  renderWithProviders(<Button once text="Buy" onPress={onPress} />);
  fireEvent.press(screen.getByRole('button'));
  fireEvent.press(screen.getByRole('button'));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('shows a spinner while the handler’s promise is pending, and ignores further presses', async () => {
  jest.useFakeTimers();
  let end = () => {};
  const onPress = jest.fn(() => new Promise<void>((resolve) => (end = resolve)));
  renderWithProviders(<Button text="Save" onPress={onPress} />);
  const press = () => fireEvent.press(screen.getByRole('button'));
  press();
  act(() => jest.advanceTimersByTime(200));
  press();
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(screen.getByRole('button', { busy: true })).toBeTruthy();

  await act(async () => end());
  expect(screen.queryByRole('button', { busy: true })).toBeNull();
  press();
  expect(onPress).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});

test('a text replaces the children, unless it is empty', () => {
  const child = 'Child';
  const children = <ButtonText>{child}</ButtonText>;
  renderWithProviders(<Button text="Text">{children}</Button>);
  expect(screen.queryByText(child)).toBeNull();
  screen.rerender(<Button text="">{children}</Button>);
  expect(screen.getByText(child)).toBeTruthy();
});

test('the size gives height and corners, and the style prop overrides both', () => {
  renderWithProviders(<Button size="l" text="Play" />);
  expect(lookOf('button')).toMatchObject({ minHeight: 48, borderRadius: 40 });
  screen.rerender(<Button size="s" text="Play" style={{ minHeight: 30 }} />);
  expect(lookOf('button')).toMatchObject({ minHeight: 30, borderRadius: THEME.borderRadius.button });
});
