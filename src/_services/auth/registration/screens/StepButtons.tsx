/*
 * Renders the back and next buttons of a step and works out when they are busy or ready. It
 * combines the state of the surrounding form with the registration and captcha requests in the
 * store. The form hooks get no `control`, so the component has to be rendered inside the form's
 * provider.
 */
import { useFormState, useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { Button } from '@/ui/button';
import { getCaptchaRequestStatus } from '../../captcha/selectors';
import { ECaptchaTypeName } from '../../captcha/types';
import { getRegistrationRequestStatusSelector } from '../selectors';
import { NextButton } from './NextButton';

interface StepButtonsProps {
  /**
   * Without a handler there is no back button, and "Next" takes the full width.
   */
  onBack?: () => void;
  backText: string;
  onNext: () => void;
  nextText: string;
}

export function StepButtons({ onBack, backText, onNext, nextText }: StepButtonsProps) {
  const isPending = useSelector(getRegistrationRequestStatusSelector) === ERequestStatus.PENDING;
  const { isSubmitting, isReady } = useStepState();
  // Covers both the form's own submission, including its validation, and a request that is pending
  // in the store.
  const isBusy = isPending || isSubmitting;
  return (
    <View style={stylesBase.row}>
      {onBack && (
        <View style={stylesBase.button}>
          <Button kind="secondary1" size="l" text={backText} disabled={isBusy} onPress={onBack} />
        </View>
      )}
      <View style={stylesBase.button}>
        <NextButton text={nextText} isReady={isReady} isBusy={isBusy} onPress={onNext} />
      </View>
    </View>
  );
}

function useStepState() {
  const { isSubmitting, isValidating, isValid } = useFormState();
  const isCaptchaLoaded = useSelector(getCaptchaRequestStatus) === ERequestStatus.FULFILLED;
  const needsCaptcha = useWatch({ name: 'captcha_type' }) === ECaptchaTypeName.INTERNAL;
  // An internal captcha has to be loaded first: a valid form with its picture still loading is not
  // ready. For other captcha types the loading status doesn't matter. A running validation also
  // blocks, since its result is still open.
  return { isSubmitting, isReady: isValid && !isValidating && (isCaptchaLoaded || !needsCaptcha) };
}

const stylesBase = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, minHeight: 48, marginVertical: 8 },
  button: { flex: 1 },
});
