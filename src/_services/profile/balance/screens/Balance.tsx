import { StyleSheet, View } from 'react-native';
import { Typography } from '@/ui/typography';
import { useBalancePageTranslationMessages } from '../../profileTranslationMessages';
import { BalanceList } from './BalanceList';
import { BalanceWithdrawals } from './BalanceWithdrawals';

export function Balance() {
  const { balance, pendingWithdrawals } = useBalancePageTranslationMessages();
  return (
    <View style={stylesBase.page}>
      <Typography role="heading" size="xl">
        {balance}
      </Typography>
      <BalanceList />
      <Typography role="heading" size="xl">
        {pendingWithdrawals}:
      </Typography>
      <BalanceWithdrawals />
    </View>
  );
}

const stylesBase = StyleSheet.create({ page: { gap: 16, paddingVertical: 16 } });
