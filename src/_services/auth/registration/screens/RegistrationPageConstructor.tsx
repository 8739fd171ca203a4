/*
 * Puts the registration page together: social networks, stepper, type tabs, captcha and the form
 * of the current step. `useRegistrationByConstructorForm` supplies the step, the fields and the
 * handlers, and the form calls these handlers to store values and to move between steps. Once that
 * hook returns a phone number, the confirmation of the phone takes the place of the whole page.
 */
import { useContext, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { ERegistrationTypes } from '@/core/init-data/enums';
import { useTranslation } from '@/core/language/useTranslation';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { LiveRegion } from '@/ui/feedback';
import { useRevealTop } from '@/ui/scroll/useRevealTop';
import { Typography } from '@/ui/typography';
import SendRecaptcha from '../../captcha/screens/SendRecaptcha';
import { getCaptchaActive } from '../../captcha/selectors';
import { ConfirmRegistrationPhone } from '../../phone-confirmation/screens/ConfirmRegistrationPhone';
import { SocialNetworks } from '../../social-networks/screens/SocialNetworks';
import { useGetRegistrationSearchParams } from '../hooks';
import { getRegistrationConstructorFormSelector, getRegistrationRequestStatusSelector } from '../selectors';
import { RegistrationPageContext } from './RegistrationContext';
import { RegistrationForm } from './RegistrationForm';
import { RegistrationStepper } from './RegistrationStepper';
import { RegistrationTypeTabs } from './RegistrationTypeTabs';
import { useRegistrationByConstructorForm } from './useRegistrationByConstructorForm';

/** Shows the current registration step, as configured by the server. */
export function RegistrationPageConstructor() {
  const { translations } = useContext(RegistrationPageContext);
  const { regType } = useGetRegistrationSearchParams();
  const hasNetworks = useSelector(getRegistrationConstructorFormSelector)?.is_social_reg;
  // Only the second entry of the pair is used here. If it is set, `SendRecaptcha` is mounted with
  // its site key.
  const [, recaptcha] = useSelector(getCaptchaActive);
  const { step, phone, userId, registrationFields, isLoaded, ...form } = useRegistrationByConstructorForm();
  const top = useRef<View>(null);
  // Stays above the early returns, because hooks must run in the same order in each render.
  useRevealTop(top, step);

  // `useRegistrationByConstructorForm` is replacing the invalid step in the URL.
  if (step < 1) return null;
  // Going back from the confirmation is left to the hook's own handler, as `phone` comes from
  // there.
  if (phone) {
    return (
      <ConfirmRegistrationPhone phone={phone} userId={userId ?? ''} handleBack={form.handleBackPhoneConfirmation} />
    );
  }
  // Steps count from 1 and the array from 0: with three steps, step 3 is the last and reads index
  // 2. With an empty list, step 1 isn't the last, so the form gets no fields and shows neither
  // captcha nor legal notice.
  const isLastStep = step === registrationFields.length;
  // In the form's key, a missing type counts as e-mail. Adding the e-mail type to the URL
  // therefore keeps the mounted form, while a change to phone, to another step or of `isLoaded`
  // replaces it.
  return (
    <View ref={top} style={stylesBase.column}>
      {hasNetworks && <SocialNetworks title={translations.or} />}
      <RegistrationStepper />
      <RegistrationTypeTabs />
      {recaptcha && <SendRecaptcha siteKey={recaptcha.googleCaptchaKey} type="user_register" />}
      <LoadingError isLoaded={isLoaded} />
      <RegistrationForm
        // Each new key mounts a new form, which takes its values from the store.
        key={`${isLoaded} ${regType ?? ERegistrationTypes.EMAIL} ${step}`}
        fields={registrationFields[step - 1] ?? []}
        fieldsGlobal={registrationFields}
        isLastStep={isLastStep}
        onChange={form.handleChange}
        onSubmit={form.handleNext}
        onBack={step > 1 ? form.handleBack : undefined}
        backText={translations.previous}
        nextText={isLastStep ? translations.finish : translations.next}
      />
    </View>
  );
}

/**
 * Tells a failed load by its result: the request is done, yet there is no form.
 */
function LoadingError({ isLoaded }: { isLoaded: boolean }) {
  const { t } = useTranslation();
  // The status is "fulfilled" even if the request has failed.
  const isRequestDone = useSelector(getRegistrationRequestStatusSelector) === ERequestStatus.FULFILLED;
  // The live region is rendered even when it is empty, since screen readers announce text reliably
  // only if it is added to a region that already exists.
  return (
    <LiveRegion>
      {isRequestDone && !isLoaded && (
        <Typography kind="error-500" align="center">
          {t('Something went wrong. Please try again later.')}
        </Typography>
      )}
    </LiveRegion>
  );
}

const stylesBase = StyleSheet.create({ column: { gap: 20 } });
