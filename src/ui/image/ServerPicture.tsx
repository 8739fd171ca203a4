import { useEffect, useState } from 'react';
import { createRetry } from './createRetry';
import { Picture, type PictureProps } from './Picture';

/** A picture that is loaded again after a failure. */
export function ServerPicture(props: Omit<PictureProps, 'onError'>) {
  const [hasFailed, setHasFailed] = useState(false);
  const [attempt, setAttempt] = useState(0);
  const [scheduleRetry] = useState(createRetry);

  useEffect(() => {
    if (!hasFailed) return;
    return scheduleRetry(() => {
      setHasFailed(false);
      setAttempt((count) => count + 1);
    });
  }, [hasFailed, scheduleRetry]);

  return <Picture key={attempt} {...props} onError={() => setHasFailed(true)} />;
}
