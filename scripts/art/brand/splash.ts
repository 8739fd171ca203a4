import { logo, parts } from './logo';

export const splashSeconds = 3.6;

/** Progress of a movement between two times, from 0 to 1, with easing. */
const progress = (second: number, from: number, to: number) => {
  const x = Math.min(1, Math.max(0, (second - from) / (to - from)));
  return x * x * (3 - 2 * x);
};
const between = (start: number, end: number, progress: number) => start + (end - start) * progress;

/**
 * A frame of the launch video, 390 x 844. It starts and ends with the launch screen's emblem: its outline is drawn, it
 * moves aside for the name, and returns.
 */
export function splashFrame(time: number) {
  const second = time * splashSeconds;
  const emptied = progress(second, 0.2, 0.6);

  const mark = parts
    .map(({ path, rich }, index) => {
      const filled = progress(second, 0.75 + index * 0.1, 1.05 + index * 0.1);
      const line = progress(second, 0.15 + index * 0.08, 0.95 + index * 0.08);
      return `<path d="${path}" fill="${rich}" opacity="${1 - emptied * (1 - filled)}"/>
        <path d="${path}" fill="none" stroke="${rich}" stroke-width="1.2" pathLength="1" stroke-dasharray="1"
          stroke-dashoffset="${1 - line}" opacity="${1 - filled}"/>`;
    })
    .join('');

  // The emblem is 150 wide on its own, and the logo 300.
  const aside = progress(second, 1.35, 1.85) - progress(second, 3, 3.5);
  const scale = between(150 / 112, 300 / 462, aside);
  const left = between(195 - 75, 45, aside);
  const top = between(422 - 75, 422 - 0.5 * 113 * scale, aside);
  const letter = (index: number) => {
    const shown = progress(second, 1.55 + index * 0.07, 1.9 + index * 0.07) - progress(second, 2.95, 3.15);
    return `opacity="${shown}" transform="translate(${-24 * (1 - shown)} 0)"`;
  };
  return `<g transform="translate(${left} ${top}) scale(${scale})">${logo(mark, letter)}</g>`;
}
