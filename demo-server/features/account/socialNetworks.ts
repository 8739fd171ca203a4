import type { Feature } from '../../feature';
import { rejectionReason } from './signInPlayer';

/** The social networks on the sign-in page. `href` starts the sign-in. */
export const socialNetworks = [
  { name: 'google', title: 'Google' },
  { name: 'facebook', title: 'Facebook' },
  { name: 'telegram', title: 'Telegram' },
].map((network) => ({ ...network, icon: `social-${network.name}.svg`, href: `/login/social/${network.name}` }));

/** Simulates a network's sign-in page: it lists all players, and returns to the app. */
export const socialSignIn: Feature = ({ http, sessions, players }) => {
  http.get<{ Params: { network: string }; Querystring: { app?: string } }>(
    '/login/social/:network',
    (request, reply) => {
      const network = socialNetworks.find(({ name }) => name === request.params.network);
      if (!network) return reply.callNotFound();
      // The installed app sends its name, and opens by its URL scheme.
      const { app } = request.query;
      const back = app && /^[a-z]+$/.test(app) ? `${app}://app/` : '/';

      const links = players
        .filter((player) => !rejectionReason(player) && !player.record.blocked)
        .map((player) => {
          const { sid } = Object.assign(sessions.open(), { pendingPlayer: player });
          return `<a href="${back}?sid=${sid}">Go on as ${player.record.first_name}</a>`;
        });
      return reply
        .type('text/html')
        .header('Cache-Control', 'no-store')
        .send(page(network.title, links.join('')));
    },
  );
};

const page = (title: string, links: string) => `<!doctype html>
<html lang="en">
  <meta charset="utf-8" />
  <meta name="viewport" content="width=device-width, initial-scale=1" />
  <title>${title}</title>
  <style>
    body { display: grid; gap: 12px; max-width: 320px; margin: 15vh auto; font: 16px system-ui; text-align: center }
    a { padding: 12px; border: 1px solid #ccc; border-radius: 8px; color: inherit; text-decoration: none }
  </style>
  <h1>${title}</h1>
  ${links}
</html>`;
