import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { ECashierModalNames, useCashierModal } from '@/_services/cashier/modals';
import { setUserActiveCurrencyAction } from '@/_services/user/actions';
import {
  getIsWalletChanging,
  getUserActiveBalance,
  getUserCurrencyState,
  getUserVisibleCurrenciesSelector,
} from '@/_services/user/selectors';
import {
  getCurrencySettingsSelector,
  getInitDataMediaUrlSelector,
  getIsMultiCurrencyEnabledSelector,
} from '@/core/init-data/selectors';
import { useLocation } from '@/core/routing/Router';
import { useEffectOn } from '@/core/useEffectOn';

export interface WalletOption {
  currency: string;
  label: string;
  /** In hundredths of the currency unit. */
  value: number;
  icon?: string;
}

/** Returns the player's wallets, and the callbacks of the header's menu. */
export function useUserCurrencySelector() {
  const dispatch = useDispatch();
  const [isListOpen, setListOpen] = useState(false);
  // A notice's button or a server event can open another page while the list is open.
  useEffectOn(() => setListOpen(false), useLocation().pathname);
  const openWalletsModal = useCashierModal(ECashierModalNames.userWalletsListModal);

  const multiCurrencyEnabled = Boolean(useSelector(getIsMultiCurrencyEnabledSelector));
  const settings = useSelector(getCurrencySettingsSelector) ?? {};
  const mediaUrl = useSelector(getInitDataMediaUrlSelector);
  const visibleCurrencies = useSelector(getUserVisibleCurrenciesSelector);
  const { currencies, currency: activeCurrency = '' } = useSelector(getUserCurrencyState);
  const activeBalance = useSelector(getUserActiveBalance);

  const toOption = (currency: string, value = 0): WalletOption => {
    const { label, icon } = settings[currency] ?? {};
    return { currency, label: label || currency, value, icon: icon && `${mediaUrl}/svg/${icon}` };
  };
  const walletOptions =
    visibleCurrencies && visibleCurrencies.length > 0
      ? visibleCurrencies
          .filter((currency) => settings[currency]?.in_wallet)
          .map((currency) => toOption(currency, currencies?.[currency]?.balance))
      : [toOption(activeCurrency, activeBalance)];

  return {
    activeCurrency,
    walletOptions,
    showList: isListOpen,
    isChanging: useSelector(getIsWalletChanging),
    multiCurrencyEnabled,
    handleChangeOpen: setListOpen,
    handleSelectChange: (currency: string) => dispatch(setUserActiveCurrencyAction(currency)),
    handleAddNewClick: () => {
      setListOpen(false);
      openWalletsModal();
    },
  };
}
