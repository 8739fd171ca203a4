import { UnusableResponseException } from '@/core/http/exceptions';
import { ESystemNotificationNames, sagaSystemNotification } from '@/system/notifications/system';

/** Returns the notice for an e-mail request without a response. No request can find out whether the e-mail was sent. */
export const createEmailMaybeSentNotice = (error: unknown) =>
  error instanceof UnusableResponseException &&
  sagaSystemNotification(ESystemNotificationNames.serverMessage500, {
    status: 'error',
    settings: {
      message: 'The server has not answered. Please look into your mailbox before you ask for another email.',
    },
  });
