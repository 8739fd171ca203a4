const characters: Record<string, string> = {
  '&amp;': '&',
  '&lt;': '<',
  '&gt;': '>',
  '&quot;': '"',
  '&#39;': "'",
};

/** Turns the five basic character references back into characters, in one pass: "&amp;lt;" gives "&lt;". */
export function unescapeHtml(text: string | null | undefined) {
  return (text ?? '').replace(/&(?:amp|lt|gt|quot|#39);/g, (reference) => characters[reference] ?? reference);
}
