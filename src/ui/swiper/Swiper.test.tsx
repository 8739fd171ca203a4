import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { draw } from '@/testing/draw';
import { CustomPagination, Swiper, SwiperArrow, type SwiperProps, SwiperSlide } from '.';

jest.useFakeTimers();

/** Draws a swiper of slides with these display times, 300 wide. */
function drawSwiper(durations: (number | undefined)[], props?: Partial<SwiperProps>) {
  draw(
    <Swiper width={300} height={100} testID="slides" {...props}>
      {durations.map((duration, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a slide is known by its place
        <SwiperSlide key={index} index={index} duration={duration}>
          <Text>{index}</Text>
        </SwiperSlide>
      ))}
      {null}
    </Swiper>,
  );
}

const at = (pageX: number, pageY = 0, timestamp = 0) => ({ nativeEvent: { pageX, pageY, timestamp, touches: [] } });

/** Whether a finger that moves from 0 to here takes the slides along. */
function wouldDrag(...place: Parameters<typeof at>) {
  const { onStartShouldSetResponderCapture, onMoveShouldSetResponder } = screen.getByTestId('slides').props;
  onStartShouldSetResponderCapture(at(0));
  return onMoveShouldSetResponder(at(...place));
}

it('tells of a drag beyond an end by the same offset, with a minus sign behind the last slide', () => {
  const onProgressChange = jest.fn();
  drawSwiper([undefined], { onProgressChange, loop: true });
  const slides = screen.getByTestId('slides');

  fireEvent(slides, 'responderGrant', at(0));
  for (const x of [-20, -40, 20, 40]) fireEvent(slides, 'responderMove', at(x));

  expect(onProgressChange.mock.calls).toEqual([[-0], [-0], [0], [0]]);
});

it('leaves moves up and down to the page', () => {
  drawSwiper([undefined, undefined]);
  expect(wouldDrag(15, 9)).toBe(true);
  expect(wouldDrag(5, 12)).toBe(false);
});

it('shows each slide for its own time, which stands still under a finger', () => {
  const onSnapToItem = jest.fn();
  drawSwiper([7000, 2000, undefined], { onSnapToItem });
  const slides = screen.getByTestId('slides');
  const shown = () => onSnapToItem.mock.lastCall?.[0];
  const pass = (time: number) => act(() => jest.advanceTimersByTime(time));

  pass(6000);
  fireEvent(slides, 'touchStart', at(0));
  pass(5000);
  expect(shown()).toBe(0);
  fireEvent(slides, 'touchEnd', at(0));
  pass(1500);
  expect(shown()).toBe(1);
  pass(2500);
  expect(shown()).toBe(2);
  pass(60_000);
  expect(shown()).toBe(2);
});

it('doesn’t pass over the slide that the player swiped to as the time of the last one ran out', () => {
  const onSnapToItem = jest.fn();
  drawSwiper([2000, 5000, 5000], { onSnapToItem });
  const slides = screen.getByTestId('slides');
  act(() => jest.advanceTimersByTime(1900));
  fireEvent(slides, 'responderGrant', at(0));
  fireEvent(slides, 'responderMove', at(-200, 0, 300));
  fireEvent(slides, 'responderRelease', at(-200, 0, 600));
  // React learns of the new slide between the two.
  for (const time of [500, 1500]) act(() => jest.advanceTimersByTime(time));
  expect(onSnapToItem).toHaveBeenLastCalledWith(1);
});

it('marks a slide as active as soon as it is asked for, and hides the arrow that leads nowhere', () => {
  drawSwiper([undefined, undefined, undefined], {
    pagination: true,
    loop: true,
    leftArrow: <SwiperArrow />,
    rightArrow: <SwiperArrow direction="right" />,
  });
  expect(screen.queryByLabelText('Previous')).toBeNull();

  fireEvent.press(screen.getByLabelText('3 / 3'));
  expect(screen.getByLabelText('3 / 3').props.accessibilityState.selected).toBe(true);
  expect(screen.queryByLabelText('Next')).toBeNull();
  expect(screen.getByLabelText('Previous')).toBeTruthy();
});

it('has nothing but its slide when there is only one', () => {
  drawSwiper([undefined], {
    pagination: true,
    rightArrow: <SwiperArrow direction="right" />,
    customPagination: <CustomPagination width={300} />,
  });
  expect(screen.queryAllByRole('button')).toEqual([]);
});

it('draws the dots smaller the further they are from the active one', () => {
  drawSwiper(Array(9).fill(undefined), { pagination: true });
  fireEvent.press(screen.getByLabelText('5 / 9'));
  const sizes = screen.getAllByTestId('dot').map(({ props }) => props.style[1].width);
  expect(sizes).toEqual([2, 2, 5, 8, 8, 8, 5, 2, 2]);
});
