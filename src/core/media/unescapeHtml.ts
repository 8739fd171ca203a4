const characters: Record<string, string> = {
  '&amp;': '&',
  '&lt;': '<',
  '&gt;': '>',
  '&quot;': '"',
  '&#39;': "'",
};

/** Turns the five basic character references back into characters, in one pass: "&amp;lt;" gives "&lt;". */
export function unescapeHtml(text: string | number | null | undefined) {
  // A nickname of digits may come as a number.
  return String(text ?? '').replace(/&(?:amp|lt|gt|quot|#39);/g, (reference) => characters[reference] ?? reference);
}
