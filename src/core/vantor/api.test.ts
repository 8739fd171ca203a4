/*
 * Checks what `getMirrorsList` returns for three response bodies, with a stub instead of the
 * network.
 */
import type { RawResponse, ServiceBase } from '@/core/http/ServiceBase';
import { Vantor } from './api';

/**
 * Without a `status`, which must count as success for the first case to pass.
 */
const list = { data: [{ url: 'https://one.example', status: 200 }], token: 'token' };

it.each([
  ['the list', list, list],
  ['an empty list if the service reports an error', { ...list, status: false }, { data: [] }],
  ['an empty list without a response', undefined, { data: [] }],
])('returns %s', async (_, body, expected) => {
  // Ignores the address, so the stub needs no `URL`.
  const service = { getDataRaw: async () => ({ body }) as RawResponse } as unknown as ServiceBase;
  expect(await new Vantor(service).getMirrorsList()).toEqual(expected);
});
