import { useEffect, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { LoadingFailed } from './AsyncContent';
import { Spinner } from './Spinner';

interface SpinnerWithTimeoutProps {
  retry: () => void;
  isLoaded?: boolean;
  style?: StyleProp<ViewStyle>;
  spinnerStyle?: StyleProp<ViewStyle>;
}

/** Time until the error message, in ms. */
const TIMEOUT = 30_000;
/** Shorter, since the loaded page may be an error page, which never becomes ready. */
const TIMEOUT_AFTER_LOADING = 10_000;

/** Spinner until an embedded page reports that it is ready. */
export function SpinnerWithTimeout({ retry, isLoaded = false, style, spinnerStyle }: SpinnerWithTimeoutProps) {
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    if (isLate) return;
    const timer = setTimeout(() => setLate(true), isLoaded ? TIMEOUT_AFTER_LOADING : TIMEOUT);
    return () => clearTimeout(timer);
  }, [isLate, isLoaded]);

  const reload = () => {
    setLate(false);
    retry();
  };
  return isLate ? <LoadingFailed retry={reload} style={style} /> : <Spinner style={spinnerStyle} />;
}
