import { View } from 'react-native';
import type { SvgTextProps } from './SvgText';

/** Rendered as an image, so that scripts in the SVG don't run and its styles don't affect the page. */
export function SvgText({ svg, style }: SvgTextProps) {
  return (
    <View style={style}>
      {svg && (
        <img
          alt=""
          src={`data:image/svg+xml,${encodeURIComponent(svg)}`}
          style={{ width: '100%', height: '100%', objectFit: 'contain' }}
        />
      )}
    </View>
  );
}
