import { useEffect } from 'react';

const site = document.title;

/** Names the present page in the browser's tab and history. */
export function usePageTitle(title?: string) {
  useEffect(() => {
    if (!title) return;
    document.title = `${title} · ${site}`;
    return () => {
      document.title = site;
    };
  }, [title]);
}
