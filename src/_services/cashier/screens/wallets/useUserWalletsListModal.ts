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
import { useOnChange } from '@/core/useOnChange';
import { useCashierModalClose } from '../../modals';

/** The currencies of which an account can show a wallet, and the choice among them. */
export function useUserWalletsListModal(id: string) {
  const dispatch = useDispatch();
  const current = useUserCurrency() ?? '';
  const visible = useSelector(getUserVisibleCurrenciesSelector) || [];
  const settings = useSelector(getCurrencySettingsSelector) ?? {};
  const mediaUrl = useSelector(getInitDataMediaUrlSelector);
  const status = useSelector(getSetUserCurrenciesRequestStatusSelector);
  const closeModal = useCashierModalClose(id);
  const isSaving = useRef(false);
  const added = useRef<string>(undefined);

  const codes = Object.keys(settings).filter((code) => settings[code]?.in_wallet);
  const currencies = [...codes]
    .sort((one, other) => Number(other === current) - Number(one === current))
    .map((currency) => {
      const { label, icon } = settings[currency] ?? {};
      return { currency, label: label || currency, icon: icon && `${mediaUrl}/svg/${icon}` };
    });

  const methods = useForm<Record<string, boolean>>({
    defaultValues: Object.fromEntries(codes.map((code) => [code, code === current || visible.includes(code)])),
    reValidateMode: 'onSubmit',
  });
  useEffect(() => {
    if (current) methods.setValue(current, true);
  }, [current, methods]);

  const handleSubmit = methods.handleSubmit((chosen) => {
    const selected = codes.filter((code) => chosen[code] || code === current);
    const removed = visible.filter((code) => !selected.includes(code));
    const more = selected.filter((code) => !visible.includes(code));
    if (!removed.length && !more.length) {
      closeModal();
      return;
    }
    // Who adds one currency wants to play with it.
    added.current = more.length === 1 && !removed.length ? more[0] : undefined;
    isSaving.current = true;
    dispatch(setUserCurrenciesAction(selected));
  });

  // A change of the game currency has the same status: only what this window saves closes it.
  const finish = () => {
    if (!isSaving.current || status !== ERequestStatus.FULFILLED) return;
    dispatch(setUserCurrenciesRequestStatus(ERequestStatus.INIT));
    if (added.current) dispatch(setUserActiveCurrencyAction(added.current));
    closeModal();
  };
  useOnChange(finish, status);

  return {
    currencies,
    methods,
    handleSubmit,
    closeModal,
    disabledCurrency: current,
    buttonDisabled: methods.formState.isSubmitting || status === ERequestStatus.PENDING,
  };
}
