import { useTranslation } from '@/core/language/useTranslation';

/** Texts of the phone screens. */
export function useVerificationPhoneMessages() {
  const { t } = useTranslation();
  return {
    introduction: t(
      'We need to verify at least one of your mobile numbers before you can submit a withdrawal request on our site. To get started, click the link below and follow the instructions',
    ),
    addNewNumber: t('Add new number'),
    verify: t('Verify'),
    incorrectPhone: t('Incorrect number'),
    noConfirmedPhone: t('No confirmed phone number'),
    enterCaptcha: t('Please enter the characters from the picture'),
    resendCode: t('Resend Code'),
    answerCall: t('Please answer the incoming call and enter the numbers you hear'),
    codeSent: t('We sent you a code to verify your phone number'),
    codeSentTo: t('Verification code sent to'),
    tooManyAttempts: t(
      'You have exceeded the limit of verification attempts. Please send a new code or contact our Customer Support',
    ),
  };
}
