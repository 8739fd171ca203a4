import { Suspense } from 'react';
import { BaseAlert } from './BaseAlert';
import { CustomNotifications } from './registry';
import type { AlertProps } from './types';

/** Draws a notification as its feature has registered it. */
export function NotificationFactory(props: AlertProps) {
  const entry = CustomNotifications.get(props.id);
  if (!entry || 'message' in entry) return <BaseAlert {...props} message={entry?.message} />;

  const Alert = entry.component;
  return (
    <Suspense>
      <Alert {...props} settings={props.settings as never} />
    </Suspense>
  );
}
