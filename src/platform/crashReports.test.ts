import { captureException, init, setTags, setUser } from '@sentry/react-native';
import { reportFailure, setCrashReportTag, setCrashReportUser, startCrashReports } from './crashReports';

jest.mock('@sentry/react-native', () => ({
  captureException: jest.fn(),
  init: jest.fn(),
  setTag: jest.fn(),
  setTags: jest.fn(),
  setUser: jest.fn(),
}));

it('reports the user and errors from before its start, but no query strings and no request bodies', async () => {
  const player = { _id: 7, ff: {} };
  setCrashReportUser(player);
  setCrashReportTag('native', true);
  const failure = new Error('The first page failed to draw');
  reportFailure(failure);
  await startCrashReports({ key: 'public', host: 'reports.example', project: '12' });

  expect(setUser).toHaveBeenCalledWith(player);
  expect(setTags).toHaveBeenCalledWith({ native: true });
  expect(captureException).toHaveBeenCalledWith(failure);

  const [options] = jest.mocked(init).mock.calls[0] ?? [];
  expect(options).toMatchObject({ dsn: 'https://public@reports.example/12', tracesSampleRate: 1 });

  const address = 'https://velmora.example/login?code=secret';
  const reports = [
    options?.beforeBreadcrumb?.({
      message: `[/] => [${address}]`,
      data: { url: address, 'http.query': 'code=secret' },
    }),
    await options?.beforeSend?.(
      {
        type: undefined,
        request: { data: 'secret', url: address },
        exception: { values: [{ type: 'Error', value: `No answer of ${address}` }] },
      },
      {},
    ),
  ];
  expect(JSON.stringify(reports)).not.toContain('secret');
  expect(reports).toMatchObject([
    { data: { url: 'https://velmora.example/login' } },
    { exception: { values: [{ value: 'No answer of https://velmora.example/login' }] } },
  ]);
});
