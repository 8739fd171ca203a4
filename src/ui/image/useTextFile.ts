import { useEffect, useState } from 'react';
import { logError, withoutQuery } from '@/core/log';
import { onNetworkBack } from '@/platform/reachability';

const files = new Map<string, Promise<string>>();

/** Each file is fetched once for all elements; one that failed is asked for again by the next. */
function load(address: string) {
  const known = files.get(address);
  if (known) return known;
  const file = fetch(address).then((answer) => {
    if (!answer.ok) throw new Error(`Status ${answer.status}`);
    return answer.text();
  });
  files.set(address, file);
  file.catch((error) => {
    files.delete(address);
    logError(`No picture at ${withoutQuery(address)}:`, error);
  });
  return file;
}

/** The text of a file, undefined until it is there. */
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
