/** Length of the longest title that is shown at full size, in letters. */
const FULL_SIZE_LENGTH = 18;

/** Whether a title needs several lines at full size. The wider East Asian characters count twice. */
export const isLongTitle = (title: string) =>
  [...title].reduce((sum, character) => sum + (character > '\u2e80' ? 2 : 1), 0) > FULL_SIZE_LENGTH;
