import type { Id } from '@/core/http/readers';
import { type ErrorBody, omitEmptyErrors } from '@/core/http/response';
import { ServerApi } from '@/core/http/ServerApi';
import { setSearchProps } from '@/core/http/searchProps';
import {
  GiftAuthRequiredException,
  GiftEmailRequireConfirmException,
  GiftPresentAreActiveException,
} from './exceptions';
import { type GiftType, giftsResponse } from './records';

export class GiftsAPI extends ServerApi {
  /** `lastSection` is the section from which the player came to the promotions, such as "casino". */
  async loadGifts({ chosenCurrency, lastSection }: { chosenCurrency?: string; lastSection?: string }) {
    const query = setSearchProps({ chosen_currency: chosenCurrency, section: lastSection });
    const path = `/jsapi/v2/user/promo/gifts?${query}`;
    const response = await this.get(path, giftsResponse, { exceptions: readAuthError });
    // Even `error: null` means that the player isn't signed in. `get` doesn't treat null as an error.
    if ('error' in response) throw new GiftAuthRequiredException();
    return response;
  }

  acceptGift(giftId: Id, giftType: GiftType) {
    const body = { present: giftId, type: giftType };
    return this.send('/jsapi/user/promo/gifts/accept', body, { expects: 'noError', exceptions: readAcceptError });
  }

  collectExtraCashback(giftId: Id) {
    return this.send('/jsapi/user/promo/get_extra_cashback_bonus', { present_id: giftId }, { expects: 'noError' });
  }

  cashDepositGift(giftId: Id, giftType: GiftType, status: 'set' | 'unset') {
    const body = { offer_id: giftId, offer_type: giftType };
    return this.send(`/jsapi/cash/deposit_gift/${status}`, body, { expects: 'noError' });
  }
}

const readAuthError = ({ error }: ErrorBody) => (error === undefined ? undefined : new GiftAuthRequiredException());

function readAcceptError({ error, errors }: ErrorBody) {
  if (error === 'another active present found') return new GiftPresentAreActiveException();
  if (error === undefined && omitEmptyErrors(errors).email) return new GiftEmailRequireConfirmException();
}

declare module '@/core/http/ServerApi' {
  interface Api {
    PromoGifts: GiftsAPI;
  }
}
