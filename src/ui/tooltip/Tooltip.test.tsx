/*
 * Tests the tooltip at three levels: the hook that picks a side and remembers it, the calculation
 * that places the bubble and its arrow, and the component as a user presses it.
 */
import { act, fireEvent, renderHook, screen } from '@testing-library/react-native';
import { Text, type View } from 'react-native';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { placeTip, type TooltipPlacement } from './placeTip';
import { Tooltip } from './Tooltip';
import { useTooltip } from './useTooltip';

it.each<[TooltipPlacement, number, TooltipPlacement]>([
  ['top', 89, 'bottom'],
  ['top', 90, 'top'],
  ['left', 10, 'left'],
])('opens on the side "%s" of an anchor at %i on the side "%s"', (placement, top, position) => {
  // Read by the fake anchor at each measurement, so changing it later moves the anchor.
  let y = top;
  const anchor = { current: { measureInWindow: (callback: (x: number, y: number) => void) => callback(0, y) } as View };
  const { result } = renderHook(() => useTooltip(placement, anchor));
  act(() => result.current.handleShowTip());
  expect(result.current).toMatchObject({ showTip: true, position });

  // The position is kept after the first press.
  act(() => result.current.handleHideTip());
  // At 500 there is plenty of room above, so the first row would change from "bottom" to "top" if
  // the side were chosen again.
  y = 500;
  act(() => result.current.handleShowTip());
  expect(result.current.position).toBe(position);
});

const window = { width: 360, height: 640 };
const icon = { width: 16, height: 16 };

// In the second row, the centre 348 would put the bubble at 298, but it is held at 252. The arrow
// would then be at 348 - 252 - 6 = 90 and is limited to 100 - 12 - 4 = 84.
it.each([
  ['beside the middle', { x: 172, y: 300 }, { width: 100, height: 40 }, { side: 'top', x: 130, y: 252, arrow: 44 }],
  ['at the edge', { x: 340, y: 300 }, { width: 100, height: 40 }, { side: 'top', x: 252, y: 252, arrow: 84 }],
  ['under a long text', { x: 172, y: 120 }, { width: 344, height: 200 }, { side: 'bottom', x: 8, y: 144, arrow: 166 }],
])('keeps the bubble in the window: an anchor %s', (_, place, tip, expected) => {
  expect(placeTip('top', { ...place, ...icon }, tip, window)).toEqual(expected);
});

it('closes when its text is pressed, for screen readers that have no back button', () => {
  renderWithProviders(
    <Tooltip content="Paid every week">
      <Text>Cashback</Text>
    </Tooltip>,
  );
  // The press on the child text bubbles up to the tooltip's pressable area.
  fireEvent.press(screen.getByText('Cashback'));
  fireEvent.press(screen.getByText('Paid every week'));
  expect(screen.queryByText('Paid every week')).toBeNull();
});
