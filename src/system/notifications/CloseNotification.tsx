import { useEffect, useEffectEvent } from 'react';
import { useSystemNotificationClose } from './system';

/** Closes the notification immediately. Rendered in place of a notification without a text. */
export function CloseNotification({ id }: { id: string }) {
  const close = useEffectEvent(useSystemNotificationClose(id));
  useEffect(() => close(), []);
  return null;
}
