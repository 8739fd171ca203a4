/** Writes a number in the pattern's groups; the digits that it has no place for follow. */
export function formatPhone(phone: string, pattern: string) {
  const digits = [...phone.replace(/^\+/, '')];
  const grouped = pattern.replace(/#/g, () => digits.shift() ?? '');
  return `${grouped} ${digits.join('')}`.trim();
}
