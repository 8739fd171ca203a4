import { NoAnswerException } from '@/core/http/exceptions';
import { ESystemNotificationNames, sagaSystemNotification } from '@/system/notifications/system';

/** For a letter whose answer got lost: nothing that the server could be asked for says whether it has gone out. */
export const perhapsSent = (error: unknown) =>
  error instanceof NoAnswerException &&
  sagaSystemNotification(ESystemNotificationNames.serverMessage500, {
    status: 'error',
    settings: {
      message: 'The server has not answered. Please look into your mailbox before you ask for another email.',
    },
  });
