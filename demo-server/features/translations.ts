import type { Feature } from '../feature';
import { forms } from '../translations/forms';
import { notifications } from '../translations/notifications';
import { shared } from '../translations/shared';
import { windows } from '../translations/windows';

/** The texts of each language by their English wording; what a language lacks shows in English. */
export const translations: Feature = ({ http, translate, translationsOf }) => {
  translate(shared);
  translate(windows);
  translate(forms);
  translate(notifications);

  http.get<{ Params: { language: string } }>('/static/translations/:language/messages.json', ({ params }, reply) =>
    reply.header('Cache-Control', 'no-cache').send(translationsOf(params.language)),
  );
};
