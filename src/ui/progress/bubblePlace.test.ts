/*
 * Checks where a bubble 60 wide lands on a track 300 wide, from start to end.
 */
import { placeBubble } from './bubblePlace';

it.each([
  [0.05, { left: 0, arrow: -15 }],
  [0, { left: 0, arrow: -20 }],
  [0.5, { left: 120, arrow: 0 }],
  [1, { left: 240, arrow: 20 }],
])('keeps the bubble within the bar and points at %d of it', (ratio, place) => {
  expect(placeBubble(300, 60, ratio)).toEqual(place);
});
