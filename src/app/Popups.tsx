import { Suspense } from 'react';
import { useSelector } from 'react-redux';
import { getModals } from '@/system/modals/selectors';
import { getNotifications } from '@/system/notifications/selectors';
import { later } from './later';

const ModalList = later('ModalList');
const NotificationList = later('NotificationList');

/** Windows and notices. What they look like loads after the first page, or with the first of them. */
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
