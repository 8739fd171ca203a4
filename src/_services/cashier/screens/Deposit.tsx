import { StyleSheet, View } from 'react-native';
import { DepositAside } from './hints/DepositAside';
import { CashierWebView } from './page/CashierWebView';
import { useShowFreezenUserDialog } from './useShowFreezenUserDialog';

export function Deposit() {
  useShowFreezenUserDialog();
  return (
    <View style={stylesBase.page}>
      <DepositAside />
      <CashierWebView mode="general" />
    </View>
  );
}

const stylesBase = StyleSheet.create({ page: { gap: 8 } });
