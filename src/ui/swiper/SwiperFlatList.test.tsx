import { act, fireEvent, screen } from '@testing-library/react-native';
import { FlatList, Text } from 'react-native';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { SwiperFlatList } from '.';

jest.useFakeTimers();
const scrollToOffset = jest.spyOn(FlatList.prototype, 'scrollToOffset').mockReturnValue();

/** A list of items 100 points wide, in a viewport of 250 points. */
function renderList(count: number) {
  renderWithProviders(
    <SwiperFlatList
      testID="list"
      data={Array(count).fill(0)}
      componentWidth={100}
      renderItem={() => <Text>Item</Text>}
      withArrowLeft
      withArrowRight
    />,
  );
  fireEvent(screen.getByTestId('list'), 'layout', { nativeEvent: { layout: { width: 250, height: 100 } } });
}

function restAt(x: number) {
  const nativeEvent = { contentOffset: { x, y: 0 }, layoutMeasurement: { width: 250, height: 100 }, contentSize: {} };
  fireEvent.scroll(screen.getByTestId('list'), { nativeEvent });
  act(() => jest.advanceTimersByTime(200));
}

/** Presses an arrow and returns the offset that the list scrolls to. */
function press(arrow: 'Next' | 'Previous') {
  fireEvent.press(screen.getByLabelText(arrow));
  const offset = scrollToOffset.mock.lastCall?.[0].offset ?? 0;
  // Browsers report the end of a scroll twice.
  restAt(offset);
  restAt(offset);
  return offset;
}

const arrows = () => screen.queryAllByRole('button').map((arrow) => arrow.props.accessibilityLabel);

it('scrolls with each press of an arrow until the end is visible', () => {
  renderList(8);
  expect(arrows()).toEqual(['Next']);
  expect([press('Next'), press('Next'), press('Previous')]).toEqual([100, 200, 100]);

  // "Next" shows the first item after the visible ones, "Previous" the last one before them.
  restAt(300);
  expect([press('Next'), press('Next')]).toEqual([500, 550]);
  expect(arrows()).toEqual(['Previous']);
  restAt(300);
  expect([press('Previous'), press('Previous'), press('Previous')]).toEqual([200, 100, 0]);
  expect(arrows()).toEqual(['Next']);
});

it('has no arrows when all items are visible', () => {
  renderList(2);
  expect(arrows()).toEqual([]);
});
