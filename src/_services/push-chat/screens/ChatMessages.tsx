/*
 * Shows the support conversation from the Redux store. Confirmed entries pass through
 * `NewestEntries`, which starts with the newest 50, and the waiting texts follow as dimmed
 * bubbles. An entry with a `message` becomes a speech bubble, any other entry a centred line about
 * the closed session. Unread messages dispatch their read action when they come near the visible
 * area, and the `isRead` flag from the store then switches that tracking off.
 */
import type { ComponentProps } from 'react';
import { Trans } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { parseServerDate } from '@/core/date/serverDate';
import { unescapeHtml } from '@/core/media/unescapeHtml';
import { useScreenChanger } from '@/ui/screen';
import { useWhenNear } from '@/ui/scroll/useWhenNear';
import { Typography } from '@/ui/typography';
import { setChatMessageAsRead } from '../actions';
import { usePushChatTranslationMessages } from '../messages';
import { getChatMessages, getWaitingMessages } from '../selectors';
import { EPushChatMessageFrom, type PushChatMessage, type PushChatServiceMessage, SESSION_CLOSED } from '../types';
import { ChatBubble, ChatEmpty, ChatMessageTitle } from './ChatParts';
import { NewestEntries } from './NewestEntries';

/** The conversation, followed by the player's messages that the server hasn't confirmed yet. */
export function ChatMessages() {
  const { noNewMessages, sending } = usePushChatTranslationMessages();
  const entries = useSelector(getChatMessages);
  const waiting = useSelector(getWaitingMessages);
  // In a browser this hook causes an additional update. One for each message would exceed React's limit when many arrive
  // at once.
  const { height } = useScreenChanger();

  // Waiting texts count as content, so the player's first message is visible at once, although no
  // confirmed entry exists yet.
  if (!entries.length && !waiting.length) return <ChatEmpty text={noNewMessages} />;
  return (
    <>
      <NewestEntries entries={entries} pageSize={50}>
        {(entry, index) =>
          'message' in entry ? (
            <ChatMessage key={entry.message.id || index} message={entry.message} screenHeight={height} />
          ) : (
            <ChatServiceMessage key={entry.serviceMessage.date} message={entry.serviceMessage} />
          )
        }
      </NewestEntries>
      {waiting.map(({ text }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two messages may have the same text
        <Bubble key={`${index} ${text}`} isOwn time={sending} text={text} style={stylesBase.waiting} />
      ))}
    </>
  );
}

/** Messages also count as read up to this many screen heights below the visible area. */
const SCREENS_AHEAD = 5;

interface ChatMessageProps {
  message: PushChatMessage;
  screenHeight: number;
}

/**
 * Tracks messages from both sides in the same way: only `isRead` decides whether there is a
 * callback, not the sender.
 */
function ChatMessage({ message: { id, from, date, text, isRead }, screenHeight }: ChatMessageProps) {
  const dispatch = useDispatch();
  const markAsRead = () => dispatch(setChatMessageAsRead(id));
  // Without a callback there is nothing left to dispatch for a message that is already read. On a
  // screen 800 high the distance is 800 * 5 = 4000.
  const bubbleRef = useWhenNear(isRead ? undefined : markAsRead, screenHeight * SCREENS_AHEAD);

  return (
    <Bubble
      ref={bubbleRef}
      isOwn={from === EPushChatMessageFrom.USER}
      time={formatTime(date)}
      text={unescapeHtml(text)}
    />
  );
}

/**
 * The empty locale list selects the device's default locale. A date that can't be parsed gives
 * undefined, so the bubble shows no time instead of "Invalid Date".
 */
function formatTime(date: string) {
  const time = parseServerDate(date);
  return time.isValid() ? time.toDate().toLocaleTimeString([], { hour: '2-digit', minute: '2-digit' }) : undefined;
}

/**
 * `ref` has to reach `ChatBubble`, since `ChatMessage` uses it to find out where the bubble is.
 */
interface BubbleProps extends Pick<ComponentProps<typeof ChatBubble>, 'ref' | 'style'> {
  isOwn: boolean;
  /** Time of the message, or a note that it is being sent. */
  time?: string;
  text: string;
}

/**
 * Shared by confirmed and waiting messages. `isOwn` alone decides the side, the colours, the name
 * and the online dot, so both look the same apart from the style passed in.
 */
function Bubble({ isOwn, time, text, ...rest }: BubbleProps) {
  const { support, you } = usePushChatTranslationMessages();
  const color = isOwn ? 'secondary-17' : 'primary-1-500';
  return (
    <ChatBubble {...rest} kind={isOwn ? 'info' : 'secondary'} align={isOwn ? 'right' : 'left'}>
      <ChatMessageTitle
        name={
          <Typography strong kind={color}>
            {isOwn ? you : support}
          </Typography>
        }
        // Support is always shown as online.
        isOnline={!isOwn}
        label={
          <Typography size="sm" kind={color}>
            {time}
          </Typography>
        }
      />
      <Typography kind={color}>{text}</Typography>
    </ChatBubble>
  );
}

/**
 * Other types of service message stay in the list but take up no space. `timestamp` is in
 * milliseconds and can go straight into `Date`, unlike the date strings of chat messages.
 */
function ChatServiceMessage({ message: { type, date: timestamp } }: { message: PushChatServiceMessage }) {
  if (type !== SESSION_CLOSED) return null;
  const time = new Date(timestamp).toLocaleString([], {
    year: 'numeric',
    month: 'numeric',
    day: 'numeric',
    hour: '2-digit',
    minute: '2-digit',
    second: '2-digit',
  });
  return (
    <ChatBubble>
      <Typography kind="primary-1-300" align="center">
        <Trans
          i18nKey="Session <2>closed</2> at {{time}}"
          values={{ time }}
          components={{ 2: <Typography strong kind="primary-1-400" /> }}
        />
      </Typography>
    </ChatBubble>
  );
}

const stylesBase = StyleSheet.create({ waiting: { opacity: 0.6 } });
