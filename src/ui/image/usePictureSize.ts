import { useEffect, useState } from 'react';
import { Image } from 'react-native';
import type { Size } from '@/ui/layers';

/** Measures a picture. Returns undefined while loading or without a URL, and `fallback` if it can't be measured. */
export function usePictureSize(uri: string | undefined, fallback: Size): Size | undefined {
  const [measured, setMeasured] = useState<{ uri: string; size: Size }>();
  useEffect(() => {
    if (!uri) return;
    let isCurrent = true;
    const storeSize = (size: Size) => isCurrent && setMeasured({ uri, size });
    Image.getSize(
      uri,
      (width, height) => storeSize(height > 0 ? { width, height } : fallback),
      () => storeSize(fallback),
    );
    return () => {
      isCurrent = false;
    };
  }, [uri, fallback]);
  return measured?.uri === uri ? measured?.size : undefined;
}
