/** Parses JSON from outside or from storage. Returns undefined if it is invalid. */
export function readJson(text: string | null | undefined): unknown {
  try {
    return text ? JSON.parse(text) : undefined;
  } catch {
    return undefined;
  }
}
