import { useEffect, useEffectEvent } from 'react';
import { useSystemNotificationClose } from './system';

/** Stands for a notification that has nothing to say. It makes way for the next one. */
export function Silence({ id }: { id: string }) {
  const close = useEffectEvent(useSystemNotificationClose(id));
  useEffect(() => close(), []);
  return null;
}
