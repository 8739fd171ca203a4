import { Readable } from 'node:stream';
import type { FastifyReply, FastifyRequest } from 'fastify';

export type MirrorState = 'fine' | 'silent' | 'refusing' | 'wrong';

export interface Fault {
  /** The beginning of the paths that it strikes, such as "/jsapi/user/"; "/stream" is the realtime channel, "/cashier/payout" a payout of the cashier's page. */
  path: string;
  /** Milliseconds before the answer; `Infinity` never answers. */
  delay?: number;
  /** Answers with this status in place of the right answer; 0 cuts the connection. */
  status?: number;
  /** Does what was asked first: only the answer goes wrong. */
  isDone?: boolean;
  /** How many requests it strikes, all of them unless given. */
  times?: number;
}

const REPLACEMENT = { error: 'This fault was asked for' };

/** What goes wrong on purpose, set by a test or at the console. */
export class Faults {
  list: Fault[] = [];
  onAdd = () => {};
  mirrors: Record<number, MirrorState> = { 1: 'fine', 2: 'fine', 3: 'fine', 4: 'fine', 5: 'fine' };
  private applied = new WeakMap<FastifyRequest, Fault>();

  add(fault: Fault) {
    this.list.push(fault);
    this.onAdd();
    return () => {
      this.list = this.list.filter((other) => other !== fault);
    };
  }

  /** Whether a fault cuts all connections to the path, those that are open as well. */
  cutsConnections = (path: string) =>
    this.list.some(({ path: start, status }) => status === 0 && path.startsWith(start));

  /** Runs before every request of the platform and of outside pages; an answer given here is the final one. */
  async onRequest(path: string, mirror: number | undefined, request: FastifyRequest, reply: FastifyReply) {
    const state = mirror && this.mirrors[mirror];
    if (state === 'silent') return reply.hijack();
    if (state === 'refusing') return cut(request, reply);

    const fault = this.list.find((one) => path.startsWith(one.path) && one.times !== 0);
    if (!fault) return;
    if (fault.times) fault.times -= 1;
    if (fault.delay === Infinity && !fault.isDone) return reply.hijack();
    this.applied.set(request, { ...fault });
    if (fault.isDone || fault.status === undefined) return;
    if (fault.status) return reply.code(fault.status).send(REPLACEMENT);
    await this.onSend(request, reply, '');
    return cut(request, reply);
  }

  /** Runs before every answer leaves: a late one tells how things stood when it was asked for. */
  async onSend(request: FastifyRequest, reply: FastifyReply, answer: unknown) {
    const { delay, status, isDone } = this.applied.get(request) ?? {};
    if (delay) await new Promise((resolve) => delay < Infinity && setTimeout(resolve, delay).unref());
    if (!isDone) return answer;
    if (status) reply.code(status);
    return status ? JSON.stringify(REPLACEMENT) : Readable.from(breakOff());
  }
}

/** A browser would ask again by itself if nothing came at all: then it would be done twice. */
async function* breakOff() {
  yield '{';
  throw new Error('This fault was asked for');
}

function cut(request: FastifyRequest, reply: FastifyReply) {
  reply.hijack();
  request.raw.destroy();
  return reply;
}
