import type { ComponentType } from 'react';
import {
  creatorHideNotificationHook,
  creatorSagaNotification,
  creatorSagaNotificationClose,
  creatorShowNotificationHook,
} from './creators';
import type { AlertProps, NotificationContents, NotificationMessage } from './types';

/** `never` accepts texts and components with any type of settings. */
type RegistryEntry = { message: NotificationMessage<never> } | { component: ComponentType<AlertProps<never>> };

/** For notifications that the app doesn't show yet. */
export const notShownYet = () => '';

export const CustomNotifications = new Map<string, RegistryEntry>();

/** Registers what a feature's notifications show. */
export function RegisterNotification<Names extends Record<string, string>, WithComponent extends keyof Names = never>(
  names: Names,
  { messages, components }: NotificationContents<Names, WithComponent>,
) {
  // `Object.entries` loses the types, which `NotificationContents` has checked.
  const addEntry = (key: string, entry: unknown) =>
    CustomNotifications.set(names[key] as string, entry as RegistryEntry);
  for (const [key, message] of Object.entries(messages)) addEntry(key, { message });
  for (const [key, component] of Object.entries(components ?? {})) addEntry(key, { component });

  return {
    hook: creatorShowNotificationHook(),
    hookClose: creatorHideNotificationHook(),
    saga: creatorSagaNotification(),
    sagaClose: creatorSagaNotificationClose(),
  };
}
