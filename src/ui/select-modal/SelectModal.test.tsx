/*
 * Checks the dropdown's placement with plain numbers, then the whole select through its rendered
 * field and rows.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { SelectModal } from '.';
import { placeDropdown } from './placeDropdown';

const UNDER = { x: 0, y: 40 };

// The container is 800 high and the margin 32. At `y` 650 the dropdown starts at 690, and the 78
// left below hold two rows of 24. At 670 only 58 are left, less than the 72 of all options, which
// do fit above, so it opens there with its top at 670 - 175 = 495.
test.each([
  ['far from the bottom', 100, 720, UNDER, { top: 140, height: 175, isAbove: false }],
  ['with less room', 650, 720, UNDER, { top: 690, height: 78, isAbove: false }],
  ['with room for two of three rows', 670, 72, UNDER, { top: 495, height: 175, isAbove: true }],
  ['with room for less than two rows', 700, 720, UNDER, { top: 525, height: 175, isAbove: true }],
  ['over its field', 740, 720, { x: 10, y: 4 }, { top: 601, height: 175, isAbove: true }],
])('the dropdown of a field %s', (_, y, contentHeight, offset, place) => {
  expect(placeDropdown({ x: 20, y, width: 300 }, 800, { offset, maxHeight: 175, contentHeight })).toEqual({
    left: 20 + offset.x,
    width: 300,
    ...place,
  });
});

/**
 * Values differ from labels ('Ca' for 'Canada'), so a mix-up of the two would show.
 */
const options = ['Brazil', 'Canada', 'Japan'].map((label) => ({ label, value: label.slice(0, 2) }));

test('selecting an option closes the dropdown and updates the field', () => {
  const calls: unknown[] = [];
  const note =
    (name: string) =>
    (...values: unknown[]) =>
      calls.push([name, ...values]);
  const select = (activeOption?: string) => (
    <SelectModal
      options={options}
      activeOption={activeOption}
      onFocus={note('focus')}
      onBlur={note('blur')}
      onChange={note('change')}
    />
  );
  renderWithProviders(select());
  fireEvent.press(screen.getByText('placeholder'));
  fireEvent.press(screen.getByText('Canada'));
  // The change comes before the blur, since a row reports its option before it closes the
  // dropdown.
  expect(calls).toEqual([['focus'], ['change', 'Canada', 'Ca'], ['blur']]);
  expect(screen.queryByText('Brazil')).toBeNull();

  // A later `activeOption` doesn't replace the user's choice.
  screen.rerender(select('Japan'));
  expect(screen.getByRole('combobox').props.accessibilityLabel).toBe('Canada');
});

test('a disabled select stays closed', () => {
  renderWithProviders(<SelectModal options={options} activeOption="Japan" disabled />);
  fireEvent.press(screen.getByRole('combobox'));
  expect(screen.queryByText('Brazil')).toBeNull();
});
