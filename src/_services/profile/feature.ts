/*
 * Bundles the profile area into one `Feature` object: the API classes, the reducers, the sagas and
 * a map of events for signed-in users. A saga finds its API under a key of `api`, dispatches its
 * results, and selectors then read them from the slice named by a key of `reducers`. Importing the
 * module also has an effect, because the two calls at the end register the modals and
 * notifications.
 */
import type { Feature } from '@/core/feature';
import { RegisterModal } from '@/system/modals/registry';
import { RegisterNotification } from '@/system/notifications/registry';
import { ProfileSuccessfulWealthDeclaration } from './alerts';
import { profileEventActionMap } from './events';
import { ProfileFileUploaderAPI } from './file-uploader/api';
import { profileFileUploader } from './file-uploader/reducer';
import { ProfileHistoryGamesAPI } from './history-games/api';
import { profileHistoryGames } from './history-games/reducer';
import { ProfileHistoryTransactionsAPI } from './history-transactions/api';
import { profileHistoryTransactions } from './history-transactions/reducer';
import { EProfileModalNames } from './modals';
import { EProfileNotificationNames } from './notifications';
import { ProfilePrivacyAPI } from './privacy/api';
import { profilePrivacy } from './privacy/reducer';
import {
  profileFileUploaderSaga,
  profileHistorySaga,
  profilePrivacySaga,
  profileSecuritySaga,
  profileVerificationSaga,
} from './sagas';
import { ProfileSecurityAPI } from './security/api';
import { profileSecurity } from './security/reducer';
import { TwoFactorAuth } from './two-factor-auth/api';
import { userTwoFactorAuth } from './two-factor-auth/reducer';
import { userTwoFactorAuthSaga } from './two-factor-auth/sagas';
import { TwoFAModal } from './two-factor-auth/screens/TwoFAModal';
import { ProfileVerificationAPI } from './verification/api';
import { profileVerification } from './verification/reducer';
import { BigImageInModal } from './verification/screens/documents/BigImageInModal';
import { NotFullFilledAccountInfo } from './verification/screens/documents/NotFullFilledAccountInfo';

/**
 * The keys are part of the contract: `ProfileHistoryGames` is the name a saga takes from the `API`
 * context, and `profileHistoryGames` is the slice that selectors read and `keepState` names, so a
 * key must be renamed in all those places together. `profileHistorySaga` is spread because it is a
 * list, while its neighbours are single sagas. `satisfies` checks the shape without widening the
 * types.
 */
export const profile = {
  api: {
    ProfileFileUploader: ProfileFileUploaderAPI,
    ProfilePrivacy: ProfilePrivacyAPI,
    ProfileSecurity: ProfileSecurityAPI,
    ProfileHistoryGames: ProfileHistoryGamesAPI,
    ProfileHistoryTransactions: ProfileHistoryTransactionsAPI,
    ProfileVerification: ProfileVerificationAPI,
    UserTwoFactorAuth: TwoFactorAuth,
  },
  reducers: {
    profileFileUploader,
    profileVerification,
    profileSecurity,
    profileHistoryGames,
    profileHistoryTransactions,
    twoFactorAuth: userTwoFactorAuth,
    profilePrivacy,
  },
  sagas: [
    profileFileUploaderSaga,
    profileVerificationSaga,
    profilePrivacySaga,
    profileSecuritySaga,
    ...profileHistorySaga,
    userTwoFactorAuthSaga,
  ],
  signedInOnlyEvents: profileEventActionMap,
} satisfies Feature;

RegisterModal(EProfileModalNames, {
  twoFAModal: TwoFAModal,
  bigImageInModal: BigImageInModal,
  notFullFilledAccountInfo: NotFullFilledAccountInfo,
  // Has no component yet, and nothing opens it.
  pushSubscriptionModal: null,
});

// Each message is a function of `t`, so its text is translated when the notification is built and
// not when this module loads. An entry under `components` supplies a component in place of a text.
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
    // The text is not fixed here: the upload saga passes `error` in the notification's settings,
    // for example "Upload failed", and it serves as the translation key.
    uploadFileError: (t, { error }) => t(error),
  },
  components: {
    profileSuccessfulWealthDeclaration: ProfileSuccessfulWealthDeclaration,
  },
});
