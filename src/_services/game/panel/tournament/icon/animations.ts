import type { AnimationDescription, Step } from './useAnimation';

// `stretch` animates a size and `shift` a position. After a second, both go back.
const stretch = (from: number, to: number): Step[] => [
  { start: from, end: to, delay: 500, duration: 500 },
  { end: from, delay: 1000, duration: 500 },
];
const shift = (by: number): Step[] => [
  { on: by, delay: 500, duration: 500 },
  { on: 0, delay: 1000, duration: 500 },
];

/** The banner around the cup expands over all tab icons. */
export const CupIconContainerAnimation = (
  iconPosition: { left: number; top: number },
  window: { width: number; height: number },
  isLandscape: boolean,
): AnimationDescription => ({
  // Its edges start 8 px outside the icon, and end 8 px inside the window (32 px at the bottom).
  resize: isLandscape ? { height: stretch(40, window.height - 40) } : { width: stretch(40, window.width - 16) },
  move: isLandscape ? { down: shift(16 - iconPosition.top) } : { right: shift(16 - iconPosition.left) },
  opacity: [
    { on: 1, duration: 500 },
    { on: 0, delay: 2500, duration: 500 },
  ],
});

export const CupIconAnimation: AnimationDescription = {
  rotate: [
    { start: '0deg', end: '20deg', duration: 150 },
    { end: '-20deg', duration: 300 },
    { end: '0deg', duration: 150 },
    { end: '-20deg', duration: 300 },
    { end: '0deg', duration: 150 },
    { end: '20deg', duration: 150 },
    { end: '-20deg', duration: 300 },
    { end: '0deg', duration: 150 },
    { end: '20deg', duration: 150 },
    { end: '-20deg', duration: 300 },
    { end: '0deg', duration: 150 },
  ],
};

export const CupArrowUpAnimation: AnimationDescription = {
  move: {
    down: [
      { on: -10, delay: 1000, duration: 500 },
      { on: -30, delay: 700, duration: 400 },
    ],
  },
  opacity: [
    { on: 1, delay: 900, duration: 300 },
    { on: 0, delay: 700, duration: 300 },
  ],
};

export const TournamentScoreUpAnimation: AnimationDescription = {
  move: { down: [{ on: -15, delay: 400, duration: 800 }] },
  opacity: [
    { on: 1, duration: 400 },
    { on: 0.3, delay: 1400, duration: 800 },
  ],
};
