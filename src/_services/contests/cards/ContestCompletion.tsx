/*
 * Shows up to two lines: the player's status, and how far the contest has got. Both are looked up
 * by the contest's state in small tables, whose keys decide what is shown in which state. The
 * player's line also needs a `userStatus`; without one, just the count remains.
 */
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/core/language/useTranslation';
import { List, ListItemText } from '@/ui/list';
import type { ColorToken } from '@/ui/theme';
import type { Contest } from '../types';

interface ContestCompletionProps {
  status: string;
  completion: Contest['completion'];
  finalists: number;
  userStatus: Contest['userStatus'];
}

/** Progress of a contest, and whether the player has qualified or won. */
export function ContestCompletion({ status, completion, finalists, userStatus }: ContestCompletionProps) {
  const { t } = useTranslation();
  // An active contest with a `current_value` of 3 and a `max_value` of 10 shows `3/10`, and an
  // upcoming one shows 10.
  const counts: Partial<Record<string, string | number>> = {
    finished: finalists,
    active: `${completion.current_value}/${completion.max_value}`,
    upcoming: completion.max_value,
  };
  // A count of 0 is still shown, because this checks for the key and not for the value.
  if (!(status in counts)) return null;

  const playerStatuses: Partial<Record<string, [text: string, kind?: ColorToken]>> = {
    finished: userStatus?.is_winner ? [t('win')] : [t('not win')],
    active: userStatus?.qualified ? [t('qualified'), 'success-500'] : [t('not qualified'), 'error-500'],
  };
  // Undefined for an upcoming contest, which has no entry in the table, so the player's line is
  // left out.
  const playerStatus = userStatus && playerStatuses[status];
  return (
    <List align="center">
      {playerStatus && (
        <ListItemText
          firstElement={`${t('Your status')}:`}
          secondElement={playerStatus[0]}
          secondElementKind={playerStatus[1]}
          style={stylesBase.line}
        />
      )}
      <ListItemText
        // Finished contests always show the number of finalists.
        firstElement={completion.type === 'rounds' && status !== 'finished' ? t('Rounds') : t('Finalists')}
        secondElement={counts[status]}
        style={stylesBase.line}
      />
    </List>
  );
}

const stylesBase = StyleSheet.create({
  line: { flexWrap: 'wrap', justifyContent: 'center', rowGap: 0 },
});
