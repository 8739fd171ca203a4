import type { ServiceBase } from './ServiceBase';

/** The server's interface of one area: knows the paths, and turns the server's `errors` into exceptions. */
export class ServerApi {
  constructor(readonly service: ServiceBase) {}
}
