import { Suspense } from 'react';
import { useSelector } from 'react-redux';
import { getModals } from '@/system/modals/selectors';
import { getNotifications } from '@/system/notifications/selectors';
import { lateComponent } from './loadAfterStart';

const ModalList = lateComponent('ModalList');
const NotificationList = lateComponent('NotificationList');

/** Renders modals and notices. Their components load after the first page, or when the first one opens. */
export function Popups() {
  const modals = useSelector(getModals);
  const notifications = useSelector(getNotifications);
  return (
    <Suspense>
      {modals.length > 0 && <ModalList />}
      {notifications.length > 0 && <NotificationList />}
    </Suspense>
  );
}
