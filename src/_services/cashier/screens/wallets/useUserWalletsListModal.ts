/*
 * Builds the wallet selection from the store and saves it. The currency settings give the options,
 * and the visible currencies give the boxes that are ticked at the start. On submit, the ticked
 * codes are compared with the visible ones, and only a difference is sent to the server. After
 * that the modal closes, and a single newly added currency becomes the active one.
 */
import { useEffect } from 'react';
import { useForm } from 'react-hook-form';
import { useDispatch, useSelector } from 'react-redux';
import { setUserActiveCurrencyAction, setUserCurrenciesAction } from '@/_services/user/actions';
import { useUserCurrency } from '@/_services/user/hooks';
import {
  getSetUserCurrenciesRequestStatusSelector,
  getUserVisibleCurrenciesSelector,
} from '@/_services/user/selectors';
import { getCurrencySettingsSelector, getInitDataMediaUrlSelector } from '@/core/init-data/selectors';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { useDispatchAndWait } from '@/core/saga/useDispatchAndWait';
import { useIfMounted } from '@/core/saga/useIfMounted';
import { useCashierModalClose } from '../../modals';

/** Returns the available currencies, and the form to select which of them have a wallet. */
export function useUserWalletsListModal(id: string) {
  const dispatch = useDispatch();
  const dispatchAndWait = useDispatchAndWait();
  const ifMounted = useIfMounted();
  const activeCurrency = useUserCurrency() ?? '';
  const visibleCurrencies = useSelector(getUserVisibleCurrenciesSelector) || [];
  const settings = useSelector(getCurrencySettingsSelector) ?? {};
  const mediaUrl = useSelector(getInitDataMediaUrlSelector);
  const status = useSelector(getSetUserCurrenciesRequestStatusSelector);
  const closeModal = useCashierModalClose(id);

  const offeredCodes = Object.keys(settings).filter((code) => settings[code]?.in_wallet);
  // The active currency comes first, and the others keep the order of the settings because the
  // sort is stable. The list is copied since sort works in place and offeredCodes is used again
  // for the default values.
  const currencies = [...offeredCodes]
    .sort((one, other) => Number(other === activeCurrency) - Number(one === activeCurrency))
    .map((currency) => {
      const { label, icon } = settings[currency] ?? {};
      return { currency, label: label || currency, icon: icon && `${mediaUrl}/svg/${icon}` };
    });

  const methods = useForm<Record<string, boolean>>({
    defaultValues: Object.fromEntries(
      offeredCodes.map((code) => [code, code === activeCurrency || visibleCurrencies.includes(code)]),
    ),
    reValidateMode: 'onSubmit',
  });
  // The active currency may change on another device while the modal is open.
  useEffect(() => {
    // The default values are read only when the form is created, so a later active currency has to
    // be ticked here. An empty code means that there is none, and no field is set for it.
    if (activeCurrency) methods.setValue(activeCurrency, true);
  }, [activeCurrency, methods]);

  const finish = ifMounted((newCurrency?: string) => {
    if (newCurrency) dispatch(setUserActiveCurrencyAction(newCurrency));
    closeModal();
  });
  const handleSubmit = methods.handleSubmit(async (chosen) => {
    // The active currency is kept even if it is no longer offered.
    const selected = Object.keys(settings).filter((code) => chosen[code] || code === activeCurrency);
    // Only codes from the settings can be selected, so a visible currency that has disappeared
    // from them counts as removed, even if the player changed nothing.
    const removed = visibleCurrencies.filter((code) => !selected.includes(code));
    const added = selected.filter((code) => !visibleCurrencies.includes(code));
    const hasChanges = removed.length > 0 || added.length > 0;
    // Without changes no request is sent and the modal just closes. If the awaited action yields a
    // falsy result, the return skips `finish`, so the modal stays open with the player's choice.
    if (hasChanges && !(await dispatchAndWait(setUserCurrenciesAction(selected)))) return;
    // With EUR visible and EUR and USD ticked, `added` is [USD] and `removed` is empty, so USD
    // becomes active. Two additions, or any removal, leave the active currency as it is.
    finish(added.length === 1 && !removed.length ? added[0] : undefined);
  });

  return {
    currencies,
    methods,
    handleSubmit,
    closeModal,
    disabledCurrency: activeCurrency,
    buttonDisabled: methods.formState.isSubmitting || status === ERequestStatus.PENDING,
  };
}
