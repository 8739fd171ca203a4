/** Digits of any script, full-width ones too, as 0 to 9. */
export const toLatinDigits = (text: string) => text.replace(/\p{Nd}/gu, readDigit);

/** Every script has its digits in rows of ten. */
function readDigit(digit: string) {
  const place = digit.codePointAt(0) ?? 0;
  let first = place;
  while (/\p{Nd}/u.test(String.fromCodePoint(first - 1))) first -= 1;
  return String((place - first) % 10);
}
