/*
 * Feeds the stepper with the step from the URL and the names from the context. The URL counts from
 * 1 and `Stepper` from 0, hence `step - 1`; a single step shows no stepper.
 */
import { useContext } from 'react';
import { useTranslation } from '@/core/language/useTranslation';
import { useGetRegistrationSearchParams } from '../hooks';
import { RegistrationPageContext } from './RegistrationContext';
import { Stepper } from './Stepper';

/** Shows the number of steps and the current one. */
export function RegistrationStepper() {
  const { t } = useTranslation();
  const { step } = useGetRegistrationSearchParams();
  const { getStepNames: names } = useContext(RegistrationPageContext);
  return names.length > 1 ? <Stepper label={t('Sign up')} options={names} currentStep={step - 1} /> : null;
}
