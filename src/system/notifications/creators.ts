import { useDispatch } from 'react-redux';
import { hideNotification, showNotification } from './actions';
import type { NotificationOptions } from './types';

/** `export const useShopNotification = creatorShowNotificationHook();`, then `const notify = useShopNotification(id);` */
export function creatorShowNotificationHook() {
  return function useShowNotification(id: string) {
    const dispatch = useDispatch();
    return (options?: NotificationOptions) => {
      dispatch(showNotification({ ...options, id }));
    };
  };
}

export function creatorHideNotificationHook() {
  return function useHideNotification(id: string) {
    const dispatch = useDispatch();
    return () => {
      dispatch(hideNotification(id));
    };
  };
}

/** The product builds the action; the workflow puts it. */
export function creatorSagaNotification() {
  return (id: string, options?: NotificationOptions) => showNotification({ ...options, id });
}

export function creatorSagaNotificationClose() {
  return (id: string) => hideNotification(id);
}
