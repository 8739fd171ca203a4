/*
 * Provides the message of a reality check and the handlers for the player's answers. Each handler
 * closes the message first and then moves the check on: it resumes the timer, exits it, or leaves
 * the games and ends the check. The text comes in two forms, with session results or with the play
 * time only, and its link calls `onHistoryPress`.
 */
import { Trans } from 'react-i18next';
import { useDispatch, useSelector } from 'react-redux';
import { removeGameData } from '@/_services/games/play';
import { useAmount } from '@/_services/user/amount';
import { getIsMaltaSelector } from '@/core/init-data/selectors';
import { go } from '@/core/routing/history';
import type { ColorToken } from '@/ui/theme';
import { Link } from '@/ui/typography';
import { endRealityCheck, exitRealityCheckTimer, resumeRealityCheckTimer } from '../actions';
import { betsSumHelper, playTimeHelper, playTimeMaltaHelper, resultsSumHelper, winsSumHelper } from '../realityCheck';
import type { RealityCheckData } from '../records';
import { getRealityCheckPlayTime } from '../selectors';

export function useRealityCheckAnswers(close: () => void) {
  const dispatch = useDispatch();
  const isMalta = useSelector(getIsMaltaSelector);
  // Takes the same arguments as `go`, so each caller decides how to navigate, while the clean-up
  // after it stays the same.
  const leaveGames = (...to: Parameters<typeof go>) => {
    go(...to);
    // Closes the games even before the next page has loaded.
    dispatch(removeGameData());
    dispatch(endRealityCheck());
  };
  return {
    // The only answer that keeps the games open and starts the next interval.
    keepPlaying: () => {
      close();
      dispatch(resumeRealityCheckTimer());
    },
    // `replace` puts the home page in place of the game's history entry, so going back doesn't
    // reopen the game.
    takeBreak: () => {
      close();
      // Under the Malta regulation, a break signs the player out.
      if (isMalta) dispatch(exitRealityCheckTimer());
      else leaveGames('/', { replace: true });
    },
    seeHistory: () => {
      close();
      leaveGames('/account/profile/history/games/');
    },
  };
}

interface RealityCheckTextProps {
  /** Session results, only where the regulation requires them. */
  data?: RealityCheckData;
  onHistoryPress: () => void;
  linkKind?: ColorToken;
}

export function RealityCheckText({ data, onHistoryPress, linkKind }: RealityCheckTextProps) {
  const { getAmount } = useAmount();
  // Used only without `data`, but read on each render because hooks can't be conditional.
  const playTime = useSelector(getRealityCheckPlayTime);
  // The key 1 matches the tag <1> in both texts. Translations must keep that tag, or the link
  // disappears.
  const components = { 1: <Link kind={linkKind} onPress={onHistoryPress} /> };

  // `linkName` is only for English: translations contain their own word for the link.
  return data ? (
    <Trans
      i18nKey="You have played for {{playTime}} minutes. You have won {{winsSum}}. You have lost {{betsSum}}. Your session result is {{resultsSum}}. Your games <1>{{linkName}}</1>."
      components={components}
      values={{
        playTime: playTimeMaltaHelper(data),
        winsSum: getAmount({ value: winsSumHelper(data), currency: data.currency }),
        betsSum: getAmount({ value: betsSumHelper(data), currency: data.currency }),
        resultsSum: getAmount({ value: resultsSumHelper(data), currency: data.currency }),
        linkName: 'history',
      }}
    />
  ) : (
    <Trans
      i18nKey="You have been playing for {{playTime}} minutes already. It’s time to have a break and drink a cup of tea! You can <1>{{linkName}}</1> your game history for last {{playTime}} minutes"
      components={components}
      values={{ playTime: playTimeHelper(playTime), linkName: 'review' }}
    />
  );
}
