import { useLayoutEffect, useRef } from 'react';
import { View, type ViewStyle } from 'react-native';
import type { PictureProps } from './Picture';

/** The browser loads a picture when it comes near the screen, and keeps it. */
export function Picture({ uri, fit, label = '', style, onLoad, onError }: PictureProps) {
  const element = useRef<HTMLImageElement>(null);

  // One that the browser still has is there before the first frame.
  // biome-ignore lint/correctness/useExhaustiveDependencies: asked once for each picture
  useLayoutEffect(() => {
    if (element.current?.complete && element.current.naturalWidth) onLoad?.();
  }, [uri]);

  return (
    <View style={[{ overflow: 'hidden' }, style as ViewStyle]}>
      <img
        key={uri}
        ref={element}
        src={uri}
        alt={label}
        loading="lazy"
        decoding="async"
        draggable={false}
        onLoad={onLoad}
        onError={(event) => {
          // Instead of the browser's sign for a broken picture.
          event.currentTarget.hidden = true;
          onError?.();
        }}
        style={{ width: '100%', height: '100%', objectFit: fit }}
      />
    </View>
  );
}
