const UNSAFE = /[<\u2028\u2029]/g;

/** A value as it may stand in a page's script: no text of it can end the script or the line. */
export function scriptValue(value: unknown) {
  return (JSON.stringify(value) ?? 'undefined').replace(
    UNSAFE,
    (character) => `\\u${character.charCodeAt(0).toString(16).padStart(4, '0')}`,
  );
}
