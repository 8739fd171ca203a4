/*
 * Lets the player choose how often the reality check appears, or turn it off. The stored period
 * fills the form, and saving dispatches the chosen one and blocks the radio buttons until the saga
 * has finished.
 */
import { useForm, useFormState } from 'react-hook-form';
import { View } from 'react-native';
import { useUserField } from '@/_services/user/hooks';
import { useDispatchAndWait } from '@/core/saga/useDispatchAndWait';
import { Button } from '@/ui/button';
import { Busy } from '@/ui/feedback';
import { Form, ValidatedRadio } from '@/ui/form';
import { Typography } from '@/ui/typography';
import { setUserLimitsAction } from '../actions';
import { useLimitsCheckRealityMessages } from '../messages';
import { stylesLimits } from './stylesLimits';

/** In minutes. */
const PERIODS = [15, 30, 60];

/** Sets the interval of the reality check. A change takes effect when the next game is opened. */
export function LimitsCheckReality() {
  const messages = useLimitsCheckRealityMessages();
  const dispatchAndWait = useDispatchAndWait();
  const limits = useUserField('casino_limits');
  // With `values`, unlike `defaultValues`, the form follows the store: if a period of 30 arrives
  // after the page has opened, 30 becomes selected. A missing period counts as 0, which is the
  // value of the "off" button.
  const form = useForm({ values: { period: limits?.reality_check_period ?? 0 } });
  const { isSubmitting } = useFormState({ control: form.control });
  // The promise must be returned, because `isSubmitting` stays true only until it settles.
  const savePeriod = form.handleSubmit(({ period }) =>
    dispatchAndWait(setUserLimitsAction({ key: 'reality_check_period', value: period })),
  );
  return (
    <View style={stylesLimits.page}>
      <Typography>{messages.enablingRealityCheckFeature}</Typography>
      <Typography>{messages.itStartFromTheMoment}</Typography>
      <Typography>{messages.whenYoyRecieveReality}</Typography>
      <Typography>{messages.enableRealityCheckBySelecting}</Typography>
      <Busy isBusy={isSubmitting}>
        <Form form={form}>
          <View role="radiogroup" style={stylesLimits.choices}>
            <ValidatedRadio name="period" label={messages.off} value={0} />
            {PERIODS.map((minutes) => (
              <ValidatedRadio key={minutes} name="period" label={messages.minutes(minutes)} value={minutes} />
            ))}
          </View>
        </Form>
      </Busy>
      <Button style={stylesLimits.button} text={messages.save} onPress={savePeriod} />
    </View>
  );
}
