/*
 * Asks the player to confirm a removal and shows the balances that would result. The amounts are
 * worked out here from the user and the bonus in the store, as a forecast: nothing changes until
 * the player confirms. The removal itself runs in a saga after the modal has closed.
 */
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useAmount } from '@/_services/user/amount';
import { useUser } from '@/_services/user/hooks';
import { getDefaultCurrencySelector } from '@/core/init-data/selectors';
import { useTranslation } from '@/core/language/useTranslation';
import type { RecordModalProps } from '@/system/modals/types';
import { Button } from '@/ui/button';
import { Modal, ModalContent, ModalFooter, ModalFooterItem, ModalHeader } from '@/ui/modal';
import { Typography } from '@/ui/typography';
import { type BonusModalSettings, usePromoModalClose } from '../../modals';
import { getActiveBonusesRemoveAction } from '../actions';
import type { ActiveBonus } from '../records';

/** Modal that asks to confirm removing a bonus. */
export function Remove({
  id,
  settings: { hasActiveSportBets },
  record: bonus,
}: RecordModalProps<BonusModalSettings & { hasActiveSportBets?: boolean }, ActiveBonus>) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { getAmount } = useAmount();
  const close = usePromoModalClose(id);
  const user = useUser();
  const defaultCurrency = useSelector(getDefaultCurrencySelector);
  // There are no balances to calculate without a user. The check stands below the hooks, which
  // must run on each render.
  if (!user) return null;

  // An empty currency also falls back to the default, hence `||` and not `??`.
  const format = (value: number) => getAmount({ value, currency: user.currency || defaultCurrency });
  // `balance` includes the bonus money, which is why the real money below is the difference of the
  // two.
  const { bonusbalance = 0, balance } = user;
  // With an amount of 1000, bets of -400 and wins of 150, 750 remain. A `bonusbalance` of 900 then
  // drops to 150 if the bonus is active, and stays 900 if it is waiting.
  const { bonus_amount, bets, wins, bonustransaction, active } = bonus;
  // `bets` is negative.
  const remaining = bonus_amount + bets + wins;
  // Removing a waiting bonus leaves `bonusbalance` as it is, because it contains only the active one. It is 0 if the
  // active bonus is in another currency, so the difference could be negative.
  const newBonusBalance = active ? Math.max(bonusbalance - remaining, 0) : bonusbalance;
  // The middle entry is `false` or undefined without unsettled sports bets, and is skipped when
  // drawn. Each text also serves as its React key, so no two lines may be equal.
  const lines = [
    t(
      'Please confirm if you wish to remove your {{realCurrentBonusAmount}} bonus. Any incomplete bets from this bonus will also be cancelled. Your updated balances will be {{realAmountBalance}} (real money) and {{realBonusBalance}} (bonus money).',
      {
        realCurrentBonusAmount: format(remaining),
        realAmountBalance: format(balance - bonusbalance),
        realBonusBalance: format(newBonusBalance),
      },
    ),
    hasActiveSportBets &&
      t(
        'You have unsettled bets in the Sports section. If the bonus is removed, possible winnings on bets will not be transferred to the balance.',
      ),
    t('For more details, visit Profile > Balance page.'),
  ];
  // Closes at once without waiting for the result. The card shows the progress through the stored
  // removal status, and the saga reports an error.
  const remove = () => {
    dispatch(getActiveBonusesRemoveAction(bonustransaction));
    close();
  };

  return (
    <Modal onClose={close}>
      <ModalHeader>
        <Typography role="heading" size="xl" align="center" kind="success-500">
          {`${t('Dear player')},`}
        </Typography>
      </ModalHeader>
      <ModalContent styleContentWrap={stylesBase.lines}>
        {lines.map(
          (line) =>
            line && (
              <Typography key={line} align="center">
                {line}
              </Typography>
            ),
        )}
      </ModalContent>
      <ModalFooter>
        <ModalFooterItem>
          <Button once kind="link" text={t('Remove')} onPress={remove} />
        </ModalFooterItem>
        <ModalFooterItem>
          <Button text={t('Keep')} onPress={close} />
        </ModalFooterItem>
      </ModalFooter>
    </Modal>
  );
}

const stylesBase = StyleSheet.create({ lines: { gap: 12 } });
