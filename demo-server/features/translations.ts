/*
 * Registers four tables of texts with the demo and serves the collected translations of a
 * requested language as one JSON file.
 */
import type { Feature } from '../feature';
import { forms } from '../translations/forms';
import { notifications } from '../translations/notifications';
import { shared } from '../translations/shared';
import { windows } from '../translations/windows';

/** Serves the app's translations, by English text. Missing ones appear in English. */
export const translations: Feature = ({ http, translate, translationsOf }) => {
  translate(shared);
  translate(windows);
  translate(forms);
  translate(notifications);

  // Browsers may keep a copy, but no-cache makes them ask the server before using it again, so
  // changed texts show up on the next load.
  http.get<{ Params: { language: string } }>('/static/translations/:language/messages.json', ({ params }, reply) =>
    reply.header('Cache-Control', 'no-cache').send(translationsOf(params.language)),
  );
};
