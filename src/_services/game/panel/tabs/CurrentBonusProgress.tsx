/*
 * Reads the current bonus and its amount from the store and asks `useFetch` to load the active
 * bonuses. The amount is written above a `PanelProgress` bar, which sets the wagered part from
 * `getWagered` against the bonus's `wager_target`.
 */
import { useSelector } from 'react-redux';
import { getActiveBonusesAction } from '@/_services/gifts/active-bonuses/actions';
import {
  getActiveBonusCurrentSelector,
  getActiveBonusesRequestStatusSelector,
} from '@/_services/gifts/active-bonuses/selectors';
import { getWagered } from '@/_services/gifts/wagering';
import { Amount } from '@/_services/user/amount';
import { getUserActiveCurrentBonusAmount } from '@/_services/user/selectors';
import { useTranslation } from '@/core/language/useTranslation';
import { useFetch } from '@/core/queries/useFetch';
import { Typography } from '@/ui/typography';
import { PanelProgress } from './PanelProgress';

/** Shows how much of the active bonus the player has wagered. */
export function CurrentBonusProgress() {
  const { t } = useTranslation();
  const bonus = useSelector(getActiveBonusCurrentSelector);
  const amount = useSelector(getUserActiveCurrentBonusAmount);
  // Has to stay above the early return: hooks must run on every render, and the request is also
  // needed while there is no bonus to show.
  useFetch(useSelector(getActiveBonusesRequestStatusSelector), getActiveBonusesAction());

  // Without a bonus nothing is drawn, whereas a missing amount is shown as 0 above the bar.
  if (!bonus) return null;
  return (
    <>
      <Typography kind="primary-1-300">
        {`${t('Bonus')}:\u00a0`}
        <Typography kind="secondary-17">
          <Amount value={amount || 0} />
        </Typography>
      </Typography>
      <PanelProgress
        label={t('Bonus')}
        color="fancy"
        max={bonus.wager_target}
        current={getWagered(bonus).wagered}
        format={(value) => <Amount value={value} />}
      />
    </>
  );
}
