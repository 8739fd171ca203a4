/** Formats a number by a pattern such as "### ## ####". Extra digits are appended. */
export function formatPhone(phone: string, pattern: string) {
  const digits = [...phone.replace(/^\+/, '')];
  const grouped = pattern.replace(/#/g, () => digits.shift() ?? '');
  return `${grouped} ${digits.join('')}`.trim();
}
