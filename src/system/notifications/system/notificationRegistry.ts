import dayjs from 'dayjs';
import localizedFormat from 'dayjs/plugin/localizedFormat';
import { parseServerDate } from '@/core/date/serverDate';
import { notShownYet, RegisterNotification } from '../registry';
import { DocumentsRequiredAlert, InfoGreatBritan, WsAlert } from './alerts';
import { ESystemNotificationNames } from './notifications';

dayjs.extend(localizedFormat);

/** Formats a date of the server in the phone's time zone. Returns other texts unchanged. */
function formatTime(time: string) {
  const date = parseServerDate(time).local();
  return date.isValid() ? date.format('LLL') : time;
}

RegisterNotification(ESystemNotificationNames, {
  messages: {
    notAgreedLicenseTerms: (t, { document }) =>
      t("You have been logged out because you haven't accepted the updated {{document}}", { document }),
    serverMessage500: (t, { message }) => t(message || 'Server error'),
    copyClipBoardSuccessAlert: (t) => t('Copy to clipboard success'),
    copyFailed: (t, { text }) => `${t('This could not be copied:')}\n${text}`,
    userStatusUnlockSuccessAlert: (t, { statusName }) => `${t('Your status upgraded! Now you are')} ${t(statusName)}!`,
    userBlocked: (t) =>
      [
        t('Your account is blocked!'),
        t('To find out the reason of account block please contact online chat support or by email'),
        t('Thanks and good luck!'),
      ].join('\n\n'),
    sessionEnded: (t) => t('Your session has ended. Please sign in again.'),
    // Nothing in the app shows these two yet.
    cookiesAgreementAlert: notShownYet,
    sendCustomColorErrorAlert: notShownYet,
    requestOutcomeUnknown: (t) =>
      t('The server has not answered yet, so it isn’t known whether this worked. You will see it here.'),
    requestSucceeded: (t) => t('The server has answered: this has worked.'),
    purseConfirmed: (t) => t('Your wallet is successfully verified!'),
    locationQueryEmailConfirmAlert: (t) => t('Your Email has been confirmed!'),
    userFrozenMultiCheck: (t, { support }) =>
      t(
        'Your Account has been frozen because your registration details match another account on our system. If you feel that this has been done in error, please contact Customer Support via live chat or the following email address: {{support}}',
        { support },
      ),
    userWillBeFrozenIn: (t, { time }) =>
      t(
        'Adventurer! We are still missing some verification documents from you. Please upload them in your profile, or your account will be frozen on {{time}}.',
        { time: formatTime(time) },
      ),
  },
  components: {
    documentsRequiredAlert: DocumentsRequiredAlert,
    infoGreatBritan: InfoGreatBritan,
    wsAlert: WsAlert,
  },
});
