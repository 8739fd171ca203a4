import { getApiUrl } from '@/core/global/apiUrl';
import { normalize } from '@/core/http/normalize';
import { ServerApi } from '@/core/http/ServerApi';
import type { ServiceBase } from '@/core/http/ServiceBase';
import { settings } from '@/core/settings';

export interface MirrorsList {
  /** Each mirror with the HTTP status that it should answer with. */
  data: { url: string; status: number | string }[];
  /** Goes back with the results. */
  token?: string;
}

export interface MirrorResult {
  mirror: string;
  status: number;
  success: boolean;
}

/** The service that hands out the server's mirrors and is told which of them this phone reaches. */
export class Vantor extends ServerApi {
  constructor(service: ServiceBase) {
    super(service);
    service.URL = settings.mirrorListService || getApiUrl();
  }

  async getMirrorsList(): Promise<MirrorsList> {
    const answer = await this.service.getDataRaw<MirrorsList & { status?: unknown }>(
      `${this.service.URL}/api/mirrors/get/`,
    );
    const body = normalize(answer.body);
    const refused = !body || (body.status !== undefined && !body.status);
    return refused ? { data: [] } : body;
  }

  setMirrorsListStatus(token: string, data: MirrorResult[]) {
    return this.service.postDataRaw(`${this.service.URL}/api/mirrors/result/`, { data, token });
  }
}

declare module '@/core/http/ServerApi' {
  interface Api {
    Vantor: Vantor;
  }
}
