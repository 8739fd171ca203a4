import { type CSSProperties, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useLayoutEffectOn } from '@/core/useEffectOn';
import type { PictureProps } from './Picture';

export function Picture({ uri, fit, label = '', style, onLoad, onError }: PictureProps) {
  const element = useRef<HTMLImageElement>(null);

  // A cached picture may have loaded before React attached `onLoad`.
  useLayoutEffectOn(() => {
    if (element.current?.complete && element.current.naturalWidth) onLoad?.();
  }, uri);

  return (
    <img
      // A new element for each URL, since `onError` may have hidden the old one.
      key={uri}
      ref={element}
      src={uri}
      alt={label}
      // `loading="lazy"` isn't needed, since lists only render items near the visible area.
      decoding="async"
      draggable={false}
      onLoad={onLoad}
      onError={(event) => {
        // Hides the browser's broken-image icon but keeps the space.
        event.currentTarget.style.visibility = 'hidden';
        onError?.();
      }}
      style={{ flexShrink: 0, objectFit: fit, ...(StyleSheet.flatten(style) as CSSProperties) }}
    />
  );
}
