/*
 * Tests the loading of the footer at two levels: the reducer and the saga together, with requests
 * answered by hand, and `FooterAPI` alone, with a stub in place of the HTTP service.
 */
import type { ServiceBase } from '@/core/http/ServiceBase';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { startSlices } from '@/testing/startSlices';
import { getFooterAction } from './actions';
import { FooterAPI } from './api';
import type { FooterRecord } from './records';
import { footerReducer } from './reducer';
import { footerSaga } from './sagas';

const record = (legal_info_html: string): FooterRecord => ({ legal_info_html, footer_items: [] });

test('stores the response to the newest request, and keeps it after a failed one', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const { dispatch, state, takeCalls } = startSlices({ footer: footerReducer }, [footerSaga]);
  dispatch(getFooterAction());
  dispatch(getFooterAction());
  const [english, german] = takeCalls();
  // The requests are answered in reverse order. The older one comes last and must not overwrite
  // 'Impressum'.
  await german?.answer(record('Impressum'));
  await english?.answer(record('Imprint'));
  expect(state().footer).toMatchObject({ legal_info_html: 'Impressum', status: ERequestStatus.FULFILLED });

  dispatch(getFooterAction());
  expect(state().footer.status).toBe(ERequestStatus.PENDING);
  await takeCalls()[0]?.fail();
  // The failure changes only the status, since the reducer's status case leaves the loaded fields
  // alone.
  expect(state().footer).toMatchObject({ legal_info_html: 'Impressum', status: ERequestStatus.REJECTED });
});

// The first body has a `data` object, so only the check of the status rejects it. The second has a
// good status but neither footer fields nor `data`.
test.each([
  [500, { data: { errors: {} } }],
  [200, {}],
])('rejects a response with status %i and %j', async (status, body) => {
  const api = new FooterAPI({ URL: '', getDataRaw: async () => ({ status, body }) } as unknown as ServiceBase);
  await expect(api.getFooterData()).rejects.toThrow();
});

test('loads the footer from an absolute URL in init data', async () => {
  const getDataRaw = jest.fn(async (_address: string) => ({ status: 200, body: record('Impressum') }));
  const api = new FooterAPI({ URL: 'https://casino.example', getDataRaw } as unknown as ServiceBase);

  // The stub's body has no `data` around it, so this covers the bare form of a footer as well.
  await expect(api.getFooterDataRaw('https://files.example/footer.json')).resolves.toEqual(record('Impressum'));
  expect(getDataRaw).toHaveBeenCalledWith('https://files.example/footer.json');
});
