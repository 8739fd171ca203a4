import { useEffect, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { LoadingFailed } from './Loaded';
import { Spinner } from './Spinner';

interface WaitingProps {
  retry: () => void;
  /** The page has loaded, and so should speak soon. A browser counts its own page about a failure as loaded, too. */
  isLoaded?: boolean;
  /** Places the notice that it takes too long. */
  style?: StyleProp<ViewStyle>;
  spinnerStyle?: StyleProp<ViewStyle>;
}

const PATIENCE = 30_000;
const PATIENCE_ONCE_LOADED = 10_000;

/** Shows until an outside page says that it is there. Nobody waits for ever for one that can't say that it isn't. */
export function Waiting({ retry, isLoaded = false, style, spinnerStyle }: WaitingProps) {
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    if (isLate) return;
    const timer = setTimeout(() => setLate(true), isLoaded ? PATIENCE_ONCE_LOADED : PATIENCE);
    return () => clearTimeout(timer);
  }, [isLate, isLoaded]);

  const loadAnew = () => {
    setLate(false);
    retry();
  };
  return isLate ? <LoadingFailed retry={loadAnew} style={style} /> : <Spinner style={spinnerStyle} />;
}
