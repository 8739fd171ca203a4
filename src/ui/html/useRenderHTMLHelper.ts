import { logFailure } from '@/core/log';
import { history } from '@/core/routing/history';
import { useMakeUrl } from '@/core/routing/hooks';
import { openAddress } from '@/platform/openAddress';
import { readLink } from './readLink';

/** The one handler of links in the server's texts. `after` is told of a press that led somewhere. */
export function useRenderHTMLHelper() {
  const { makeUrlWithNewLang } = useMakeUrl();

  const onPressATag = (after?: () => void) => (href?: string) => {
    const link = readLink(href);
    if (!link) return;
    if ('to' in link) history.push(makeUrlWithNewLang({ to: link.to }));
    else openAddress(link.address).catch(logFailure);
    after?.();
  };
  return { onPressATag };
}
