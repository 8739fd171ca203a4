import { RegisterNotification } from '@/system/notifications/registry';
import { ProfileSuccessfulWealthDeclaration } from './alerts';
import { EProfileNotificationNames } from './notifications';

RegisterNotification(EProfileNotificationNames, {
  messages: {
    userVerificationFailedAlert: (t) => t('Documents request required, identity verification failed'),
    profileInformationChangeSuccessful: (t) => t('Information has been successfully changed'),
    profileWealthDeclarationRequiredToFill: (t) =>
      t(
        'Your account is limited. Please update your details. It’s a regulatory requirement and should only take a few minutes.',
      ),
    profileWealthDeclarationRecommendedToFill: (t) =>
      t('Please update your details. It should only take a few minutes.'),
    userChangePasswordSuccessAlert: (t) => t('Your password successfully changed!'),
    verificationPhoneAddedSuccess: (t) => t('Your mobile number has been verified.'),
    historyGameSuccessCopyBetId: (t) => t('Bet ID is copied to clipboard'),
    uploadFileSuccess: (t) => t('File was saved successfully'),
    uploadFileError: (t, { error }) => t(error),
  },
  components: {
    profileSuccessfulWealthDeclaration: ProfileSuccessfulWealthDeclaration,
  },
});
