import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { type PanGesture, State } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { CustomPagination, Swiper, SwiperArrow, type SwiperProps, SwiperSlide } from '.';

jest.useFakeTimers();

/** Renders a swiper 300 points wide, with one slide for each display time. */
function renderSwiper(durations: (number | undefined)[], props?: Partial<SwiperProps>) {
  renderWithProviders(
    <Swiper width={300} height={100} testID="slides" {...props}>
      {durations.map((duration, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: slides have no ids
        <SwiperSlide key={index} index={index} duration={duration}>
          <Text>{index}</Text>
        </SwiperSlide>
      ))}
      {null}
    </Swiper>,
  );
}

const finger = { nativeEvent: { touches: [] } };

/** Drags over these positions, and lifts the finger unless `isLifted` is false. */
const drag = (positions: number[], isLifted = true) =>
  act(() =>
    fireGestureHandler<PanGesture>(getByGestureTestId('slides'), [
      { state: State.BEGAN },
      { state: State.ACTIVE },
      ...positions.map((translationX) => ({ state: State.ACTIVE, translationX })),
      ...(isLifted ? [{ state: State.END, velocityX: 0 }] : []),
    ]),
  );

it('reports the same offset for drags beyond both ends, negative after the last slide', () => {
  const onProgressChange = jest.fn();
  renderSwiper([undefined], { onProgressChange, loop: true });
  drag([-20, -40, 20, 40], false);

  expect(onProgressChange.mock.calls).toEqual([[-0], [-0], [0], [0]]);
});

it('ignores vertical gestures, so that the page can scroll', () => {
  renderSwiper([undefined, undefined]);
  expect(getByGestureTestId('slides').config).toMatchObject({
    activeOffsetXStart: -10,
    activeOffsetXEnd: 10,
    failOffsetYStart: -10,
    failOffsetYEnd: 10,
  });
});

it('shows each slide for its own time, which pauses under a finger', () => {
  const onSnapToItem = jest.fn();
  renderSwiper([7000, 2000, undefined], { onSnapToItem });
  const slides = screen.getByTestId('slides');
  const shown = () => onSnapToItem.mock.lastCall?.[0];
  const pass = (time: number) => act(() => jest.advanceTimersByTime(time));

  pass(6000);
  fireEvent(slides, 'touchStart', finger);
  pass(5000);
  expect(shown()).toBe(0);
  fireEvent(slides, 'touchEnd', finger);
  pass(1500);
  expect(shown()).toBe(1);
  pass(2500);
  expect(shown()).toBe(2);
  pass(60_000);
  expect(shown()).toBe(2);
});

it('doesn’t skip a slide if the player swipes to it just when the previous one’s time ends', () => {
  const onSnapToItem = jest.fn();
  renderSwiper([2000, 5000, 5000], { onSnapToItem });
  act(() => jest.advanceTimersByTime(1900));
  fireEvent(screen.getByTestId('slides'), 'touchStart', finger);
  drag([-200]);
  // React renders the new slide between the two events.
  for (const time of [500, 1500]) act(() => jest.advanceTimersByTime(time));
  expect(onSnapToItem).toHaveBeenLastCalledWith(1);
});

it('continues the progress bar of a slide when the phone is rotated', () => {
  const renderSlides = (width: number) => (
    <Swiper width={width} customPagination={<CustomPagination width={width} />}>
      <SwiperSlide index={0} duration={4000} />
      <SwiperSlide index={1} duration={4000} />
    </Swiper>
  );
  const { rerender } = renderWithProviders(renderSlides(400));
  act(() => jest.advanceTimersByTime(3000));
  rerender(renderSlides(800));
  // A quarter of the segment, which is now 400 points wide, is still empty.
  expect(JSON.stringify(screen.toJSON())).toContain('"translateX":-100}');
});

it('marks a slide as active as soon as it is selected, and hides arrows at the ends', () => {
  renderSwiper([undefined, undefined, undefined], {
    pagination: true,
    loop: true,
    leftArrow: <SwiperArrow />,
    rightArrow: <SwiperArrow direction="right" />,
  });
  expect(screen.queryByLabelText('Previous')).toBeNull();
  screen.getByLabelText('Next');

  fireEvent.press(screen.getByLabelText('3 / 3'));
  expect(screen.getByLabelText('3 / 3').props.accessibilityState.selected).toBe(true);
  expect(screen.queryByLabelText('Next')).toBeNull();
  expect(screen.getByLabelText('Previous')).toBeTruthy();
});

it('starts at the given slide, or at the last one if that slide is gone', () => {
  const onSnapToItem = jest.fn();
  renderSwiper([undefined, undefined, undefined], { startIndex: 4, pagination: true, onSnapToItem });
  expect(screen.getByLabelText('3 / 3').props.accessibilityState.selected).toBe(true);
  fireEvent.press(screen.getByLabelText('2 / 3'));
  act(() => jest.runAllTimers());
  expect(onSnapToItem.mock.calls).toEqual([[2], [1]]);
});

it('renders only the slides near the current one', () => {
  renderSwiper(Array(1000).fill(undefined), { loop: true, pagination: true });
  const shown = () => screen.getAllByText(/^\d+$/).map(({ props }) => Number(props.children));
  expect(shown()).toEqual(expect.arrayContaining([0, 1, 2, 998, 999]));
  expect(shown().length).toBeLessThan(30);

  fireEvent.press(screen.getByLabelText('20 / 1000'));
  act(() => jest.runOnlyPendingTimers());
  expect(shown()).toEqual(expect.arrayContaining([18, 19, 20]));
  expect(shown().length).toBeLessThan(30);
});

it('has no controls with a single slide', () => {
  renderSwiper([undefined], {
    pagination: true,
    rightArrow: <SwiperArrow direction="right" />,
    customPagination: <CustomPagination width={300} />,
  });
  expect(screen.queryAllByRole('button')).toEqual([]);
});

it('renders dots smaller with their distance from the active one', () => {
  renderSwiper(Array(9).fill(undefined), { pagination: true });
  fireEvent.press(screen.getByLabelText('5 / 9'));
  const sizes = screen.getAllByTestId('dot').map(({ props }) => props.style[1].width);
  expect(sizes).toEqual([2, 2, 5, 8, 8, 8, 5, 2, 2]);
});
