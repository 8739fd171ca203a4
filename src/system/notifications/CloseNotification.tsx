import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { endNotification } from './actions';

/** Closes the notification immediately. Others with its id may have a text, so they stay. */
export function CloseNotification() {
  const dispatch = useDispatch();
  useEffect(() => void dispatch(endNotification()), [dispatch]);
  return null;
}
