import { useEffect, useState } from 'react';
import { logError, withoutQuery } from '@/core/log';
import { onNetworkBack } from '@/platform/reachability';

const files = new Map<string, Promise<string>>();

/** Fetches a file once for all components. Failed requests aren't cached. */
function load(address: string) {
  const known = files.get(address);
  if (known) return known;
  const file = fetch(address).then((response) => {
    if (!response.ok) throw new Error(`Status ${response.status}`);
    return response.text();
  });
  files.set(address, file);
  file.catch((error) => {
    files.delete(address);
    logError(`No picture at ${withoutQuery(address)}:`, error);
  });
  return file;
}

/** Returns a file's text, or undefined while it is loading. Retries when the network is back. */
export function useTextFile(address: string) {
  const [file, setFile] = useState<{ address: string; text: string }>();

  useEffect(() => {
    let shown = true;
    let stop = () => {};
    const show = () =>
      load(address).then(
        (text) => shown && setFile({ address, text }),
        () => {
          stop();
          if (shown) stop = onNetworkBack(show);
        },
      );
    show();
    return () => {
      shown = false;
      stop();
    };
  }, [address]);

  return file?.address === address ? file.text : undefined;
}
