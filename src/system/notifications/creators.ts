import { useDispatch } from 'react-redux';
import type { NoSettings } from '@/system/settings';
import { hideNotification, showNotification } from './actions';
import type { NotificationName, NotificationOptions } from './types';

/** Defines a notification's name, with the type of its settings: `notificationName<{ amount: string }>('…')`. */
export const notificationName = <Settings = NoSettings>(id: string) => id as NotificationName<Settings>;

type ShowArguments<Settings> = NoSettings extends Settings
  ? [options?: NotificationOptions<Settings>]
  : [options: NotificationOptions<Settings>];

function useShowNotification<Settings extends object>(id: NotificationName<Settings>) {
  const dispatch = useDispatch();
  return (...[options]: ShowArguments<Settings>) => {
    dispatch(showNotification({ ...options, id }));
  };
}

function useHideNotification(id: string) {
  const dispatch = useDispatch();
  return () => {
    dispatch(hideNotification(id));
  };
}

/**
 * Each feature exports the hook under a name of its own:
 *
 *     export const useShopNotification = creatorShowNotificationHook();
 *
 * In a component: `const notify = useShopNotification(name);`.
 */
export const creatorShowNotificationHook = () => useShowNotification;
export const creatorHideNotificationHook = () => useHideNotification;

/** For sagas: `yield* put(sagaShopNotification(name, { status: 'success' }));` */
export const creatorSagaNotification =
  () =>
  <Settings extends object>(id: NotificationName<Settings>, ...[options]: ShowArguments<Settings>) =>
    showNotification({ ...options, id });
export const creatorSagaNotificationClose = () => (id: string) => hideNotification(id);
