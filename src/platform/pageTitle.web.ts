import { useEffect } from 'react';

const site = document.title;

/** Live region for screen readers. Its root is closed: the title stands on the page, and a search would find it twice. */
const announcer = document.createElement('div');
const announcement = document.createElement('div');
announcement.ariaLive = 'polite';
announcement.style.cssText = 'position: absolute; width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%)';
announcer.attachShadow({ mode: 'closed' }).append(announcement);
document.body.append(announcer);

/** Names the present page in the browser's tab and history, and to screen readers. */
export function usePageTitle(title?: string) {
  useEffect(() => {
    if (!title) return;
    document.title = `${title} · ${site}`;
    announcement.textContent = title;
    return () => {
      document.title = site;
    };
  }, [title]);
}
