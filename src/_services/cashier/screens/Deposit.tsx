import { CashierWebView } from './page/CashierWebView';
import { useShowFreezenUserDialog } from './useShowFreezenUserDialog';

export function Deposit() {
  useShowFreezenUserDialog();
  return <CashierWebView mode="general" />;
}
