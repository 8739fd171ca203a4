/*
 * Starts a trading terminal in the app: one endpoint returns its addresses, a session id for
 * signed-in players and the current access state, and the outside server delivers the script with
 * its texts filled in. Buttons under Trading switch the access state, which the start endpoint
 * reads on the next request.
 */
import { randomUUID } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { KestrixData } from '@/_services/kestrix/records';
import type { Feature } from '../../feature';
import { tradingTexts } from './outsideTexts';

/** A third-party trading terminal. Access is controlled in the console. */
export const trading: Feature = ({ get, outside, situations }) => {
  // Shared by all callers, not kept per player.
  let access = { allowed: true, error: '' };

  get(
    '/jsapi/start/kestrix',
    ({ player, lang, outsideAddress }) =>
      ({
        ...access,
        game_js: `${outsideAddress}/trading/terminal.js`,
        frame_url: `${outsideAddress}/trading/`,
        game_session: player ? randomUUID() : '',
        lang,
        project_id: 'velmora',
      }) satisfies KestrixData,
  );

  const module = readFileSync(join(__dirname, 'outside', 'terminal.js'), 'utf8').replace("'{{texts}}'", () =>
    JSON.stringify(tradingTexts),
  );
  outside.get('/trading/terminal.js', (_, reply) =>
    // Module scripts from another origin require CORS.
    reply.type('text/javascript').header('Access-Control-Allow-Origin', '*').send(module),
  );

  const path = () => '/finance';
  const accessButton = (title: string, allowed: boolean, error = '') => ({
    title,
    restart: true,
    path,
    // Replaces both fields, so that opening the terminal also clears an earlier error.
    run: () => {
      access = { allowed, error };
    },
  });
  situations('Trading', [
    accessButton('The terminal is open', true),
    accessButton('Not for this player', false),
    accessButton('Not with free games', false, 'user_has_freegames'),
  ]);
};
