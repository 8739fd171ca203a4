import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/** Measures whether scrollable content is higher than its container. */
export function useShowModalShadow() {
  const [scrollHeight, setScrollHeight] = useState(0);
  const [contentHeight, setContentHeight] = useState(0);

  return {
    // Rounded, since the two heights may differ by a fraction of a point.
    shadowActive: Math.round(contentHeight) > Math.round(scrollHeight),
    contentHeight,
    handleScrollLayout: ({ nativeEvent }: LayoutChangeEvent) => setScrollHeight(nativeEvent.layout.height),
    handleChildLayout: ({ nativeEvent }: LayoutChangeEvent) => setContentHeight(nativeEvent.layout.height),
  };
}
