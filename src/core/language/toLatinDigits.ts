/** Converts digits of any script to 0 to 9. */
export const toLatinDigits = (text: string) => text.replace(/\p{Nd}/gu, readDigit);

/** Unicode has the digits of each script in a row, from 0 to 9. */
function readDigit(digit: string) {
  const place = digit.codePointAt(0) ?? 0;
  let first = place;
  while (/\p{Nd}/u.test(String.fromCodePoint(first - 1))) first -= 1;
  return String((place - first) % 10);
}
