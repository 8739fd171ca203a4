import { StyleSheet } from 'react-native';
import { useCashierPayout } from '@/_services/cashier/hooks';
import { PaymentIcons } from '@/_services/cashier/screens/PaymentIcons';
import { ColumnAmount } from '@/_services/user/amount/ColumnAmount';
import { useTranslation } from '@/core/language/useTranslation';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { MovedItemsGuard } from '@/platform/repeatedPress';
import { ButtonBox } from '@/ui/button';
import { AsyncContent } from '@/ui/feedback';
import { Icon } from '@/ui/icon';
import { LongList } from '@/ui/scroll/LongList';
import { TableCell, TableComponent, TableRow } from '@/ui/table';
import { Typography } from '@/ui/typography';
import { useBalancePageTranslationMessages } from '../../profileTranslationMessages';

/** Pending withdrawals, each with a button that cancels it. */
export function BalanceWithdrawals() {
  const { t } = useTranslation();
  const texts = useBalancePageTranslationMessages();
  const { payoutData, payoutDataStatus, retry, cancelPayout } = useCashierPayout();
  const isLoaded = payoutDataStatus === ERequestStatus.FULFILLED;
  return (
    // Blank only until it has loaded: an empty table still shows its header.
    <AsyncContent status={payoutDataStatus} retry={retry} isBlank={!isLoaded}>
      <TableComponent>
        <TableRow is="header">
          <TableCell style={stylesBase.method}>
            <Typography strong>{texts.paymentMethod}</Typography>
          </TableCell>
          <TableCell style={stylesBase.amount}>
            <Typography strong>{texts.amount}</Typography>
          </TableCell>
          <TableCell style={stylesBase.action}>
            <Typography strong>{texts.action}</Typography>
          </TableCell>
        </TableRow>
        <LongList>
          {payoutData.map(({ _id, payment_icon, customer_purse, amount, currency }) => (
            <TableRow key={_id} style={stylesBase.row}>
              <TableCell style={[stylesBase.method, stylesBase.purse]}>
                <PaymentIcons icons={payment_icon} />
                <Typography size="sm" numberOfLines={2}>
                  {customer_purse}
                </Typography>
              </TableCell>
              <TableCell style={stylesBase.amount}>
                <ColumnAmount value={amount} currency={currency} />
              </TableCell>
              <TableCell style={stylesBase.action}>
                <ButtonBox accessibilityLabel={t('Cancel payout')} hitSlop={14} onPress={() => cancelPayout(_id)}>
                  <Icon name="close" size={16} />
                </ButtonBox>
              </TableCell>
            </TableRow>
          ))}
        </LongList>
        <MovedItemsGuard ids={payoutData.map(({ _id }) => _id)} />
      </TableComponent>
    </AsyncContent>
  );
}

const stylesBase = StyleSheet.create({
  row: { minHeight: 44 },
  method: { flex: 5, paddingRight: 8 },
  purse: { paddingVertical: 8 },
  amount: { flex: 3, paddingRight: 8 },
  action: { width: 72, alignItems: 'center' },
});
