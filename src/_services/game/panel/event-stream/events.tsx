/*
 * Turns an event into a row with a translated sentence. `EventStreamItem` picks a component by the
 * event's kind, and each component gets `isYou` and the press handler from `useEventStreamData`
 * and hands its content to `Event`. `isYou` chooses between a sentence that addresses the player
 * and one that gives the `nick`.
 */
import { Trans } from 'react-i18next';
import { useSelector } from 'react-redux';
import type { NotificationStripItem } from '@/_services/event-stream/types';
import { AmountWithExchange } from '@/_services/user/amount';
import { useUserCurrency } from '@/_services/user/hooks';
import { getUserGameCurrencySelector } from '@/_services/user/selectors';
import { unescapeHtml } from '@/core/media/unescapeHtml';
import { Typography } from '@/ui/typography';
import { Event } from './Event';
import { ERenderContent, getCurrentRenderContent } from './getCurrentRenderContent';
import { useEventStreamData } from './useEventStreamData';

export interface EventStreamItemProps {
  notification: NotificationStripItem;
  /** Whether the event is new. Its row then slides in. */
  isInserted?: boolean;
}

/**
 * The components are function declarations further down, which are hoisted and so already defined
 * here.
 */
const rows = {
  [ERenderContent.BIG_WIN]: EventStreamBigWin,
  [ERenderContent.GAME_ACHIEVEMENT]: EventStreamGameAchievement,
  [ERenderContent.STATUS_ACHIEVEMENT]: EventStreamStatusAchievement,
  [ERenderContent.GENERAL_ACHIEVEMENT]: EventStreamGeneralAchievement,
};

/** Row for an event of any kind. Renders nothing for an unknown event. */
export function EventStreamItem(props: EventStreamItemProps) {
  const kind = getCurrentRenderContent(props.notification);
  // Compares with undefined, since `BIG_WIN` is 0 and a plain truth test would drop every big win.
  const Row = kind === undefined ? undefined : rows[kind];
  return Row && <Row {...props} />;
}

export function EventStreamBigWin({ notification, isInserted }: EventStreamItemProps) {
  const { nick, game, amount = 0, currency } = notification;
  const { isYou, playGame } = useEventStreamData(notification);
  const ownCurrency = useUserCurrency();
  const gameCurrency = useSelector(getUserGameCurrencySelector);
  // If the event names no currency, the amount is taken to be in the player's own. The target is
  // the currency of the game.
  const wonAmount = (
    <AmountWithExchange
      value={amount}
      sourceCurrency={currency || ownCurrency || ''}
      destinationCurrency={gameCurrency}
    />
  );
  const gameName = unescapeHtml(game?.name);
  // The tag numbers count the parts of the sentence from 0, text included. The second sentence
  // starts with `{{nick}}`, which moves the amount from 1 to 2 and the game's name from 3 to 4.
  // Translations must keep these numbers, since `components` is matched by them.
  return (
    <Event
      withAnim={isInserted}
      hasMask
      uri={game?.game_vertical_image.original}
      onPress={playGame}
      content={
        isYou ? (
          <Trans
            i18nKey="You have just won <1></1> in <3>{{gameName}}</3>"
            values={{ gameName }}
            components={{ 1: wonAmount, 3: highlighted }}
          />
        ) : (
          <Trans
            i18nKey="{{nick}} has just won <2></2> in <4>{{gameName}}</4>"
            values={{ nick, gameName }}
            components={{ 2: wonAmount, 4: highlighted }}
          />
        )
      }
    />
  );
}

/**
 * The picture comes from the event's own images and not from the game, and has no mask.
 */
export function EventStreamGameAchievement({ notification, isInserted }: EventStreamItemProps) {
  const { nick, game } = notification;
  const { isYou, playGame, imageSrc, statusName } = useEventStreamData(notification);
  const gameName = unescapeHtml(game?.name);
  return (
    <Event
      withAnim={isInserted}
      uri={imageSrc}
      onPress={playGame}
      content={
        isYou ? (
          <Trans
            i18nKey="You have just collected {{statusName}} in <3>{{gameName}}</3>"
            values={{ statusName, gameName }}
            components={{ 3: highlighted }}
          />
        ) : (
          <Trans
            i18nKey="{{nick}} has just collected {{statusName}} in <4>{{gameName}}</4>"
            values={{ nick, statusName, gameName }}
            components={{ 4: highlighted }}
          />
        )
      }
    />
  );
}

/**
 * One `Trans` is enough, as neither sentence has tags. The first one simply leaves `nick` unused.
 */
export function EventStreamStatusAchievement({ notification, isInserted }: EventStreamItemProps) {
  const { isYou, playGame, imageSrc, statusName } = useEventStreamData(notification);
  const { nick } = notification;
  return (
    <Event
      withAnim={isInserted}
      uri={imageSrc}
      onPress={playGame}
      content={
        <Trans
          i18nKey={
            isYou
              ? 'You have just reached new status {{statusName}}'
              : '{{nick}} has just reached new status {{statusName}}'
          }
          values={{ nick, statusName }}
        />
      }
    />
  );
}

/**
 * The sentence names no game, but a press still starts the event's game, if it has one that isn't
 * open already.
 */
export function EventStreamGeneralAchievement({ notification, isInserted }: EventStreamItemProps) {
  const { isYou, playGame, imageSrc, statusName } = useEventStreamData(notification);
  const { nick } = notification;
  return (
    <Event
      withAnim={isInserted}
      uri={imageSrc}
      onPress={playGame}
      content={
        <Trans
          i18nKey={isYou ? 'You have just collected {{statusName}}' : '{{nick}} has just collected {{statusName}}'}
          values={{ nick, statusName }}
        />
      }
    />
  );
}

/**
 * Has no text of its own: `Trans` fills it with what stands between the tags.
 */
const highlighted = <Typography kind="brand-color-3-500" />;
