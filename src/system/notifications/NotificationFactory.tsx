import { Suspense } from 'react';
import { BaseAlert } from './BaseAlert';
import { CustomNotifications } from './registry';
import type { NotificationRecord } from './types';

/** Renders the component or text that is registered for the id. */
export function NotificationFactory({ id, status, settings = {} }: NotificationRecord) {
  const entry = CustomNotifications.get(id);
  if (!entry || 'message' in entry) {
    return <BaseAlert id={id} status={status} settings={settings as never} message={entry?.message} />;
  }

  const Alert = entry.component;
  return (
    <Suspense>
      <Alert id={id} status={status} settings={settings as never} />
    </Suspense>
  );
}
