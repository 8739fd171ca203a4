import { StyleSheet } from 'react-native';
import { useAmount } from '@/_services/user/amount';
import { parseServerDate } from '@/core/date/serverDate';
import { go } from '@/core/routing/history';
import type { ModalProps } from '@/system/modals/types';
import { Button } from '@/ui/button';
import { ListItemText } from '@/ui/list';
import { Modal, ModalContent, ModalFooter, ModalFooterItem } from '@/ui/modal';
import { Typography } from '@/ui/typography';
import { useGiftMessages } from '../../messages';
import { usePromoModalClose } from '../../modals';
import { wageredOf } from '../../wagering';
import type { BonusHistoryItem } from '../records';

const dateFormat = new Intl.DateTimeFormat(undefined, {
  year: 'numeric',
  month: 'numeric',
  day: 'numeric',
  hour: 'numeric',
  minute: 'numeric',
  second: 'numeric',
});

/** All that is known of a bonus of the past. */
export function HistoryDetails({ id, settings: { bonus } }: ModalProps<{ bonus: BonusHistoryItem }>) {
  const texts = useGiftMessages();
  const { getAmount } = useAmount();
  const close = usePromoModalClose(id);

  const { amount, currency, wager_target, cap, status, penalty_amount, max_bet, date, ttl } = bonus;
  const write = (value: number) => getAmount({ value, currency });
  const { wagered, percent } = wageredOf(bonus);
  const awarded = parseServerDate(date);
  const writeDate = (moment: typeof awarded) => (moment.isValid() ? dateFormat.format(moment.toDate()) : date);
  const rows: (false | [label: string, value: string | number])[] = [
    [`${texts.amount}:`, write(amount)],
    [texts.wagerRequirement, write(wager_target)],
    [texts.amountWagered, `${write(wagered)} (${percent}%)`],
    cap != null && [texts.maxBonusWithdrawal, cap === 0 ? '∞' : write(cap)],
    [`${texts.status}:`, texts[status] ?? status],
    [`${texts.penalty}:`, penalty_amount || texts.na],
    max_bet > 0 && [`${texts.maximumBet}:`, write(max_bet)],
    [texts.awarded, writeDate(awarded)],
    [texts.expires2, writeDate(awarded.add(ttl, 'hour'))],
  ];

  return (
    <Modal onClose={close}>
      <ModalContent withHeader={false} styleContentWrap={stylesBase.content}>
        {rows.map(
          (row) =>
            row && (
              <ListItemText
                key={row[0]}
                firstElement={row[0]}
                firstElementSize="m"
                secondElement={row[1]}
                secondElementSize="m"
              />
            ),
        )}
        <Typography
          role="link"
          align="center"
          kind="info-500"
          onPress={() => {
            close();
            go('/termsandconditions');
          }}
        >
          {texts.termsAndConditions}
        </Typography>
      </ModalContent>
      <ModalFooter>
        <ModalFooterItem>
          <Button text={texts.ok} onPress={close} />
        </ModalFooterItem>
      </ModalFooter>
    </Modal>
  );
}

const stylesBase = StyleSheet.create({ content: { gap: 8 } });
