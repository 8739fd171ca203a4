import { ServerErrorException } from '@/core/http/exceptions';
import { joinErrors } from '@/core/http/serverTexts';

/** Errors come as a list of texts, as texts by field, or as a single text. */
const listErrors = (errors: unknown) => (typeof errors === 'object' ? (errors ?? {}) : [errors]);

export class ProfileNetDepositException extends ServerErrorException {
  constructor(errors: unknown) {
    super(joinErrors(listErrors(errors)));
  }
}

export class ProfileLimitsException extends ServerErrorException {
  constructor(errors: unknown) {
    super(joinErrors(listErrors(errors), ','));
  }
}
