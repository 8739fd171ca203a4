import { useForm, useWatch } from 'react-hook-form';
import { useSelector } from 'react-redux';
import { useUserField } from '@/_services/user/hooks';
import { useDispatchAndWait } from '@/core/saga/useDispatchAndWait';
import { getUserNetDepositAction } from './actions';
import { getFormattedDate, getFormattedTime } from './dates';
import { getUserNetDepositAmount, getUserNetDepositRequestStatus } from './selectors';

export enum EPeriodNames {
  SIGNUP = 'signUp',
  THIS_MONTH = 'thisMonth',
  LAST_MONTH = 'lastMonth',
  CUSTOM = 'custom',
}

/** Form that loads the net deposit of the chosen period. The arguments are the days of the custom period. */
export function useLimitsNetDeposit(dateFrom: string, dateTo: string) {
  const dispatchAndWait = useDispatchAndWait();
  const signUpDate = useUserField('reg_date');
  const methods = useForm<{ period?: EPeriodNames }>();
  const watchPeriod = useWatch({ control: methods.control, name: 'period' });

  const onSubmit = methods.handleSubmit(({ period }) => {
    const now = new Date();
    // The server expects a time of day. All periods use the current one, except that `reg_date` contains its own.
    const withTime = (day: string) => `${day} ${getFormattedTime(now)}`;
    const today = withTime(getFormattedDate(now));
    // "Last month" is the time since the same day of the previous month, not the previous calendar month.
    const monthAgo = new Date(now.getFullYear(), now.getMonth() - 1, now.getDate());
    const startDates = {
      [EPeriodNames.SIGNUP]: signUpDate || today,
      [EPeriodNames.THIS_MONTH]: withTime(getFormattedDate(now, { day: 1 })),
      [EPeriodNames.LAST_MONTH]: withTime(getFormattedDate(monthAgo)),
      [EPeriodNames.CUSTOM]: withTime(dateFrom),
    };
    if (!period) return;
    return dispatchAndWait(
      getUserNetDepositAction({
        date_from: startDates[period],
        date_to: period === EPeriodNames.CUSTOM ? withTime(dateTo) : today,
      }),
    );
  });

  return {
    methods,
    onSubmit,
    watchPeriod,
    amount: useSelector(getUserNetDepositAmount),
    requestStatus: useSelector(getUserNetDepositRequestStatus),
  };
}
