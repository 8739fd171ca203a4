/*
 * Shows the player's game rounds as a paged table. `PagedHistory` asks for a page through
 * `getPage`, the saga loads it, and the rows are drawn from the store.
 */
import { useSelector } from 'react-redux';
import { formatServerDate } from '@/core/date/serverDate';
import { useLang } from '@/core/language/hooks';
import { useCopy } from '@/system/notifications/system/useCopy';
import { Typography, Untranslated } from '@/ui/typography';
import { getHistoryGames } from '../../history-games/actions';
import type { GameRound } from '../../history-games/records';
import { getHistoryGamesSelector } from '../../history-games/selectors';
import { EProfileNotificationNames, useProfileNotification } from '../../notifications';
import { useHistoryGamesTranslationMessages } from '../../profileTranslationMessages';
import { HistoryAmount, HistoryCell, HistoryDate, HistoryRow } from './HistoryTable';
import { PagedHistory } from './PagedHistory';

/** Table of the player's game rounds. */
export function HistoryGames() {
  const { game, bet, result, dateAndTime } = useHistoryGamesTranslationMessages();
  const lang = useLang();
  // What remains after taking out `games` is the number of pages and the request status, which
  // `PagedHistory` receives as props.
  const { games, ...pageState } = useSelector(getHistoryGamesSelector);
  return (
    <PagedHistory
      {...pageState}
      titles={[game, bet, result, dateAndTime]}
      getPage={(page) => getHistoryGames({ ...page, lang })}
    >
      {games.map((round) => (
        <HistoryGame key={round._id} {...round} />
      ))}
    </PagedHistory>
  );
}

/** A long press copies the round's id, which support asks for. */
function HistoryGame({ _id, gameName, bet, win, currency, date }: GameRound) {
  const notify = useProfileNotification(EProfileNotificationNames.historyGameSuccessCopyBetId);
  // The notice is tied to the copy through this callback, so the press handler only has to pass
  // the id.
  const copy = useCopy(() => notify({ status: 'success', delay: 3000 }));
  // The first ", " in the formatted date becomes a line break, which puts the time under the date
  // in the narrow column. The win is shown as the result, without subtracting the bet.
  return (
    <HistoryRow onLongPress={() => copy(_id)}>
      <HistoryCell>
        <Typography size="sm">
          <Untranslated>{gameName}</Untranslated>
        </Typography>
      </HistoryCell>
      <HistoryCell>
        <HistoryAmount value={bet} currency={currency} />
      </HistoryCell>
      <HistoryCell>
        <HistoryAmount value={win} currency={currency} />
      </HistoryCell>
      <HistoryDate>{formatServerDate(date).replace(', ', '\n')}</HistoryDate>
    </HistoryRow>
  );
}
