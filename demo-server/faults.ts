import { Readable } from 'node:stream';
import type { FastifyReply, FastifyRequest } from 'fastify';

export type MirrorState = 'fine' | 'silent' | 'refusing' | 'wrong';

export interface Fault {
  /** Start of the affected paths, such as "/jsapi/user/". "/stream" is the realtime channel. */
  path: string;
  /** Delay of the response in ms. With `Infinity`, the request never completes. */
  delay?: number;
  /** Replaces the response with this status. 0 closes the connection. */
  status?: number;
  /** The request is still processed: only its response fails. */
  isDone?: boolean;
  /** Number of requests that fail. Default: all. */
  times?: number;
}

const REPLACEMENT = { error: 'This fault was asked for' };

/** Simulated failures, added by tests or in the console. */
export class Faults {
  list: Fault[] = [];
  onAdd = () => {};
  mirrors: Record<number, MirrorState> = { 1: 'fine', 2: 'fine', 3: 'fine', 4: 'fine', 5: 'fine' };
  /** The fault of each request in progress. */
  private applied = new WeakMap<FastifyRequest, Fault>();

  /** Returns a function that removes the fault. */
  add(fault: Fault) {
    this.list.push(fault);
    this.onAdd();
    return () => {
      this.list = this.list.filter((other) => other !== fault);
    };
  }

  /** Whether a fault closes all connections to the path, including open ones. */
  cutsConnections = (path: string) =>
    this.list.some(({ path: start, status }) => status === 0 && path.startsWith(start));

  /** Runs before the route. A response sent here replaces the route's own. */
  async onRequest(path: string, mirror: number | undefined, request: FastifyRequest, reply: FastifyReply) {
    const state = mirror && this.mirrors[mirror];
    if (state === 'silent') return reply.hijack();
    if (state === 'refusing') return closeConnection(request, reply);

    const fault = this.list.find((one) => path.startsWith(one.path) && one.times !== 0);
    if (!fault) return;
    if (fault.times) fault.times -= 1;
    if (fault.delay === Infinity && !fault.isDone) return reply.hijack();
    this.applied.set(request, { ...fault });
    if (fault.isDone || fault.status === undefined) return;
    if (fault.status) return reply.code(fault.status).send(REPLACEMENT);
    // Waits for the delay, if there is one.
    await this.onSend(request, reply, '');
    return closeConnection(request, reply);
  }

  /** Runs after the route. So a delayed response contains the data from the time of the request. */
  async onSend(request: FastifyRequest, reply: FastifyReply, payload: unknown) {
    const { delay, status, isDone } = this.applied.get(request) ?? {};
    if (delay) await new Promise((resolve) => delay < Infinity && setTimeout(resolve, delay).unref());
    if (!isDone) return payload;
    if (status) reply.code(status);
    return status ? JSON.stringify(REPLACEMENT) : Readable.from(incompleteBody());
  }
}

/** Sends the start of a body, then fails. Browsers would repeat a request that got no response at all. */
async function* incompleteBody() {
  yield '{';
  throw new Error('This fault was asked for');
}

function closeConnection(request: FastifyRequest, reply: FastifyReply) {
  reply.hijack();
  request.raw.destroy();
  return reply;
}
