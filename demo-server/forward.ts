import { request as ask } from 'node:http';
import type { Duplex } from 'node:stream';
import type { FastifyInstance, FastifyRequest } from 'fastify';

/** Hands everything that this server doesn't answer itself to the bundler, its channel for live reload included. */
export function forwardTo(
  http: FastifyInstance,
  bundler: string,
  changePage: (html: string, request: FastifyRequest) => string,
) {
  http.setNotFoundHandler(async (request, reply) => {
    const { method, url, headers, body } = request;
    if (url.startsWith('/jsapi/')) return reply.code(404).send({ error: `Nothing answers ${method} ${url}` });

    const answer = await fetch(bundler + url, {
      method,
      headers: { 'Content-Type': headers['content-type'] ?? '', Accept: headers.accept ?? '*/*' },
      body: method === 'POST' ? JSON.stringify(body) : undefined,
    });
    const type = answer.headers.get('content-type') ?? '';
    reply.code(answer.status).type(type).header('Cache-Control', 'no-store');
    return type.startsWith('text/html')
      ? reply.send(changePage(await answer.text(), request))
      : reply.send(Buffer.from(await answer.arrayBuffer()));
  });

  http.server.on('upgrade', (request, socket: Duplex, head) => {
    if (!/^\/(hot|message)/.test(request.url ?? '')) return;
    const forwarded = ask(bundler + request.url, { headers: { ...request.headers, host: new URL(bundler).host } });
    forwarded.on('upgrade', ({ rawHeaders }, other, first) => {
      const lines = rawHeaders.flatMap((name, index) => (index % 2 ? [] : `${name}: ${rawHeaders[index + 1]}`));
      socket.write(`HTTP/1.1 101 Switching Protocols\r\n${lines.join('\r\n')}\r\n\r\n`);
      socket.write(first);
      other.write(head);
      socket.pipe(other).pipe(socket);
      socket.on('error', () => other.destroy());
      other.on('error', () => socket.destroy());
    });
    forwarded.on('error', () => socket.destroy());
    forwarded.end();
  });
}
