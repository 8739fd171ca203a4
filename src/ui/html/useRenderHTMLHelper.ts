import { logFailure } from '@/core/log';
import { go } from '@/core/routing/history';
import { readLink } from '@/core/routing/readLink';
import { openUrl } from '@/platform/openUrl';

/** Returns the press handler for links in HTML from the server. It calls `after` once a valid link is opened. */
export function useRenderHTMLHelper() {
  const onPressATag = (after?: () => void) => (href?: string) => {
    const link = readLink(href);
    if (!link) return;
    if ('to' in link) go(link.to);
    else openUrl(link.address).catch(logFailure);
    after?.();
  };
  return { onPressATag };
}
