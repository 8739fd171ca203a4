const GLITCHES = ['-', '|', '/', '\\'];
const CHANCE = 0.2;

/** Positions as they appear: their numbers sorted as texts, so that 10 comes before 2. */
const orderOf = (length: number) => Array.from({ length }, (_, place) => String(place)).sort();

/** What a text looks like while it writes itself: letters take their places among glitches. */
export function scrambleSteps(text: string, random = Math.random) {
  const letters = [...text];
  const { length } = letters;
  const shown = letters.map(() => (random() < CHANCE ? GLITCHES[Math.floor(random() * GLITCHES.length)] : ''));
  const order = orderOf(length);
  return Array.from({ length: length + 1 }, (_, step) => {
    const last = Math.floor(((3 * step) / length) * (length - 1));
    for (const place of order.slice(0, last + 1)) shown[Number(place)] = letters[Number(place)];
    return shown.join('');
  });
}
