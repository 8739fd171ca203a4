import { useEffect, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { LoadingFailed } from './Loaded';
import { Spinner } from './Spinner';

interface WaitingProps {
  retry: () => void;
  /** Places the notice that it takes too long. */
  style?: StyleProp<ViewStyle>;
  spinnerStyle?: StyleProp<ViewStyle>;
}

const PATIENCE = 30_000;

/** Shows until an outside page says that it is there. Nobody waits for ever for one that can't say that it isn't. */
export function Waiting({ retry, style, spinnerStyle }: WaitingProps) {
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    if (isLate) return;
    const timer = setTimeout(() => setLate(true), PATIENCE);
    return () => clearTimeout(timer);
  }, [isLate]);

  const loadAnew = () => {
    setLate(false);
    retry();
  };
  return isLate ? <LoadingFailed retry={loadAnew} style={style} /> : <Spinner style={spinnerStyle} />;
}
