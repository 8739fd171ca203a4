import { useEffect } from 'react';

const site = document.title;

/** Live region for screen readers. In a closed shadow root, so that a text search doesn't find the title twice. */
const announcer = document.createElement('div');
const announcement = document.createElement('div');
announcement.ariaLive = 'polite';
announcement.style.cssText = 'position: absolute; width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%)';
announcer.attachShadow({ mode: 'closed' }).append(announcement);
document.body.append(announcer);

/** Sets the title of the browser's tab and announces it to screen readers. */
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
