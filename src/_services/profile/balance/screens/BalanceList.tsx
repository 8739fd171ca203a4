import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { useRebate } from '@/_services/rebate/hooks';
import { Amount } from '@/_services/user/amount';
import { useUserField } from '@/_services/user/hooks';
import { getUserBalanceState, getUserCashbackState } from '@/_services/user/selectors';
import { EInitDataServices } from '@/core/init-data/enums';
import { getIsServiceEnabledSelector } from '@/core/init-data/selectors';
import { Button } from '@/ui/button';
import { List, ListItem } from '@/ui/list';
import { Typography } from '@/ui/typography';
import { useBalancePageTranslationMessages } from '../../profileTranslationMessages';

export function BalanceList() {
  const { activate } = useBalancePageTranslationMessages();
  const currency = useUserField('currency');
  const { balancesList, exchangeRebate } = useBalanceList();
  return (
    <List style={stylesBase.list}>
      {balancesList.map(({ title, amount, showRebateActivate }) => (
        <ListItem key={title} wrapperStyles={stylesBase.item}>
          <Typography kind="primary-1-300">{title}:</Typography>
          <Typography size="lg">
            <Amount value={amount} currency={currency} />
          </Typography>
          {showRebateActivate && <Button kind="primary1" size="s" text={activate} onPress={exchangeRebate} />}
        </ListItem>
      ))}
    </List>
  );
}

interface BalanceRow {
  title: string;
  /** In hundredths of the account's currency. */
  amount?: number;
  showRebateActivate?: boolean;
}

function useBalanceList() {
  const texts = useBalancePageTranslationMessages();
  const { balance, bonusBalance, holdBalance } = useSelector(getUserBalanceState);
  const { cashbackAmount } = useSelector(getUserCashbackState);
  const { rebate, isAvailable, collect } = useRebate();
  const withRebate = useSelector(getIsServiceEnabledSelector(EInitDataServices.REBATE));

  const balancesList: BalanceRow[] = [
    { title: texts.cashBalance, amount: balance - bonusBalance },
    { title: texts.bonusBalance, amount: bonusBalance },
    { title: texts.hold, amount: holdBalance },
    { title: texts.cashback, amount: cashbackAmount },
    ...(withRebate ? [{ title: texts.rebate, amount: rebate, showRebateActivate: isAvailable }] : []),
  ];
  return { balancesList, exchangeRebate: collect };
}

const stylesBase = StyleSheet.create({
  list: { gap: 4 },
  // A long amount wraps below its title.
  item: { minHeight: 36, flexWrap: 'wrap', alignContent: 'center' },
});
