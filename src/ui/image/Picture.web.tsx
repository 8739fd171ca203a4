import { type CSSProperties, useLayoutEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { PictureProps } from './Picture';

/** A picture that the browser keeps. Lists draw only what is near, so it need not wait to be near itself. */
export function Picture({ uri, fit, label = '', style, onLoad, onError }: PictureProps) {
  const element = useRef<HTMLImageElement>(null);

  /** Its place stays. */
  const show = (isThere: boolean) => {
    if (element.current) element.current.style.visibility = isThere ? '' : 'hidden';
  };
  const tellLoaded = () => {
    show(true);
    onLoad?.();
  };

  // One that the browser still has is there before the first frame. Until another one comes it would show the last.
  // biome-ignore lint/correctness/useExhaustiveDependencies: asked once for each picture
  useLayoutEffect(() => {
    if (element.current?.complete && element.current.naturalWidth) tellLoaded();
    else show(false);
  }, [uri]);

  return (
    <img
      ref={element}
      src={uri}
      alt={label}
      decoding="async"
      draggable={false}
      onLoad={tellLoaded}
      onError={() => {
        // Instead of the browser's sign for a broken picture.
        show(false);
        onError?.();
      }}
      style={{ flexShrink: 0, objectFit: fit, ...(StyleSheet.flatten(style) as CSSProperties) }}
    />
  );
}
