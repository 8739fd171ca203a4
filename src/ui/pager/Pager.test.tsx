/*
 * Checks the page items for short, long and out-of-range cases, then the pager itself: it follows
 * its prop, remembers pressed pages, and reports only pages that exist.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { generatePaginationItems, Pager } from '.';

test.each([
  [0, 1, ''],
  [1, 1, '1'],
  [2, 2, '1 2'],
  [3, 1, '1 2 3'],
  [7, 4, '1 2 3 4 5 6 7'],
  [8, 4, '1 2 3 4 5 ... 8'],
  [8, 5, '1 ... 4 5 6 7 8'],
  [10, 5, '1 ... 4 5 6 ... 10'],
  [10, 11, '1 ... 6 7 8 9 10'],
  [20, 0, '1 2 3 4 5 ... 20'],
])('of %i pages, on page %i', (count, page, items) => {
  // For 10 pages on page 5, the middle runs from min(4, 6) = 4 to min(6, 8) = 6, which leaves a
  // gap on both sides.
  expect(generatePaginationItems({ count, page }).join(' ')).toBe(items);
});

const current = () => screen.getAllByRole('button', { selected: true }).map(({ props }) => props.accessibilityLabel);

test('follows the activePage prop, and calls onChange only for existing pages', () => {
  const onChange = jest.fn();
  const pager = (activePage: number) => <Pager numeric pageCount={5} activePage={activePage} onChange={onChange} />;
  renderWithProviders(pager(1));
  // On page 1 this arrow stands for page 0, so the press must have no effect.
  fireEvent.press(screen.getByLabelText('Previous page'));
  expect(onChange).not.toHaveBeenCalled();

  fireEvent.press(screen.getByLabelText('Next page'));
  expect(onChange.mock.calls).toEqual([[2]]);
  expect(current()).toEqual(['Page 2']);

  // A new prop value replaces the page chosen by the press, and the parent isn't told about its
  // own change.
  screen.rerender(pager(4));
  expect(current()).toEqual(['Page 4']);
  expect(onChange).toHaveBeenCalledTimes(1);
});

test('the select shows the page selected with the arrows', () => {
  const onChange = jest.fn();
  renderWithProviders(<Pager select pageCount={9} activePage={4} userPage={7} onChange={onChange} />);
  fireEvent.press(screen.getByLabelText('Next page'));
  // The prop is still 4, so a 5 here comes from the pager's own state.
  expect(screen.getByRole('combobox').props.accessibilityLabel).toBe('Page: 5');
  fireEvent.press(screen.getByRole('combobox'));
  fireEvent.press(screen.getByText('8'));
  expect(screen.getByRole('combobox').props.accessibilityLabel).toBe('Page: 8');
  expect(onChange.mock.calls).toEqual([[5], [8]]);
});

test('renders nothing for a single page', () => {
  renderWithProviders(<Pager numeric pageCount={1} />);
  expect(screen.toJSON()).toBeNull();
});
