const color = /((?:fill|stroke|stop-color)\s*(?:=\s*["']|:\s*))(#[\da-f]{3,8}|rgba?\([^)]*\)|[a-z]+)/gi;
const notColors = new Set(['none', 'transparent', 'url', 'inherit']);

/** Parts whose colours aren't visible. */
const masks = /(<mask\b[\s\S]*?<\/mask>|<clipPath\b[\s\S]*?<\/clipPath>)/;
const noViewBox = /<svg\b(?![^>]*\sviewBox=)(?=[^>]*\swidth="([\d.]+)(?:px)?")(?=[^>]*\sheight="([\d.]+)(?:px)?")/;
const whiteFill = /(\bfill(?:="|:\s*))(?:white|#fff(?:fff)?|rgb\(255, ?255, ?255\))(?=[";])/i;

/** Recolours an SVG: its first colour is replaced by the primary one, all others by the secondary one. */
export function paintSvg(svg: string, primary: string, secondary: string) {
  // Without a `viewBox`, phones would cut off the drawing instead of resizing it.
  const resizable = svg.replace(noViewBox, '$& viewBox="0 0 $1 $2"');
  const [, width, height] = /\sviewBox="\S+ \S+ (\S+) (\S+)"/.exec(resizable) ?? [];
  const coversAll = (element: string) =>
    Number(/\swidth="([\d.]+)/.exec(element)?.[1]) >= Number(width) &&
    Number(/\sheight="([\d.]+)/.exec(element)?.[1]) >= Number(height);

  let first: string | undefined;
  const paint = (part: string) =>
    part
      // Drawing programs put a white page behind the icon. In the icon's colours, it would hide the drawing.
      .replace(/<rect\b[^>]*>/g, (element) => (coversAll(element) ? element.replace(whiteFill, '$1none') : element))
      .replace(color, (whole, property: string, value: string) => {
        const named = value.toLowerCase();
        if (notColors.has(named)) return whole;
        first ??= named;
        return property + (named === first ? primary : secondary);
      });
  const painted = resizable.split(masks).map((part, index) => (index % 2 ? part : paint(part)));
  // Shapes without a colour inherit it from the root element.
  return painted.join('').replace(/<svg\b(?![^>]*\sfill=)/i, `<svg fill="${primary}"`);
}
