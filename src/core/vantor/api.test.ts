import type { RawAnswer, ServiceBase } from '@/core/http/ServiceBase';
import { Vantor } from './api';

const list = { data: [{ url: 'https://one.example', status: 200 }], token: 'token' };

it.each([
  ['the list', list, list],
  ['nothing when the service refuses', { ...list, status: false }, { data: [] }],
  ['nothing when no answer came', undefined, { data: [] }],
])('returns %s', async (_, body, expected) => {
  const service = { getDataRaw: async () => ({ body }) as RawAnswer } as unknown as ServiceBase;
  expect(await new Vantor(service).getMirrorsList()).toEqual(expected);
});
