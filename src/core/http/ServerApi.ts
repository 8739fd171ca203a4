import { type Answer, type Judgement, judge } from './answer';
import { NoAnswerException } from './exceptions';
import { asSent, type Reader } from './readers';
import type { ServiceBase } from './ServiceBase';

/**
 * The server's interface of one area: its paths, and what each answer holds. An operation returns the answer's `data` as
 * its description reads it, and throws when the server refuses or doesn't answer.
 *
 *     loadProducts = () => this.get('/jsapi/shop', record({ products: list(product) }));
 *     saveName = (name: string) => this.post('/jsapi/name', { name }, record({ user: required(user) }));
 *     buyProduct = (id: string) => this.send(address`/jsapi/shop/buy/${id}`, {}, { refusals: { NO_FUNDS: NoFundsException } });
 *     markRead = (ids: string[]) => this.send('/jsapi/notes/read', { ids }, { due: 'nothing' });
 */
export class ServerApi {
  constructor(readonly service: ServiceBase) {}

  protected get<Data>(path: string, read: Reader<Data>, judgement?: Judgement) {
    return readAnswer(this.service.getData(path), read, { isQuestion: true, ...judgement });
  }

  protected post<Data>(path: string, body: object, read: Reader<Data>, judgement?: Judgement) {
    return readAnswer(this.service.postData(path, body), read, judgement);
  }

  /** A POST whose answer holds nothing but whether it was done. */
  protected async send(path: string, body: object = {}, judgement?: Judgement) {
    await readAnswer(this.service.postData(path, body), asSent(), judgement);
  }
}

async function readAnswer<Data>(answer: Promise<unknown>, read: Reader<Data>, judgement: Judgement = {}) {
  try {
    return read(judge((await answer) as Answer<object>, judgement));
  } catch (error) {
    if (error instanceof NoAnswerException) error.isQuestion = Boolean(judgement.isQuestion);
    throw error;
  }
}

/**
 * All areas of the server's interface, by the names under which workflows find them in their context. Each stands in the
 * `api` of its feature, so that nothing here knows the features:
 *
 *     declare module '@/core/http/ServerApi' {
 *       interface Api {
 *         PromoShop: ShopAPI;
 *       }
 *     }
 */
// biome-ignore lint/suspicious/noEmptyInterface: it holds what the features add
export interface Api {}
