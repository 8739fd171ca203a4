import { View } from 'react-native';
import type { SvgTextProps } from './SvgText';

/** As a picture of its own a drawing runs no script and its styles don't reach the page. */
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
