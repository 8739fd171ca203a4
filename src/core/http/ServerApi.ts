import { UnusableResponseException } from './exceptions';
import { type Reader, unchecked } from './readers';
import { type ResponseOptions, type ServerResponse, unwrapResponse } from './response';
import type { ServiceBase } from './ServiceBase';

/**
 * Base class for the API of a feature. `get` and `post` return the response's `data`, validated and converted by a
 * reader (`readers.ts`). All methods throw if there is an error or no response.
 *
 *     loadProducts = () => this.get('/jsapi/shop', record({ products: list(product) }));
 *     saveName = (name: string) => this.post('/jsapi/name', { name }, record({ user: required(user) }));
 *     buyProduct = (id: string) => this.send(address`/jsapi/shop/buy/${id}`, {}, { exceptions: { NO_FUNDS: NoFundsException } });
 *     markRead = (ids: string[]) => this.send('/jsapi/notes/read', { ids }, { expects: 'noError' });
 */
export class ServerApi {
  constructor(readonly service: ServiceBase) {}

  protected get<Data>(path: string, read: Reader<Data>, options?: ResponseOptions) {
    return readResponse(this.service.getData(path), read, { isReadOnly: true, ...options });
  }

  protected post<Data>(path: string, body: object, read: Reader<Data>, options?: ResponseOptions) {
    return readResponse(this.service.postData(path, body), read, options);
  }

  /** A POST that returns nothing: only its success matters. */
  protected async send(path: string, body: object = {}, options?: ResponseOptions) {
    await readResponse(this.service.postData(path, body), unchecked(), options);
  }
}

async function readResponse<Data>(response: Promise<unknown>, read: Reader<Data>, options: ResponseOptions = {}) {
  try {
    return read(unwrapResponse((await response) as ServerResponse<object>, options));
  } catch (error) {
    // If the request was to change something, a notice asks the player to check whether that was done.
    if (error instanceof UnusableResponseException) error.isReadOnly = Boolean(options.isReadOnly);
    throw error;
  }
}

/**
 * All API classes, by the names under which sagas get them (`context('API')`). Each is declared in the `api.ts` of its
 * feature, so that this file needn't import the features:
 *
 *     declare module '@/core/http/ServerApi' {
 *       interface Api {
 *         PromoShop: ShopAPI;
 *       }
 *     }
 */
// biome-ignore lint/suspicious/noEmptyInterface: it holds what the features add
export interface Api {}
