/*
 * Translates the texts for confirming an e-mail address. The English text is what `t` looks up, so
 * even a changed apostrophe in "don’t" asks for another entry. `text` breaks off after "to": the
 * address completes it.
 */
import { useTranslation } from '@/core/language/useTranslation';

export function useEmailConfirmationTranslationMessages() {
  const { t } = useTranslation();
  return {
    title: t('Dear Player'),
    text: t('We have sent you an email with your account confirmation code to'),
    text2: t('Please follow the instruction in the email to complete the registration and start playing.'),
    additionalText: t(
      'Please check the Spam folder if you don’t find the message with email confirmation code in your Inbox.',
    ),
    attemptsLimitReached: t('Attempts limit has been reached'),
    resendText: t('Resend email'),
    cancelText: t('Cancel'),
    confirmText: t('Confirm'),
    email: t('Email'),
    clickToChange: t('click email to change it'),
  };
}
