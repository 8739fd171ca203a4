import { ServerErrorException } from '@/core/http/exceptions';
import { errorNotice } from '@/system/notifications/system';

// `errorNotice` would not show the text of a plain `Error`.
export const biometricSetupFailedNotice = errorNotice(
  new ServerErrorException('Signing in by fingerprint or face could not be set up. Please go on using your password.'),
);
