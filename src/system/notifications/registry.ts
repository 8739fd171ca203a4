import {
  creatorHideNotificationHook,
  creatorSagaNotification,
  creatorSagaNotificationClose,
  creatorShowNotificationHook,
} from './creators';
import type { AlertComponent, NotificationMessage } from './types';

type RegistryEntry = { message: NotificationMessage } | { component: AlertComponent };

/** How each notification is drawn, by its id. */
export const CustomNotifications = new Map<string, RegistryEntry>();

interface Registration {
  /** Drawn by the default alert. */
  messages?: Record<string, NotificationMessage>;
  /** Draw themselves. */
  components?: Record<string, AlertComponent>;
}

export function RegisterNotification({ messages = {}, components = {} }: Registration) {
  for (const [id, message] of Object.entries(messages)) CustomNotifications.set(id, { message });
  for (const [id, component] of Object.entries(components)) CustomNotifications.set(id, { component });

  return {
    hook: creatorShowNotificationHook(),
    hookClose: creatorHideNotificationHook(),
    saga: creatorSagaNotification(),
    sagaClose: creatorSagaNotificationClose(),
  };
}
