const UNSAFE = /[<\u2028\u2029]/g;

/** Serializes a value for an inline script, with characters escaped that could end the script or the line. */
export function toScriptValue(value: unknown) {
  return (JSON.stringify(value) ?? 'undefined').replace(
    UNSAFE,
    (character) => `\\u${character.charCodeAt(0).toString(16).padStart(4, '0')}`,
  );
}
