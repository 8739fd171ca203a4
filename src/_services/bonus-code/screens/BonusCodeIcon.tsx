/*
 * Draws a decorative picture from a list of SVG outlines, all filled with one colour of the theme.
 * It is hidden from screen readers, as it carries no information.
 */
import { Path, Svg } from '@/ui/svg';
import { useColorTheme } from '@/ui/theme';

/** A ticket with a star, surrounded by sparks. */
export function BonusCodeIcon() {
  const fill = useColorTheme('brand-color-3-500');
  return (
    <Svg width={242} height={205} viewBox="0 0 242 205" aria-hidden>
      {shapes.map((shape) => (
        <Path key={shape} fill={fill} fillRule="evenodd" d={shape} />
      ))}
    </Svg>
  );
}

/**
 * With the even-odd rule, an outline inside another one cuts a hole, which leaves a border around
 * the ticket and the star; the small bars inside the ticket's hole are filled again. The strings
 * also serve as React keys, so they must differ.
 */
const shapes = [
  // The ticket: its outline, and its inside with the notches.
  'M43 52h156a12 12 0 0 1 12 12v22a18 18 0 0 0 0 36v22a12 12 0 0 1-12 12H43a12 12 0 0 1-12-12v-22a18 18 0 0 0 0-36V64a12 12 0 0 1 12-12Zm0 8a4 4 0 0 0-4 4v15.300a26 26 0 0 1 0 49.400V144a4 4 0 0 0 4 4h156a4 4 0 0 0 4-4v-15.300a26 26 0 0 1 0-49.400V64a4 4 0 0 0-4-4ZM166 68h6v12h-6Zm0 22h6v12h-6Zm0 22h6v12h-6Zm0 22h6v10h-6Z',
  'M112 70l10.600 21.500 23.700 3.400-17.200 16.700 4.100 23.600-21.200-11.100-21.200 11.100 4.100-23.600-17.200-16.700 23.700-3.400Zm0 18.100-5.300 10.700-11.900 1.700 8.600 8.400-2 11.800 10.600-5.600 10.600 5.600-2-11.800 8.600-8.400-11.900-1.700Z',
  'M62 12l5 13 13 5-13 5-5 13-5-13-13-5 13-5ZM196 16l4 10 10 4-10 4-4 10-4-10-10-4 10-4ZM128 8l3 8 8 3-8 3-3 8-3-8-8-3 8-3ZM52 168l4 10 10 4-10 4-4 10-4-10-10-4 10-4ZM178 166l5 12 12 5-12 5-5 12-5-12-12-5 12-5ZM116 172l3 7 7 3-7 3-3 7-3-7-7-3 7-3Z',
];
