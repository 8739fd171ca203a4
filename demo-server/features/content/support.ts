/*
 * Adds a chat widget's address to the app's initial data, in the caller's language, and serves the
 * script and contact form behind it from the outside address.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Feature } from '../../feature';
import { supportTexts } from './outsideTexts';

const read = (name: string) => readFileSync(join(__dirname, 'outside', name), 'utf8');

/** A third-party chat widget: its script, and its contact form for visitors. */
export const support: Feature = ({ initData, outside }) => {
  initData(({ outsideAddress, lang }) => ({
    services: {
      chat_widget: {
        type: 'liveagent',
        params: { script_url: `${outsideAddress}/support/widget.js?lang=${lang}`, widget_id: 'velmora-chat' },
      },
    },
  }));

  const script = read('supportWidget.js');
  // The function form of replace leaves $ signs in the texts as they are. Both files are read once
  // at setup, not per request.
  const form = read('supportForm.html').replace("'{{texts}}'", () => JSON.stringify(supportTexts));
  outside.get('/support/widget.js', (_, reply) => reply.type('text/javascript').send(script));
  outside.get('/support/form', (_, reply) => reply.type('text/html').send(form));
};
