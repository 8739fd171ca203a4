import { useDispatch } from 'react-redux';
import { hideNotification, showNotification } from './actions';
import type { NotificationOptions } from './types';

function useShowNotification(id: string) {
  const dispatch = useDispatch();
  return (options?: NotificationOptions) => {
    dispatch(showNotification({ ...options, id }));
  };
}

function useHideNotification(id: string) {
  const dispatch = useDispatch();
  return () => {
    dispatch(hideNotification(id));
  };
}

/** `export const useShopNotification = creatorShowNotificationHook();`, then `const notify = useShopNotification(id);` */
export const creatorShowNotificationHook = () => useShowNotification;
export const creatorHideNotificationHook = () => useHideNotification;

/** These build the action for a workflow to put: `yield* put(sagaShopNotification(id, { status: 'success' }));` */
export const creatorSagaNotification = () => (id: string, options?: NotificationOptions) =>
  showNotification({ ...options, id });
export const creatorSagaNotificationClose = () => (id: string) => hideNotification(id);
