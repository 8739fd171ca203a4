import { logFailure } from '@/core/log';
import { go } from '@/core/routing/history';
import { openAddress } from '@/platform/openAddress';
import { readLink } from './readLink';

/** The one handler of links in the server's texts. `after` is told of a press that led somewhere. */
export function useRenderHTMLHelper() {
  const onPressATag = (after?: () => void) => (href?: string) => {
    const link = readLink(href);
    if (!link) return;
    if ('to' in link) go(link.to);
    else openAddress(link.address).catch(logFailure);
    after?.();
  };
  return { onPressATag };
}
