import { type Answer, type Judgement, judge } from './answer';
import { NoAnswerException } from './exceptions';
import type { ServiceBase } from './ServiceBase';

/**
 * The server's interface of one area: knows the paths and what each answer must hold. An operation gives the answer's
 * `data`, and throws when the server says no or says nothing; so what comes back can be relied on.
 *
 *     loadProducts = () => this.get<{ products: ServerProduct[] }>('/jsapi/shop');
 *     buyProduct = (id: string) =>
 *       this.post(address`/jsapi/shop/buy/${id}`, {}, { refusals: { NOT_ENOUGH_FUNDS: NotEnoughFundException } });
 *     saveLimits = (limits: Limits) => this.post('/jsapi/limits/save', limits, { due: 'success' });
 *     markRead = (ids: string[]) => this.post('/jsapi/notes/read', { ids }, { due: 'nothing' });
 */
export class ServerApi {
  constructor(readonly service: ServiceBase) {}

  protected get<Data extends object>(path: string, judgement?: Judgement<Data>) {
    return read(this.service.getData<Answer<Data>>(path), { isQuestion: true, ...judgement });
  }

  protected post<Data extends object>(path: string, body: object = {}, judgement?: Judgement<Data>) {
    return read(this.service.postData<Answer<Data>>(path, body), judgement);
  }
}

async function read<Data extends object>(answer: Promise<Answer<Data>>, judgement: Judgement<Data> = {}) {
  try {
    return judge(await answer, judgement);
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
