import { RefusalException } from '@/core/http/exceptions';
import { joinTexts } from '@/core/http/serverTexts';

/** The server gives a list of texts. By field it would be the same texts. */
const readTexts = (errors: unknown) => (typeof errors === 'object' ? Object.values(errors ?? {}).flat() : errors);

export class ProfileNetDepositException extends RefusalException {
  constructor(errors: unknown) {
    super(joinTexts(readTexts(errors)));
  }
}

export class ProfileLimitsException extends RefusalException {
  constructor(errors: unknown) {
    super(joinTexts(readTexts(errors), ','));
  }
}
