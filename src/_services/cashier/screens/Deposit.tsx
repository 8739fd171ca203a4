import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MovedItemsGuard } from '@/platform/repeatedPress';
import { PortalMobileCardBonus } from './bonuses/MobileCardBonus';
import { DepositAside } from './hints/DepositAside';
import { CashierWebView } from './page/CashierWebView';
import { useShowFreezenUserDialog } from './useShowFreezenUserDialog';

export function Deposit() {
  useShowFreezenUserDialog();
  const [asideHeight, setAsideHeight] = useState(0);
  return (
    <View style={stylesBase.page}>
      <View onLayout={({ nativeEvent }) => setAsideHeight(nativeEvent.layout.height)}>
        <DepositAside />
      </View>
      <View>
        <CashierWebView mode="general">{(isAtBank) => <PortalMobileCardBonus isHidden={isAtBank} />}</CashierWebView>
        {/* The page moves with the panels above it, also after each change of its tab, so the guard is short. */}
        <MovedItemsGuard ids={[asideHeight]} duration={300} restartsOnTap={false} />
      </View>
    </View>
  );
}

const stylesBase = StyleSheet.create({ page: { gap: 8 } });
