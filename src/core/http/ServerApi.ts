import { UnusableResponseException } from './exceptions';
import { type Reader, unchecked } from './readers';
import { type ResponseOptions, type ServerResponse, unwrapResponse } from './response';
import type { ServiceBase } from './ServiceBase';

/**
 * Base class for the API of a feature. All methods throw if there is an error or no response.
 *
 *     loadProducts = () => this.get('/jsapi/shop', record({ products: list(product) }));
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
    if (error instanceof UnusableResponseException) error.isReadOnly = Boolean(options.isReadOnly);
    throw error;
  }
}

/** The API classes by name, for `context('API')`. The `api.ts` of each feature adds its own by declaration merging. */
// biome-ignore lint/suspicious/noEmptyInterface: it holds what the features add
export interface Api {}
