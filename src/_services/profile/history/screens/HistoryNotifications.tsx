/*
 * Lists the user's notifications, with the order of the store reversed, and reports them as
 * viewed. `useHistoryNotifications` fetches the list and sends the report, while each row picks
 * its texts by language, adds a start time where one applies and works out its link. Both the
 * times of creation and those of events use the timezone of the user's account.
 */
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { getNotificationsList, setNotificationsViewed } from '@/_services/user/actions';
import type { UserNotification } from '@/_services/user/records';
import {
  getLoggedUserTimezone,
  getNotificationsByTime,
  getNotificationsState,
  getUserNotificationsRequestStatus,
} from '@/_services/user/selectors';
import { inTimezone } from '@/core/date/serverDate';
import { getInitDataLastGeoSelector, getInitDataSportServiceSelector } from '@/core/init-data/selectors';
import { usePickByLang } from '@/core/language/usePickByLang';
import { unescapeHtml } from '@/core/media/unescapeHtml';
import { useFetch } from '@/core/queries/useFetch';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { go } from '@/core/routing/history';
import { useEffectOn } from '@/core/useEffectOn';
import { AsyncContent } from '@/ui/feedback';
import { LongList } from '@/ui/scroll/LongList';
import { TableCell, TableComponent, TableRow } from '@/ui/table';
import { Link, Typography } from '@/ui/typography';
import { useHistoryNotificationMessages } from '../../profileTranslationMessages';
import { timeRemainBeforeEvent } from '../eventTime';
import { HistoryRow } from './HistoryTable';

/** Opening the list marks the notifications as seen. */
export function HistoryNotifications() {
  const { description, date } = useHistoryNotificationMessages();
  const { notifications, tz, ...request } = useHistoryNotifications();
  // Counts as blank only while there is nothing to show and no request has succeeded. A refetch
  // therefore keeps the old rows on screen, and a list that loaded empty still shows the table
  // header.
  return (
    <AsyncContent {...request} isBlank={!notifications.length && request.status !== ERequestStatus.FULFILLED}>
      <TableComponent style={stylesBase.table}>
        <TableRow is="header">
          <TableCell style={stylesBase.description}>
            <Typography strong size="sm">
              {description}
            </Typography>
          </TableCell>
          <TableCell style={stylesBase.date}>
            <Typography strong size="sm" align="right">
              {date}
            </Typography>
          </TableCell>
        </TableRow>
        <LongList name="notifications" batch={12}>
          {notifications.map((notification, index) => (
            <HistoryNotification key={notification._id || `#${index}`} notification={notification} timezone={tz} />
          ))}
        </LongList>
      </TableComponent>
    </AsyncContent>
  );
}

function useHistoryNotifications() {
  const dispatch = useDispatch();
  const notifications = useSelector(getNotificationsByTime);
  const { unseenNotifications } = useSelector(getNotificationsState);
  const request = useFetch(useSelector(getUserNotificationsRequestStatus), getNotificationsList());

  // The effect depends on the joined ids, for example "a,b", because `map` returns a new array on
  // each render. Compared by identity, that array would send the report again and again.
  const unseenIds = unseenNotifications.map(({ _id }) => _id);
  // Reports each visit to the server, even without new notifications.
  useEffectOn(() => void dispatch(setNotificationsViewed(unseenIds)), unseenIds.join());

  // Reverses a copy, since `reverse` works in place and would alter the array held by the
  // selector.
  return { notifications: [...notifications].reverse(), tz: useSelector(getLoggedUserTimezone), ...request };
}

function HistoryNotification({ notification, timezone }: { notification: UserNotification; timezone: number }) {
  const pickText = usePickByLang();
  const lastGeo = useSelector(getInitDataLastGeoSelector);
  const to = useNotificationLink(notification);
  const { text, button_text, event, created } = notification;

  const label = unescapeHtml(pickText(button_text));
  // Sports events get no start time in front of their text. For others the prefix is empty unless
  // the notification has `event_unixtime`.
  const eventTime = event?.type === 'sport' ? '' : timeRemainBeforeEvent(timezone, notification, lastGeo);
  // A link needs both a target and a label. If either is empty, the row cannot be pressed and
  // shows the text alone.
  const hasLink = to && label;
  return (
    // The whole row is pressable, as the link alone is too small a target.
    <HistoryRow onPress={hasLink ? () => go(to) : undefined}>
      <TableCell style={stylesBase.description}>
        <Typography size="sm">
          {eventTime}
          {unescapeHtml(pickText(text))}{' '}
          {hasLink ? (
            <Link size="sm" to={to} kind="brand-color-3-500">
              {label}
            </Link>
          ) : null}
        </Typography>
      </TableCell>
      <TableCell style={stylesBase.date}>
        <Typography size="sm" align="right">
          {created && inTimezone(created, timezone).format('DD.MM.YYYY\nHH:mm')}
        </Typography>
      </TableCell>
    </HistoryRow>
  );
}

/** For sports events, `button_url` is relative to the sportsbook's URL. */
function useNotificationLink({ event, button_url, m_button_url }: UserNotification) {
  // Read before the early return, because hooks must run in the same order on every render.
  const sport = useSelector(getInitDataSportServiceSelector);
  if (event?.type !== 'sport') return m_button_url;
  // Sports events prefer `button_url` and fall back to `m_button_url`, while other notifications
  // use only the latter.
  const path = button_url || m_button_url;
  // With the URL "/sport" and the path "/event/7" the link is "/sport/event/7". If one of them is
  // missing, the result is falsy and the row has no link.
  return sport?.url && path && `${sport.url}${path}`;
}

/**
 * The date column has a fixed width and the description takes the rest, so the header and the rows
 * line up.
 */
const stylesBase = StyleSheet.create({
  table: { paddingVertical: 16 },
  description: { flex: 1, paddingVertical: 8, paddingRight: 12 },
  date: { width: 84 },
});
