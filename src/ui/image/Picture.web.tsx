import { type CSSProperties, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useLayoutOnChange } from '@/core/useOnChange';
import type { PictureProps } from './Picture';

/** A picture that the browser keeps. Lists draw only what is near, so it need not wait to be near itself. */
export function Picture({ uri, fit, label = '', style, onLoad, onError }: PictureProps) {
  const element = useRef<HTMLImageElement>(null);

  // One that the browser still has is there before the first frame.
  useLayoutOnChange(() => {
    if (element.current?.complete && element.current.naturalWidth) onLoad?.();
  }, uri);

  return (
    <img
      key={uri}
      ref={element}
      src={uri}
      alt={label}
      decoding="async"
      draggable={false}
      onLoad={onLoad}
      onError={(event) => {
        // Instead of the browser's sign for a broken picture; its place stays.
        event.currentTarget.style.visibility = 'hidden';
        onError?.();
      }}
      style={{ flexShrink: 0, objectFit: fit, ...(StyleSheet.flatten(style) as CSSProperties) }}
    />
  );
}
