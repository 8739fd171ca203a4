import { useState } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { useDispatch, useSelector } from 'react-redux';
import { type AmountLimit, ELimitNames } from '@/_services/user/records';
import { getCasinoLimits, getIsWalletChanging, getLoggedUserCurrency } from '@/_services/user/selectors';
import { getCurrencySettingsSelector } from '@/core/init-data/selectors';
import { useLang } from '@/core/language/hooks';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { useDispatchAndWait } from '@/core/saga/useDispatchAndWait';
import { useDelayedCall } from '@/ui/useDelayedCall';
import { removeUserPendingLimitAction, setUserLimitsAction } from './actions';
import { convertToLocalTimeInMs } from './dates';
import { getCasinoLimitsRequestStatus } from './selectors';
import { createAmountTransforms } from './typedAmount';

/** The server's names: `cash_spend_limit` is the deposit limit, `spend_limit` the spending limit. */
export type AmountLimitKey = 'cash_spend_limit' | 'spend_limit';

/** Delay, in ms, after which a pending limit's due date has passed on the server too. */
const CONFIRM_DELAY = 1000;

const noLimit: AmountLimit = { interval: ELimitNames.monthly, amount: 0 };

const isSame = (one: Partial<AmountLimit>, other?: AmountLimit) =>
  one.interval === other?.interval && one.amount === other?.amount;

/** Form that sets, removes and confirms a daily, weekly or monthly money limit. */
export function useLimitsAmountForm(key: AmountLimitKey) {
  const dispatch = useDispatch();
  const dispatchAndWait = useDispatchAndWait();
  const limits = useSelector(getCasinoLimits) || {};
  const status = useSelector(getCasinoLimitsRequestStatus);
  const isWalletChanging = useSelector(getIsWalletChanging);
  const currencySettings = useSelector(getCurrencySettingsSelector);
  const currency = useSelector(getLoggedUserCurrency);

  /** The limit that is in force. */
  const declaredLimit = limits[key];
  const pending = limits.pending?.[key];
  const pendingLimit = pending && { ...pending.value, due_date: convertToLocalTimeInMs(pending.due_date) };
  const storedLimits = [pendingLimit, declaredLimit].filter((limit) => limit !== undefined);
  const [newestLimit] = storedLimits;

  const methods = useForm<AmountLimit>({
    defaultValues: noLimit,
    // Without an interval, no limit is set.
    values: newestLimit?.interval && { interval: newestLimit.interval, amount: newestLimit.amount },
  });
  const { interval, amount } = useWatch({ control: methods.control });
  /** Whether the form contains the given limit. */
  const isEqualLimitPrev = (limit?: AmountLimit) => isSame({ interval, amount }, limit);

  const getStoredLimit = (period?: string) => storedLimits.find((limit) => limit.interval === period);

  const isBusy = status === ERequestStatus.PENDING || isWalletChanging;

  const delayedConfirmation = useDelayedCall(CONFIRM_DELAY);
  const [confirmedDate, setConfirmedDate] = useState<string>();
  const isConfirmSent = pending !== undefined && confirmedDate === pending.due_date;

  const save = async (value: AmountLimit, confirmed = false) => {
    delayedConfirmation.cancel();
    if (isBusy) return;
    const isSaved = await dispatchAndWait(setUserLimitsAction({ key, value, ...(confirmed && { confirmed }) }));
    // After a failed removal, the stored limit is shown again.
    if (!isSaved && value.amount === 0) methods.reset();
  };
  // If the automatic confirmation has failed, saving confirms the limit.
  const onSubmit = methods.handleSubmit((value) => save(value, isConfirmSent && isSame(value, pendingLimit)));

  return {
    methods,
    ...createAmountTransforms(currency, currencySettings?.[currency ?? ''], useLang()),
    declaredLimit,
    pendingLimit,
    isEqualLimitPrev,
    isSubmitDisable: () => {
      // Unreadable input is stored as typed, so the amount can be an empty text.
      const isAmountMissing = String(amount) === '';
      const isNothingToRemove = !amount && !getStoredLimit(interval);
      // Saving the current limit again cancels a pending one.
      const isUnchanged = isEqualLimitPrev(declaredLimit) && !pendingLimit;
      const isPending = isEqualLimitPrev(pendingLimit) && !isConfirmSent;
      return isAmountMissing || isNothingToRemove || isUnchanged || isPending;
    },
    removeLimitIsShown: amount !== 0 && Boolean(declaredLimit?.amount || pendingLimit),
    isBusy,
    onIntervalChange: (period?: string) =>
      period !== interval && methods.setValue('amount', getStoredLimit(period)?.amount ?? 0),
    onSubmit,
    // Not `onSubmit`, which could confirm a pending removal.
    removeLimit: () => {
      methods.setValue('amount', 0, { shouldValidate: true });
      save(methods.getValues());
    },
    /** Called when the pending limit's countdown ends. */
    confirmHandler: () => {
      if (!pending || isConfirmSent) return;
      delayedConfirmation.call(() => {
        setConfirmedDate(pending.due_date);
        dispatch(setUserLimitsAction({ key, value: pending.value, confirmed: true }));
      });
    },
    cancelHandler: () => {
      delayedConfirmation.cancel();
      if (!isBusy) dispatchAndWait(removeUserPendingLimitAction(key));
    },
  };
}
