import { RefusalException } from '@/core/http/exceptions';
import { joinErrors } from '@/core/http/serverTexts';

/** The server gives a list of texts. By field it would be the same texts. */
const listErrors = (errors: unknown) => (typeof errors === 'object' ? (errors ?? {}) : [errors]);

export class ProfileNetDepositException extends RefusalException {
  constructor(errors: unknown) {
    super(joinErrors(listErrors(errors)));
  }
}

export class ProfileLimitsException extends RefusalException {
  constructor(errors: unknown) {
    super(joinErrors(listErrors(errors), ','));
  }
}
