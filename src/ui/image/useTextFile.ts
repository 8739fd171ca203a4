import { useEffect, useState } from 'react';
import { getApiUrl } from '@/core/global/apiUrl';
import { logError, withoutQuery } from '@/core/log';
import { createRetry } from './createRetry';

/** Running and successful requests, by URL. */
const requests = new Map<string, Promise<string>>();

/** Fetches a file once for all components. Failed requests aren't cached. */
function loadFile(url: string) {
  const cached = requests.get(url);
  if (cached) return cached;
  // Browsers can't read icons from a media host without CORS headers. The app's own server has them, too.
  const ownUrl = url.replace(/^.*(?=\/svg\/)/, getApiUrl());
  const request = fetch(url).catch(() => fetch(ownUrl));
  const file = request.then((response) => {
    if (!response.ok) throw new Error(`Status ${response.status}`);
    return response.text();
  });
  requests.set(url, file);
  file.catch((error) => {
    requests.delete(url);
    logError(`Can't load ${withoutQuery(url)}:`, error);
  });
  return file;
}

/** Returns a file's text, or undefined while it is loading. Retries after a failure. */
export function useTextFile(url: string) {
  const [file, setFile] = useState<{ url: string; text: string }>();

  useEffect(() => {
    let isCurrent = true;
    let cancelRetry: (() => void) | undefined;
    const scheduleRetry = createRetry();
    const loadText = () =>
      loadFile(url).then(
        (text) => isCurrent && setFile({ url, text }),
        () => {
          if (isCurrent) cancelRetry = scheduleRetry(loadText);
        },
      );
    loadText();
    return () => {
      isCurrent = false;
      cancelRetry?.();
    };
  }, [url]);

  return file?.url === url ? file.text : undefined;
}
