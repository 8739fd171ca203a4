/*
 * Renders the fields of one registration step with its buttons, and adds the captcha and the legal
 * notice where they are due. Fields come in through the props, `useRegistrationForm` turns them
 * into form methods and a submit handler, and valid values leave through `onSubmit`. The fields of
 * all steps are needed too, because captcha and consent are decided for the registration as a
 * whole.
 */
import type { FieldValues } from 'react-hook-form';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { getInitDataFeaturesSelector } from '@/core/init-data/selectors';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { Form } from '@/ui/form';
import { Captcha } from '../../captcha/screens';
import { getRegistrationRequestStatusSelector } from '../selectors';
import type { FieldEntry } from './fields/constructorFormFields';
import { FieldRows } from './fields/FieldRows';
import { handlePreviousValidation } from './fields/useFieldRules';
import { LegalNotice } from './LegalNotice';
import { StepButtons } from './StepButtons';
import { useRegistrationForm } from './useRegistrationForm';

interface RegistrationFormProps {
  fields: FieldEntry[];
  /** Fields of all steps. */
  fieldsGlobal: FieldEntry[][];
  isLastStep: boolean;
  onChange: (name: string, value: unknown) => void;
  onSubmit: (values: FieldValues) => Promise<void>;
  onBack?: () => void;
  backText: string;
  nextText: string;
}

export function RegistrationForm({
  fields: stepFields,
  fieldsGlobal,
  isLastStep,
  onChange,
  onSubmit,
  onBack,
  backText,
  nextText,
}: RegistrationFormProps) {
  const { enableLocalCaptchaRegistration } = useSelector(getInitDataFeaturesSelector).auth;
  // Searches all steps, so a consent checkbox in step 1 still counts when the last step is shown.
  const hasAnyField = (...names: string[]) => fieldsGlobal.flat().some(({ opts }) => names.includes(opts.name));

  // The captcha is always shown in the last step, which sends the form: each picture is valid for only one request.
  const fields = stepFields.filter(({ opts }) => opts.name !== 'captcha');
  // Either the feature flag or a captcha listed in any step is enough, but earlier steps show none
  // in either case.
  const hasCaptcha = isLastStep && (enableLocalCaptchaRegistration || hasAnyField('captcha'));

  // Without consent checkboxes, submitting the form counts as consent, also to promotional offers (`subscribed`).
  const submitMeansConsent = isLastStep && !hasAnyField('subscribed', 'terms');
  const { methods, createScrollTarget, handleSubmit } = useRegistrationForm({
    fields,
    onChange,
    // `subscribed` comes after the spread, so it wins over a value of that name in the form.
    onSubmit: (values) => onSubmit(submitMeansConsent ? { ...values, subscribed: true } : values),
  });
  const isPending = useSelector(getRegistrationRequestStatusSelector) === ERequestStatus.PENDING;
  // Both the form's own submit event and the "Next" button end up here. The check keeps a second
  // one from sending another request while the first is pending.
  const submit = async () => {
    if (!isPending) await handleSubmit();
  };

  return (
    <Form form={methods} onSubmit={submit}>
      <FieldRows fields={fields} methods={methods} createScrollTarget={createScrollTarget}>
        {hasCaptcha && (
          <View ref={createScrollTarget('captcha')}>
            <Captcha onFocus={() => handlePreviousValidation(methods, fields)} />
          </View>
        )}
      </FieldRows>
      <StepButtons onBack={onBack} backText={backText} nextText={nextText} onNext={submit} />
      {submitMeansConsent && <LegalNotice />}
    </Form>
  );
}
