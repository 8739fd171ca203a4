/** Returns the hex colour as `rgba(…)` with this opacity. */
export function hexToRGB(hex: string, alpha: number) {
  const [, digits] = /^#([\da-f]{3}|[\da-f]{6})$/i.exec(hex) ?? [];
  if (!digits) throw new Error('Bad Hex');
  const parts = digits.length === 3 ? [...digits].map((digit) => digit + digit) : digits.match(/../g);
  return `rgba(${parts?.map((part) => Number.parseInt(part, 16))},${alpha})`;
}
