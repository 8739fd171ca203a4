const characters: Record<string, string> = {
  '&amp;': '&',
  '&lt;': '<',
  '&gt;': '>',
  '&quot;': '"',
  '&#39;': "'",
};

/** Decodes the five basic HTML entities in one pass: "&amp;lt;" becomes "&lt;". */
export function unescapeHtml(text: string | number | null | undefined) {
  // The server may send a nickname of digits as a number.
  return String(text ?? '').replace(/&(?:amp|lt|gt|quot|#39);/g, (reference) => characters[reference] ?? reference);
}
