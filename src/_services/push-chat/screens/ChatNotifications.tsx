/*
 * Lists the player's notifications as cards, starting with the newest 20, and requests them
 * through `useFetch`. A card that stays in view long enough dispatches its id as viewed; the
 * store's `viewed` flag then replaces the "new" label with the date and stops the tracking. Texts
 * come in several languages, so they are picked by language first and unescaped afterwards.
 */
import { useContext } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { getNotificationsList, setNotificationsViewed } from '@/_services/user/actions';
import type { UserNotification } from '@/_services/user/records';
import {
  getLoggedUserTimezone,
  getNotificationsByTime,
  getUserNotificationsRequestStatus,
} from '@/_services/user/selectors';
import { inTimezone } from '@/core/date/serverDate';
import { getInitDataSportServiceSelector } from '@/core/init-data/selectors';
import { usePickByLang } from '@/core/language/usePickByLang';
import { unescapeHtml } from '@/core/media/unescapeHtml';
import { useFetch } from '@/core/queries/useFetch';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { go } from '@/core/routing/history';
import { contextCloseChat } from '@/system/notifications/closeChat';
import { Button } from '@/ui/button';
import { LoadingFailed } from '@/ui/feedback';
import { Typography } from '@/ui/typography';
import { usePushChatTranslationMessages } from '../messages';
import { ChatBubble, ChatEmpty, ChatMessageTitle } from './ChatParts';
import { NewestEntries, useWhenSeen } from './NewestEntries';

/** The player's notifications, oldest first. */
export function ChatNotifications() {
  const { noNewNotifications } = usePushChatTranslationMessages();
  const notifications = useSelector(getNotificationsByTime);
  const request = useFetch(useSelector(getUserNotificationsRequestStatus), getNotificationsList());

  // The request's status only matters while there is nothing to list: a failed reload doesn't hide
  // notifications that the store already has.
  if (!notifications.length) {
    if (request.status === ERequestStatus.REJECTED) return <LoadingFailed retry={request.retry} />;
    // No spinner: `usePushChat` requests the notifications before the chat opens.
    return <ChatEmpty text={noNewNotifications} />;
  }
  return (
    <NewestEntries entries={notifications} pageSize={20}>
      {(notification, index) => <ChatNotification key={notification._id || `#${index}`} notification={notification} />}
    </NewestEntries>
  );
}

function ChatNotification({ notification }: { notification: UserNotification }) {
  const { _id, viewed, created, text, button_text } = notification;
  const messages = usePushChatTranslationMessages();
  const pick = usePickByLang();
  // An empty label also hides the button, even if the notification has a URL.
  const label = unescapeHtml(pick(button_text));

  const dispatch = useDispatch();
  const closeChat = useContext(contextCloseChat);
  const buttonUrl = useButtonUrl(notification);
  // The date follows the timezone from the player's account, whereas the times of chat messages
  // follow the device.
  const timezone = useSelector(getLoggedUserTimezone);
  // The action takes a list of ids, but each card reports only its own, after it has been visible
  // for the delay in `useWhenSeen`. Once `viewed` is true the hook is disabled, so the card isn't
  // reported again.
  const cardRef = useWhenSeen(!viewed, () => dispatch(setNotificationsViewed([_id])));

  return (
    <ChatBubble ref={cardRef} kind={viewed ? 'default' : 'secondary'} style={stylesBase.card}>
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
            // Closes the chat before the route changes. The context may hold no function, and then
            // only the navigation happens.
            closeChat?.();
            go(buttonUrl);
          }}
        />
      )}
    </ChatBubble>
  );
}

/** Sports events use `button_url`, which is relative to the sportsbook's URL. */
function useButtonUrl({ event, button_url, m_button_url }: UserNotification) {
  const sport = useSelector(getInitDataSportServiceSelector);
  // The two parts are joined without adding a slash: "/sports" and "/live" give "/sports/live".
  // Until the sport data is in the store, such an event falls through to the line below.
  if (event?.type === 'sport' && sport) return `${sport.url ?? ''}${button_url ?? ''}`;
  // `||` rather than `??`, so that an empty `m_button_url` also falls back to `button_url`.
  return m_button_url || button_url;
}

const stylesBase = StyleSheet.create({
  card: { width: '100%' },
  button: { alignSelf: 'center', marginTop: 8 },
});
