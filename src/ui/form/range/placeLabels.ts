type Pair = readonly [number, number];

const GAP = 4;

/** Centres labels on their thumbs, but inside the track and without overlap. Returns their left edges. */
export function placeLabels(thumbs: Pair, widths: Pair, trackWidth: number): Pair {
  const [lower, upper] = [thumbs[0] - widths[0] / 2, thumbs[1] - widths[1] / 2];
  const overlap = Math.max(0, lower + widths[0] + GAP - upper);
  const last = trackWidth - widths[1];
  const left = Math.max(0, Math.min(lower - overlap / 2, last - GAP - widths[0]));
  return [left, Math.max(left + widths[0] + GAP, Math.min(upper + overlap / 2, last))];
}
