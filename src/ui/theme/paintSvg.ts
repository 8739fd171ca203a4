const color = /((?:fill|stroke|stop-color)\s*(?:=\s*["']|:\s*))(#[\da-f]{3,8}|rgba?\([^)]*\)|[a-z]+)/gi;
const notColors = new Set(['none', 'transparent', 'url', 'inherit']);

/** Recolours an SVG: its first colour is replaced by the primary one, all others by the secondary one. */
export function paintSvg(svg: string, primary: string, secondary: string) {
  let first: string | undefined;
  const painted = svg.replace(color, (whole, property: string, value: string) => {
    const named = value.toLowerCase();
    if (notColors.has(named)) return whole;
    first ??= named;
    return property + (named === first ? primary : secondary);
  });
  // Shapes without a colour inherit it from the root element.
  return painted.replace(/<svg\b(?![^>]*\sfill=)/i, `<svg fill="${primary}"`);
}
