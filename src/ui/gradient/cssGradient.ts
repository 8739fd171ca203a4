import type { Gradient } from '@/ui/theme';

export function toCssGradient({ colors, locations, angle = 0 }: Gradient) {
  const stops = colors.map((color, index) => (locations ? `${color} ${(locations[index] ?? 1) * 100}%` : color));
  // 0 degrees point down here and up in CSS.
  return `linear-gradient(${(540 - angle) % 360}deg, ${stops.join(', ')})`;
}
