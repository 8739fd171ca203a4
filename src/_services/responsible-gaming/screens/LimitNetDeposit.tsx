/*
 * Shows the player's net deposit for a chosen period. The radio buttons write `period` into the
 * form, the date picker supplies the two dates, and `useLimitsNetDeposit` takes both and returns
 * the amount with the status of its request. Pressing the button submits the form, and the result
 * appears between the picker and the button.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAmount } from '@/_services/user/amount';
import { useLang } from '@/core/language/hooks';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { Button } from '@/ui/button';
import { DateRangePicker, useDatePicker } from '@/ui/date-picker';
import { Spinner } from '@/ui/feedback';
import { Form, ValidatedRadio } from '@/ui/form';
import { Typography } from '@/ui/typography';
import { useLimitNetDepositMessages } from '../messages';
import { EPeriodNames, useLimitsNetDeposit } from '../useLimitsNetDeposit';
import { stylesLimits } from './stylesLimits';

export function LimitNetDeposit() {
  const messages = useLimitNetDepositMessages();
  const lang = useLang();
  const { getAmount } = useAmount();
  // `defaultDate` only fills the picker at first, while `dateFrom` and `dateTo` are what the
  // request hook receives.
  const { dateFrom, dateTo, defaultDate, setSelectedDateRange } = useDatePicker();
  const [isOpen, setOpen] = useState(false);
  // `chosenPeriod` is the form's current value: the picker is enabled only for `CUSTOM`, and the
  // button stays disabled until a period is chosen.
  const { methods, onSubmit, amount, requestStatus, watchPeriod: chosenPeriod } = useLimitsNetDeposit(dateFrom, dateTo);
  // The amount is compared with `undefined` rather than tested for truth, so a net deposit of 0 is
  // still displayed. Before the first result the area stays empty.
  return (
    <View style={stylesLimits.page}>
      <Typography>{messages.netDeposit}</Typography>
      <Form form={methods}>
        <View role="radiogroup" style={stylesLimits.choices}>
          <ValidatedRadio name="period" value={EPeriodNames.SIGNUP} label={messages.entireNet} />
          <ValidatedRadio name="period" value={EPeriodNames.THIS_MONTH} label={messages.thisMonth} />
          <ValidatedRadio name="period" value={EPeriodNames.LAST_MONTH} label={messages.lastMonth} />
          <ValidatedRadio name="period" value={EPeriodNames.CUSTOM} label={messages.customPeriod} />
        </View>
      </Form>
      <DateRangePicker
        startDate={defaultDate.from}
        endDate={defaultDate.to}
        // Any default value makes the field show the dates above. Otherwise it would be empty at first.
        defaultValue={dateFrom}
        isOpen={isOpen}
        setOpen={setOpen}
        locale={lang}
        placeholder=""
        // These two texts are the same in all languages.
        okText="OK"
        cancelText="Cancel"
        disabled={chosenPeriod !== EPeriodNames.CUSTOM}
        onChange={({ startDate, endDate }) => setSelectedDateRange(startDate, endDate)}
      />
      <View style={stylesBase.amount}>
        {requestStatus === ERequestStatus.PENDING ? (
          <Spinner />
        ) : (
          amount !== undefined && (
            <Typography size="2xl" align="center">
              {getAmount({ value: amount })}
            </Typography>
          )
        )}
      </View>
      <Button style={stylesLimits.button} text={messages.show} disabled={!chosenPeriod} onPress={onSubmit} />
    </View>
  );
}

/**
 * Keeps 40 units of height even while the area is empty, so that the button below doesn't jump
 * when a spinner or an amount of up to that height appears.
 */
const stylesBase = StyleSheet.create({ amount: { minHeight: 40, justifyContent: 'center' } });
