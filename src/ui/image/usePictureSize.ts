import { useEffect, useState } from 'react';
import { Image } from 'react-native';

interface Size {
  width: number;
  height: number;
}

/** A picture's own size, once it is known: `otherwise` for one that can't tell it. Without an address nothing is asked. */
export function usePictureSize(uri: string | undefined, otherwise: Size): Size | undefined {
  const [known, setKnown] = useState<{ uri: string; size: Size }>();
  useEffect(() => {
    if (!uri) return;
    let isCurrent = true;
    const keep = (size: Size) => isCurrent && setKnown({ uri, size });
    Image.getSize(
      uri,
      (width, height) => keep(height > 0 ? { width, height } : otherwise),
      () => keep(otherwise),
    );
    return () => {
      isCurrent = false;
    };
  }, [uri, otherwise]);
  return known?.uri === uri ? known?.size : undefined;
}
