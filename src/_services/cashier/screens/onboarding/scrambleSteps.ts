const GLITCHES = ['-', '|', '/', '\\'];
/** Share of the letters that start as a glitch. */
const GLITCH_RATE = 0.2;

/** Order in which the letters appear: their indexes, sorted as strings, so that 10 comes before 2. */
const getOrder = (length: number) => Array.from({ length }, (_, index) => String(index)).sort();

/** Returns the frames of the animation: more and more letters, among random glitches. */
export function createScrambleSteps(text: string, random = Math.random) {
  const letters = [...text];
  const { length } = letters;
  const visible = letters.map(() => (random() < GLITCH_RATE ? GLITCHES[Math.floor(random() * GLITCHES.length)] : ''));
  const order = getOrder(length);
  return Array.from({ length: length + 1 }, (_, step) => {
    const last = Math.floor(((3 * step) / length) * (length - 1));
    for (const index of order.slice(0, last + 1)) visible[Number(index)] = letters[Number(index)];
    return visible.join('');
  });
}
