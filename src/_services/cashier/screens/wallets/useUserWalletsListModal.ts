import { useEffect, useRef } from 'react';
import { useForm } from 'react-hook-form';
import { useDispatch, useSelector } from 'react-redux';
import {
  setUserActiveCurrencyAction,
  setUserCurrenciesAction,
  setUserCurrenciesRequestStatus,
} from '@/_services/user/actions';
import { useUserCurrency } from '@/_services/user/hooks';
import {
  getSetUserCurrenciesRequestStatusSelector,
  getUserVisibleCurrenciesSelector,
} from '@/_services/user/selectors';
import { getCurrencySettingsSelector, getInitDataMediaUrlSelector } from '@/core/init-data/selectors';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { useEffectOn } from '@/core/useEffectOn';
import { useCashierModalClose } from '../../modals';

/** Returns the available currencies, and the form to select which of them have a wallet. */
export function useUserWalletsListModal(id: string) {
  const dispatch = useDispatch();
  const activeCurrency = useUserCurrency() ?? '';
  const visibleCurrencies = useSelector(getUserVisibleCurrenciesSelector) || [];
  const settings = useSelector(getCurrencySettingsSelector) ?? {};
  const mediaUrl = useSelector(getInitDataMediaUrlSelector);
  const status = useSelector(getSetUserCurrenciesRequestStatusSelector);
  const closeModal = useCashierModalClose(id);
  const isSaving = useRef(false);
  /** Currency to activate after saving. */
  const newCurrency = useRef<string>(undefined);

  const codes = Object.keys(settings).filter((code) => settings[code]?.in_wallet);
  // The active currency comes first.
  const currencies = [...codes]
    .sort((one, other) => Number(other === activeCurrency) - Number(one === activeCurrency))
    .map((currency) => {
      const { label, icon } = settings[currency] ?? {};
      return { currency, label: label || currency, icon: icon && `${mediaUrl}/svg/${icon}` };
    });

  const methods = useForm<Record<string, boolean>>({
    defaultValues: Object.fromEntries(
      codes.map((code) => [code, code === activeCurrency || visibleCurrencies.includes(code)]),
    ),
    reValidateMode: 'onSubmit',
  });
  useEffect(() => {
    if (activeCurrency) methods.setValue(activeCurrency, true);
  }, [activeCurrency, methods]);

  const handleSubmit = methods.handleSubmit((chosen) => {
    // Unlike the other currencies, the active one is kept even if it is no longer offered.
    const selected = Object.keys(settings).filter((code) => chosen[code] || code === activeCurrency);
    const removed = visibleCurrencies.filter((code) => !selected.includes(code));
    const added = selected.filter((code) => !visibleCurrencies.includes(code));
    if (!removed.length && !added.length) {
      closeModal();
      return;
    }
    // If the only change is one new currency, it becomes the active one.
    newCurrency.current = added.length === 1 && !removed.length ? added[0] : undefined;
    isSaving.current = true;
    dispatch(setUserCurrenciesAction(selected));
  });

  // Other requests about currencies also change this status, so `isSaving` marks the modal's own request.
  const closeWhenSaved = () => {
    if (!isSaving.current || status !== ERequestStatus.FULFILLED) return;
    dispatch(setUserCurrenciesRequestStatus(ERequestStatus.INIT));
    if (newCurrency.current) dispatch(setUserActiveCurrencyAction(newCurrency.current));
    closeModal();
  };
  useEffectOn(closeWhenSaved, status);

  return {
    currencies,
    methods,
    handleSubmit,
    closeModal,
    /** The active currency always keeps its wallet. */
    disabledCurrency: activeCurrency,
    buttonDisabled: methods.formState.isSubmitting || status === ERequestStatus.PENDING,
  };
}
