import { useContext, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { getNotificationsList, setNotificationsViewed } from '@/_services/user/actions';
import type { UserNotification } from '@/_services/user/lateRecords';
import {
  getLoggedUserTimezone,
  getNotificationsByTime,
  getUserNotificationsRequestStatus,
} from '@/_services/user/selectors';
import { inTimezone } from '@/core/date/serverDate';
import { getInitDataSportServiceSelector } from '@/core/init-data/selectors';
import { usePickByLang } from '@/core/locale/usePickByLang';
import { unescapeHtml } from '@/core/media/unescapeHtml';
import { useFetch } from '@/core/queries/useFetch';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { go } from '@/core/routing/history';
import { useLayoutEffectOn } from '@/core/useEffectOn';
import { contextCloseChat } from '@/system/notifications/closeChat';
import { Button } from '@/ui/button';
import { LoadingFailed } from '@/ui/feedback';
import { PageScrollContext } from '@/ui/scroll/PageScroll';
import { Typography } from '@/ui/typography';
import { useDelayedCall } from '@/ui/useDelayedCall';
import { usePushChatTranslationMessages } from '../messages';
import { ChatBubble, ChatEmpty, ChatMessageTitle } from './ChatParts';

/** The player's notifications, oldest first. */
export function ChatNotifications() {
  const { noNewNotifications } = usePushChatTranslationMessages();
  const notifications = useSelector(getNotificationsByTime);
  const request = useFetch(useSelector(getUserNotificationsRequestStatus), getNotificationsList());

  if (!notifications.length) {
    if (request.status === ERequestStatus.REJECTED) return <LoadingFailed retry={request.retry} />;
    return <ChatEmpty text={noNewNotifications} />;
  }
  return <NewestNotifications notifications={notifications} />;
}

/** Number of notifications that are rendered at first, and that are added each time the player reaches the top. */
const PAGE_SIZE = 20;

/** Renders only the newest notifications, since the list may be very long. Adds older ones when the player scrolls up. */
function NewestNotifications({ notifications }: { notifications: UserNotification[] }) {
  const pageScroll = useContext(PageScrollContext);
  const [count, setCount] = useState(PAGE_SIZE);
  const listEnd = useRef<View>(null);
  /** Position of the list's end before older notifications were added. */
  const previousEnd = useRef<number>(undefined);
  const hasOlder = count < notifications.length;
  const listStart = useWhenSeen(hasOlder, () => {
    previousEnd.current = pageScroll.locate(listEnd.current).top;
    setCount(count + PAGE_SIZE);
  });
  // Scrolls by the height of the notifications that were added above, so that the visible ones stay in place.
  const keepScrollPosition = () => {
    if (previousEnd.current === undefined) return;
    pageScroll.scrollBy(pageScroll.locate(listEnd.current).top - previousEnd.current);
  };
  useLayoutEffectOn(keepScrollPosition, count);

  return (
    <>
      {/*
        Marks the top of the list: when the player scrolls near it, older notifications are added. Not rendered for a
        short list, which would otherwise scroll past its end.
      */}
      {hasOlder && <View ref={listStart} style={stylesBase.listStart} />}
      {notifications.slice(-count).map((notification) => (
        <ChatNotification key={notification._id} notification={notification} />
      ))}
      <View ref={listEnd} />
    </>
  );
}

function ChatNotification({ notification }: { notification: UserNotification }) {
  const { _id, viewed, created, text, button_text } = notification;
  const messages = usePushChatTranslationMessages();
  const pick = usePickByLang();
  const label = pick(button_text);

  const dispatch = useDispatch();
  const closeChat = useContext(contextCloseChat);
  const buttonUrl = useButtonUrl(notification);
  const timezone = useSelector(getLoggedUserTimezone);
  const card = useWhenSeen(!viewed, () => dispatch(setNotificationsViewed([_id])));

  return (
    <ChatBubble ref={card} kind={viewed ? 'default' : 'secondary'} style={stylesBase.card}>
      <ChatMessageTitle
        name={
          <Typography strong kind="primary-1-400">
            {messages.dearPlayer}
          </Typography>
        }
        label={
          viewed ? (
            <Typography size="sm" kind="primary-1-300">
              {created && inTimezone(created, timezone).format('DD.MM.YYYY, HH:mm')}
            </Typography>
          ) : (
            <Typography size="xs" kind="brand-color-1-500" transforms="uppercase">
              {messages.new}
            </Typography>
          )
        }
      />
      <Typography kind="primary-1-400">{unescapeHtml(pick(text))}</Typography>
      {buttonUrl && label && (
        <Button
          size="s"
          text={label}
          style={stylesBase.button}
          onPress={() => {
            closeChat?.();
            go(buttonUrl);
          }}
        />
      )}
    </ChatBubble>
  );
}

/** Delay in ms before a visible card counts as seen. Longer than the first scroll to the newest card takes. */
const SEEN_DELAY = 600;

/** Calls `onSeen` once the view with the returned ref is visible and the list has stopped scrolling. */
function useWhenSeen(isEnabled: boolean, onSeen: () => void) {
  const pageScroll = useContext(PageScrollContext);
  const view = useRef<View>(null);
  const delayed = useDelayedCall(SEEN_DELAY);
  const checkVisible = useEffectEvent(() => pageScroll.isVisible(view.current) && onSeen());

  useEffect(() => {
    if (!isEnabled) return;
    const checkLater = () => delayed.call(() => checkVisible());
    checkLater();
    return pageScroll.subscribe(checkLater);
  }, [isEnabled, pageScroll, delayed]);

  return view;
}

function useButtonUrl({ event, button_url, m_button_url }: UserNotification) {
  const sport = useSelector(getInitDataSportServiceSelector);
  if (event?.type === 'sport' && sport) return `${sport.url ?? ''}${button_url ?? ''}`;
  return m_button_url || button_url;
}

const stylesBase = StyleSheet.create({
  // High enough to be seen before the player reaches the top.
  listStart: { position: 'absolute', top: 0, width: 1, height: 600, pointerEvents: 'none' },
  card: { width: '100%' },
  button: { alignSelf: 'center', marginTop: 8 },
});
