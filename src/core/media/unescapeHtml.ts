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
  const escaped = String(text ?? '');
  // Most texts have no entities, and `replace` is slow for thousands of them.
  if (!escaped.includes('&')) return escaped;
  return escaped.replace(/&(?:amp|lt|gt|quot|#39);/g, (reference) => characters[reference] ?? reference);
}
