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
import { NO_LIMIT } from '../../noLimit';
import { getWagered } from '../../wagering';
import type { BonusHistoryItem } from '../records';

const dateFormat = new Intl.DateTimeFormat(undefined, {
  year: 'numeric',
  month: 'numeric',
  day: 'numeric',
  hour: 'numeric',
  minute: 'numeric',
  second: 'numeric',
});

export function HistoryDetails({ id, settings: { bonus } }: ModalProps<{ bonus: BonusHistoryItem }>) {
  const texts = useGiftMessages();
  const { getAmount } = useAmount();
  const close = usePromoModalClose(id);

  const { amount, currency, wager_target, cap, status, penalty_amount, max_bet, date, ttl } = bonus;
  const format = (value: number) => getAmount({ value, currency });
  const { wagered, percent } = getWagered(bonus);
  const awarded = parseServerDate(date);
  const formatDate = (value: typeof awarded) => (value.isValid() ? dateFormat.format(value.toDate()) : date);
  // Adds a colon to the labels that lack one.
  const rows: (false | [label: string, value: string | number])[] = [
    [`${texts.amount}:`, format(amount)],
    [texts.wagerRequirement, format(wager_target)],
    [texts.amountWagered, `${format(wagered)} (${percent}%)`],
    cap != null && [texts.maxBonusWithdrawal, cap === 0 ? NO_LIMIT : format(cap)],
    [`${texts.status}:`, texts[status] ?? status],
    // Shown without a currency, since a penalty may be a percentage.
    [`${texts.penalty}:`, penalty_amount || texts.na],
    max_bet > 0 && [`${texts.maximumBet}:`, format(max_bet)],
    [texts.awarded, formatDate(awarded)],
    [texts.expires2, formatDate(awarded.add(ttl, 'hour'))],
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
