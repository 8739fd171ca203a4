import { useEffect, useEffectEvent } from 'react';
import { useSystemNotificationClose } from './system';

/** Replaces a notification without a text, and closes it immediately. */
export function EmptyNotification({ id }: { id: string }) {
  const close = useEffectEvent(useSystemNotificationClose(id));
  useEffect(() => close(), []);
  return null;
}
