/*
 * Registers two handlers on the server: one answers paths that no route took by fetching them from
 * the bundler, the other joins both sockets of an upgraded connection. Paths are appended to
 * `bundler` as they are.
 */
import { request as httpRequest } from 'node:http';
import type { Duplex } from 'node:stream';
import type { FastifyInstance, FastifyRequest } from 'fastify';

/** Proxies all unknown paths to the bundler, including its WebSockets for live reload. */
export function forwardTo(
  http: FastifyInstance,
  bundler: string,
  changePage: (html: string, request: FastifyRequest) => string,
) {
  http.setNotFoundHandler(async (request, reply) => {
    const { method, url, headers, body } = request;
    // Without this, a missing API route would get the bundler's answer instead of a JSON error.
    if (url.startsWith('/jsapi/')) return reply.code(404).send({ error: `Nothing answers ${method} ${url}` });

    const response = await fetch(bundler + url, {
      method,
      headers: { 'Content-Type': headers['content-type'] ?? '', Accept: headers.accept ?? '*/*' },
      body: method === 'POST' ? JSON.stringify(body) : undefined,
    });
    const type = response.headers.get('content-type') ?? '';
    reply.code(response.status).type(type).header('Cache-Control', 'no-store');
    // Only HTML is decoded as text, for `changePage`. Other content stays in bytes, since decoding
    // would damage images.
    return type.startsWith('text/html')
      ? reply.send(changePage(await response.text(), request))
      : reply.send(Buffer.from(await response.arrayBuffer()));
  });

  http.server.on('upgrade', (request, socket: Duplex, head) => {
    if (!/^\/(hot|message)/.test(request.url ?? '')) return;
    const forwarded = httpRequest(bundler + request.url, {
      headers: { ...request.headers, host: new URL(bundler).host },
    });
    forwarded.on('upgrade', ({ rawHeaders }, bundlerSocket, firstData) => {
      // `rawHeaders` alternates between names and values.
      const lines = rawHeaders.flatMap((name, index) => (index % 2 ? [] : `${name}: ${rawHeaders[index + 1]}`));
      socket.write(`HTTP/1.1 101 Switching Protocols\r\n${lines.join('\r\n')}\r\n\r\n`);
      socket.write(firstData);
      // `head` holds what the client sent right after its upgrade request. It has to reach the
      // bundler before the piped data.
      bundlerSocket.write(head);
      socket.pipe(bundlerSocket).pipe(socket);
      socket.on('error', () => bundlerSocket.destroy());
      bundlerSocket.on('error', () => socket.destroy());
    });
    forwarded.on('error', () => socket.destroy());
    forwarded.end();
  });
}
