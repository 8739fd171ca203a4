/*
 * Answers a request for the reCAPTCHA script with a redirect to the same path on a second server,
 * which sends a small grecaptcha object whose tokens are the action name followed by random
 * characters.
 */
import type { Feature } from '../../feature';

/** Replaces the provider's script. Every user passes. */
const script = `(() => {
  const { hostname, searchParams: query } = new URL(document.currentScript.src);
  window.grecaptcha = {
    ready: (run) => setTimeout(run),
    execute: async (siteKey, { action }) => {
      // A site key is valid for one site.
      if (siteKey !== query.get('render') || location.hostname !== hostname) throw new Error('Invalid site key');
      return action + '.' + Math.random().toString(36).slice(2);
    },
  };
  window[query.get('onload')]();
})();`;

export const recaptcha: Feature = ({ http, outside }) => {
  http.get('/recaptcha/api.js', (request, reply) => {
    // The port is looked up on each request, since address() gives null until that server listens.
    const { port } = outside.server.address() as { port: number };
    return reply.redirect(`http://${request.hostname}:${port}${request.url}`);
  });
  outside.get('/recaptcha/api.js', (_, reply) =>
    reply.type('text/javascript').header('Cache-Control', 'no-store').send(script),
  );
};
