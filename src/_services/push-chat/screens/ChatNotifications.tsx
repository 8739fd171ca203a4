import { use } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { getNotificationsList, setNotificationsViewed } from '@/_services/user/actions';
import { getUserNotifications, getUserNotificationsRequestStatus } from '@/_services/user/selectors';
import type { UserNotification } from '@/_services/user/types';
import { getInitDataSportServiceSelector } from '@/core/init-data/selectors';
import { usePickByLang } from '@/core/locale/usePickByLang';
import { unescapeHtml } from '@/core/media/unescapeHtml';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { useAsk } from '@/core/redux/useAsk';
import { go } from '@/core/routing/history';
import { contextCloseChat } from '@/system/notifications/closeChat';
import { Button } from '@/ui/button';
import { LoadingFailed } from '@/ui/feedback';
import { useWhenNear } from '@/ui/scroll/useWhenNear';
import { Typography } from '@/ui/typography';
import { readChatDate } from '../chatDate';
import { usePushChatTranslationMessages } from '../messages';
import { ChatBubble, ChatEmpty, ChatMessageTitle } from './ChatParts';

export function ChatNotifications() {
  const { noNewNotifications } = usePushChatTranslationMessages();
  const dispatch = useDispatch();
  const notifications = useSelector(getUserNotifications);
  const request = useAsk(useSelector(getUserNotificationsRequestStatus), () => dispatch(getNotificationsList()));

  if (!notifications.length) {
    if (request.status === ERequestStatus.REJECTED) return <LoadingFailed retry={request.retry} />;
    return <ChatEmpty text={noNewNotifications} />;
  }
  return notifications.map((notification) => <ChatNotification key={notification._id} notification={notification} />);
}

function ChatNotification({ notification }: { notification: UserNotification }) {
  const { _id, viewed, created, text, button_text } = notification;
  const messages = usePushChatTranslationMessages();
  const pick = usePickByLang();
  const label = pick(button_text);

  const dispatch = useDispatch();
  const closeChat = use(contextCloseChat);
  const target = useTarget(notification);
  const card = useWhenNear(viewed ? undefined : () => dispatch(setNotificationsViewed([_id])));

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
              {formatDate(created)}
            </Typography>
          ) : (
            <Typography size="xs" kind="brand-color-1-500" transforms="uppercase">
              {messages.new}
            </Typography>
          )
        }
      />
      <Typography kind="primary-1-400">{unescapeHtml(pick(text))}</Typography>
      {target && label && (
        <Button
          size="s"
          text={label}
          style={stylesBase.button}
          onPress={() => {
            closeChat?.();
            go(target);
          }}
        />
      )}
    </ChatBubble>
  );
}

/** The same for every language: "05.03.2024, 09:07". */
const formatDate = (date?: string) =>
  readChatDate(date)?.toLocaleString('uk', {
    year: 'numeric',
    month: '2-digit',
    day: '2-digit',
    hour: '2-digit',
    minute: '2-digit',
  });

function useTarget({ event, button_url, m_button_url }: UserNotification) {
  const sport = useSelector(getInitDataSportServiceSelector);
  if (event?.type === 'sport' && sport) return `${sport.url ?? ''}${button_url ?? ''}`;
  return m_button_url || button_url;
}

const stylesBase = StyleSheet.create({
  card: { width: '100%' },
  button: { alignSelf: 'center', marginTop: 8 },
});
