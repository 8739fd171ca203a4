import type { Contest } from '@/_services/contests/types';
import { useTranslation } from '@/core/i18n/useTranslation';
import { List, ListItemText } from '@/ui/list';
import type { ColorToken } from '@/ui/theme';

interface ContestCompletionProps {
  status: string;
  completion: Contest['completion'];
  finalists: number;
  userStatus: Contest['userStatus'];
}

/** How far a contest has come, and how the player stands in it. */
export function ContestCompletion({ status, completion, finalists, userStatus }: ContestCompletionProps) {
  const { t } = useTranslation();
  const counts: Partial<Record<string, string | number>> = {
    finished: finalists,
    active: `${completion.current_value}/${completion.max_value}`,
    upcoming: completion.max_value,
  };
  if (!(status in counts)) return null;

  const standings: Partial<Record<string, [text: string, kind?: ColorToken]>> = {
    finished: userStatus?.is_winner ? [t('win')] : [t('not win')],
    active: userStatus?.qualified ? [t('qualified'), 'success-500'] : [t('not qualified'), 'error-500'],
  };
  const standing = userStatus && standings[status];
  return (
    <List align="center">
      {standing && (
        <ListItemText
          firstElement={`${t('Your status')}:`}
          secondElement={standing[0]}
          secondElementKind={standing[1]}
          style={{ flexWrap: 'wrap', justifyContent: 'center', rowGap: 0 }}
        />
      )}
      <ListItemText
        // What a finished one counts are its finalists, whatever it went by.
        firstElement={completion.type === 'rounds' && status !== 'finished' ? t('Rounds') : t('Finalists')}
        secondElement={counts[status]}
      />
    </List>
  );
}
