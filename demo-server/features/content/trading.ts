import { randomUUID } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { KestrixData } from '@/_services/kestrix/records';
import type { Feature } from '../../feature';
import { tradingTexts } from './outsideTexts';

/** An outside trading terminal. The console decides who may open it. */
export const trading: Feature = ({ get, outside, situations }) => {
  let refusal = { allowed: true, error: '' };

  get(
    '/jsapi/start/kestrix',
    ({ player, lang, outsideAddress }) =>
      ({
        ...refusal,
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
    // Modules are fetched across origins by their rules.
    reply.type('text/javascript').header('Access-Control-Allow-Origin', '*').send(module),
  );

  const path = () => '/finance';
  const decide = (title: string, allowed: boolean, error = '') => ({
    title,
    restart: true,
    path,
    run: () => {
      refusal = { allowed, error };
    },
  });
  situations('Trading', [
    decide('The terminal is open', true),
    decide('Not for this player', false),
    decide('Not with free games', false, 'user_has_freegames'),
  ]);
};
