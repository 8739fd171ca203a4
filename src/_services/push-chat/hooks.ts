/*
 * Keeps the chat's view state: whether the dialog is open, and which tab it shows. Both live in
 * React state, and the player's choices are also written to local storage to be read on a later
 * mount. Unread messages take precedence over what was stored: they open the dialog outside games
 * and select the messages tab.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getNotificationsList } from '@/_services/user/actions';
import { useUserIsLogged } from '@/_services/user/hooks';
import { getNotificationsState, getUserNotificationsRequestStatus } from '@/_services/user/selectors';
import { useFetch } from '@/core/queries/useFetch';
import { ELocalStorageKeys } from '@/core/storage/keys';
import { localStorageManager } from '@/core/storage/localStorageManager';
import { wsSetChatStart } from './actions';
import { getChatMessagesUnreadSize, getChatStatus } from './selectors';
import { EPushChatConversationStatus } from './types';

const { PUSH_CHAT_LAST_OPEN_STATE, CHAT_ACTIVE_TAB } = ELocalStorageKeys;
/**
 * Created once here and shared, because `getChatMessagesUnreadSize` is a factory and would return
 * a new selector for each call in a render.
 */
export const getUnreadCount = getChatMessagesUnreadSize();

/** Loads messages and notifications, and opens the chat window during a conversation. */
export function usePushChat(isGame: boolean) {
  const dispatch = useDispatch();
  const isLogged = useUserIsLogged();
  const chatStatus = useSelector(getChatStatus);
  const sizeOfUnreadMessages = useSelector(getUnreadCount);
  const { notifications } = useSelector(getNotificationsState);
  const [showDialog, setShowDialog] = useState(false);

  useFetch(useSelector(getUserNotificationsRequestStatus), isLogged ? getNotificationsList() : undefined);
  useEffect(() => {
    if (isLogged) dispatch(wsSetChatStart());
  }, [isLogged, dispatch]);

  // Without a stored state the dialog opens, since only '0' counts as closed. After '0' it needs
  // unread messages: with 0 unread it stays closed, with 1 it opens.
  useEffect(() => {
    if (isGame || chatStatus !== EPushChatConversationStatus.START) return;
    // The storage answers later. The cleanup clears this flag so that an answer for outdated
    // values, or after unmounting, doesn't open the dialog.
    let isCurrent = true;
    localStorageManager.getValue(PUSH_CHAT_LAST_OPEN_STATE).then((storedState) => {
      const wasClosed = storedState === '0';
      if (isCurrent && (!wasClosed || sizeOfUnreadMessages > 0)) setShowDialog(true);
    });
    return () => {
      isCurrent = false;
    };
  }, [isGame, chatStatus, sizeOfUnreadMessages]);

  // The automatic opening above calls `setShowDialog` directly instead, so a stored '0' remains
  // until the player opens the chat with the button.
  const setOpen = (isOpen: boolean) => {
    setShowDialog(isOpen);
    localStorageManager.setValue(PUSH_CHAT_LAST_OPEN_STATE, isOpen ? '1' : '0');
  };
  return {
    notificationsList: notifications,
    sizeOfUnreadMessages,
    showDialog,
    onClickButton: () => setOpen(!showDialog),
    onCloseDialog: () => setOpen(false),
  };
}

export enum ETabsItems {
  MESSAGES = 'messages',
  NOTIFICATIONS = 'notifications',
}

/**
 * Guards against an empty or unknown stored value, which leaves the messages tab selected.
 */
const isTab = (value: unknown): value is ETabsItems => Object.values<unknown>(ETabsItems).includes(value);

export function useActivePushTab() {
  const [tab, setTab] = useState(ETabsItems.MESSAGES);
  const hasUnreadMessages = useSelector(getUnreadCount) > 0;

  const selectTab = (next: ETabsItems) => {
    setTab(next);
    localStorageManager.setValue(CHAT_ACTIVE_TAB, next);
  };
  const restoreTab = useEffectEvent(async () => {
    // The dialog opens for new messages, so their tab replaces the stored one.
    if (hasUnreadMessages) return selectTab(ETabsItems.MESSAGES);
    const storedTab = await localStorageManager.getValue(CHAT_ACTIVE_TAB);
    if (isTab(storedTab)) setTab(storedTab);
  });
  // Runs once per mount. As an effect event, `restoreTab` sees the current unread state without
  // making it a dependency; otherwise a message arriving later would move the player away from the
  // chosen tab.
  useEffect(() => void restoreTab(), []);

  return [tab, selectTab] as const;
}
