import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { Invoice } from '@/_services/cashier/records';
import { Icon } from '@/ui/icon';
import type { ColorToken } from '@/ui/theme';
import { Typography } from '@/ui/typography';
import { getHistoryTransactions } from '../../history-transactions/actions';
import { getHistoryTransactionsSelector } from '../../history-transactions/selectors';
import { useHistoryTransactionsTranslationMessages } from '../../profileTranslationMessages';
import { HistoryAmount, HistoryCell, HistoryDate, HistoryRow } from './HistoryTable';
import { PagedHistory } from './PagedHistory';

export function HistoryTransactions() {
  const { paymentMethod, amount, dateAndTime } = useHistoryTransactionsTranslationMessages();
  const { transactions, ...pageState } = useSelector(getHistoryTransactionsSelector);
  return (
    <PagedHistory {...pageState} titles={[paymentMethod, amount, dateAndTime]} getPage={getHistoryTransactions}>
      {transactions.map((transaction, index) => (
        <HistoryTransaction key={transaction._id || `#${index}`} {...transaction} />
      ))}
    </PagedHistory>
  );
}

const waitingIcon = { name: 'clock', color: 'warning-500' } as const;

/** Icons by the status `paid`. */
const statusIcons: Record<number, { name: 'checkmark' | 'clock'; color: ColorToken } | undefined> = {
  1: { name: 'checkmark', color: 'success-500' },
  0: waitingIcon,
  [-5]: waitingIcon,
  [-7]: waitingIcon,
};

function HistoryTransaction({ paid, customer_purse, type, amount, currency, date }: Invoice) {
  const icon = statusIcons[paid];
  const isDeposit = type === 'payin';
  return (
    <HistoryRow>
      <HistoryCell style={stylesBase.withIcon}>
        <View style={stylesBase.icon}>{icon && <Icon size={16} {...icon} />}</View>
        <Typography size="sm" style={stylesBase.text}>
          {customer_purse}
        </Typography>
      </HistoryCell>
      <HistoryCell style={stylesBase.withIcon}>
        <Icon
          name="arrow-round"
          size={12}
          color={isDeposit ? 'success-500' : 'error-500'}
          style={isDeposit ? stylesBase.up : stylesBase.down}
        />
        <HistoryAmount value={amount} currency={currency} />
      </HistoryCell>
      <HistoryDate>{date}</HistoryDate>
    </HistoryRow>
  );
}

const stylesBase = StyleSheet.create({
  withIcon: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  // Takes up space even without an icon, so that all texts are aligned.
  icon: { width: 16 },
  // Long account numbers wrap, although they contain no spaces.
  text: { flex: 1, minWidth: 0 },
  up: { transform: [{ rotate: '-90deg' }] },
  down: { transform: [{ rotate: '90deg' }] },
});
