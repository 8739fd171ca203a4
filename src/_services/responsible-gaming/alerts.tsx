import { Trans, useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { useAmount } from '@/_services/user/amount';
import { getIsMaltaSelector } from '@/core/init-data/selectors';
import { useMakeUrl } from '@/core/routing/hooks';
import { AlertText } from '@/system/notifications/AlertText';
import { Notification } from '@/system/notifications/Notification';
import type { AlertProps } from '@/system/notifications/types';
import { Link } from '@/ui/typography';
import { type RealityCheckData, useResponsibleGamingNotificationClose } from './notifications';

export function LimitsIncreaseSpendLimitAlert({ id }: AlertProps) {
  const { makeUrl } = useMakeUrl();
  const close = useResponsibleGamingNotificationClose(id);
  const limit = useSelector(getIsMaltaSelector) ? 'deposit-limits' : 'net-deposits-limit';
  return (
    <Notification kind="warning" withIcon onIconPress={close}>
      <AlertText>
        <Trans
          i18nKey="You may now <1>increase</1> your spend limit!"
          components={{ 1: <Link kind="secondary-17" to={makeUrl({ to: `account/profile/limits/${limit}` })} /> }}
        />
      </AlertText>
    </Notification>
  );
}

export function GameRealityCheckAlert({
  id,
  settings: { realityCheckData: data },
}: AlertProps<{ realityCheckData?: RealityCheckData }>) {
  const { t } = useTranslation();
  const { getAmount } = useAmount();
  const close = useResponsibleGamingNotificationClose(id);

  const { play_time = 0, wins_sum = 0, bets_sum = 0 } = data ?? {};
  const write = (units: number) => getAmount({ value: units * 100 });
  return (
    <Notification kind="warning" withIcon onIconPress={close}>
      <AlertText>
        {data
          ? t(
              'You have played for {{playTime}} minutes. You have won {{winsSum}}. You have lost {{betsSum}}. Your session result is {{resultsSum}}.',
              {
                playTime: String(play_time),
                winsSum: write(wins_sum),
                betsSum: write(bets_sum),
                resultsSum: write(wins_sum - bets_sum),
              },
            )
          : t('You have been playing for a while already. It’s time to have a break and drink a cup of tea!')}
      </AlertText>
    </Notification>
  );
}
