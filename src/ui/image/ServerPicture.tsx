import { useEffect, useState } from 'react';
import { onNetworkBack } from '@/platform/reachability';
import { Picture, type PictureProps } from './Picture';

/** A picture that loads again when the network is back after a failure. */
export function ServerPicture(props: Omit<PictureProps, 'onError'>) {
  const [hasFailed, setHasFailed] = useState(false);
  const [attempt, setAttempt] = useState(0);

  useEffect(() => {
    if (!hasFailed) return;
    return onNetworkBack(() => {
      setHasFailed(false);
      setAttempt((count) => count + 1);
    });
  }, [hasFailed]);

  return <Picture key={attempt} {...props} onError={() => setHasFailed(true)} />;
}
