import { copyText } from '@/platform/clipboard';
import { ESystemNotificationNames, useSystemNotification } from './notifications';

/** Returns a function that copies a text and calls `onCopied`. If copying fails, a notice shows the text instead. */
export function useCopy(onCopied: () => void) {
  const notify = useSystemNotification(ESystemNotificationNames.copyFailed);
  return async (text: string) => {
    if (await copyText(text)) onCopied();
    else notify({ status: 'error', settings: { text }, showOnAllPages: true });
  };
}
