import { flag, type Id, id, list, number, optional, type Read, record, required, text } from '@/core/http/readers';
import { ServerApi } from '@/core/http/ServerApi';

const mirrorsList = record({
  /** The mirrors, with the HTTP status that each should return. */
  data: list(record({ url: required(text()), status: number(0) })),
  token: optional(id()),
  status: flag(true),
});
export type MirrorsList = Read<typeof mirrorsList>;

interface MirrorResult {
  mirror: string;
  status: number;
  success: boolean;
}

/** A separate service that lists the server's mirrors, and receives reports of which ones phones can reach. */
export class Vantor extends ServerApi {
  async getMirrorsList(): Promise<Pick<MirrorsList, 'data' | 'token'>> {
    const { body } = await this.service.getDataRaw(`${this.service.URL}/api/mirrors/get/`);
    const { status, data, token } = mirrorsList(body);
    return status ? { data, token } : { data: [] };
  }

  setMirrorsListStatus(token: Id, data: MirrorResult[]) {
    return this.service.postDataRaw(`${this.service.URL}/api/mirrors/result/`, { data, token });
  }
}

declare module '@/core/http/ServerApi' {
  interface Api {
    Vantor: Vantor;
  }
}
