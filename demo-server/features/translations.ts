import type { Feature } from '../feature';
import { translationsOf } from '../translations';

export const translations: Feature = ({ http }) => {
  http.get<{ Params: { language: string } }>('/static/translations/:language/messages.json', (request, reply) => {
    reply.header('Cache-Control', 'no-cache').send(translationsOf(request.params.language));
  });
};
