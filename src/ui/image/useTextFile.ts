import { useEffect, useState } from 'react';
import { logError, withoutQuery } from '@/core/log';
import { onNetworkBack } from '@/platform/reachability';

/** Requests for the files, by URL. */
const files = new Map<string, Promise<string>>();

/** Fetches a file once for all components. Failed requests aren't cached. */
function loadFile(address: string) {
  const cached = files.get(address);
  if (cached) return cached;
  const file = fetch(address).then((response) => {
    if (!response.ok) throw new Error(`Status ${response.status}`);
    return response.text();
  });
  files.set(address, file);
  file.catch((error) => {
    files.delete(address);
    logError(`Can't load ${withoutQuery(address)}:`, error);
  });
  return file;
}

/** Returns a file's text, or undefined while it is loading. Retries when the network is back. */
export function useTextFile(address: string) {
  const [file, setFile] = useState<{ address: string; text: string }>();

  useEffect(() => {
    let isCurrent = true;
    let cancelRetry = () => {};
    const loadText = () =>
      loadFile(address).then(
        (text) => isCurrent && setFile({ address, text }),
        () => {
          cancelRetry();
          if (isCurrent) cancelRetry = onNetworkBack(loadText);
        },
      );
    loadText();
    return () => {
      isCurrent = false;
      cancelRetry();
    };
  }, [address]);

  return file?.address === address ? file.text : undefined;
}
