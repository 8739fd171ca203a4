import { act, fireEvent, screen } from '@testing-library/react-native';
import { FlatList, Text } from 'react-native';
import { draw } from '@/testing/draw';
import { SwiperFlatList } from '.';

jest.useFakeTimers();
const scrollToOffset = jest.spyOn(FlatList.prototype, 'scrollToOffset').mockReturnValue();

/** A row of items 100 wide, of which 250 points show. */
function drawList(count: number) {
  draw(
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

/** Where the list is when it has obeyed an arrow. */
function press(arrow: 'Next' | 'Previous') {
  fireEvent.press(screen.getByLabelText(arrow));
  const offset = scrollToOffset.mock.lastCall?.[0].offset ?? 0;
  // A browser tells of the end of a scroll twice.
  restAt(offset);
  restAt(offset);
  return offset;
}

const arrows = () => screen.queryAllByRole('button').map((arrow) => arrow.props.accessibilityLabel);

it('moves at each press of an arrow, until its end is in view', () => {
  drawList(8);
  expect(arrows()).toEqual(['Next']);
  expect([press('Next'), press('Next'), press('Previous')]).toEqual([100, 200, 100]);

  // The next item is the one behind those that show, the previous one stands before them.
  restAt(300);
  expect([press('Next'), press('Next')]).toEqual([500, 550]);
  expect(arrows()).toEqual(['Previous']);
  restAt(300);
  expect([press('Previous'), press('Previous'), press('Previous')]).toEqual([200, 100, 0]);
  expect(arrows()).toEqual(['Next']);
});

it('has no arrows when all of it shows', () => {
  drawList(2);
  expect(arrows()).toEqual([]);
});
