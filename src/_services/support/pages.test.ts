import { runInNewContext } from 'node:vm';
import { buildSupportPage } from './pages';

const service = { type: 'liveagent', params: { script_url: 'https://chat.example/a.js', widget_id: 'w1' } };

/** Runs the page's script with a fake of the vendor's API. Returns the submitted fields and the URL that opens. */
async function open(html: string) {
  const [, script = ''] = /<script>([\s\S]*)<\/script>/.exec(html) ?? [];
  const fields: Record<string, string> = {};
  const replace = jest.fn();
  const element = { style: {}, setAttribute() {}, after: (added: { onload: () => void }) => added.onload() };
  const now = (work: () => void) => work();
  // On a slow line, the button gets its form late.
  const form = jest.fn().mockReturnValue({ url: 'https://chat.example/form' }).mockReturnValueOnce(undefined);
  const LiveAgent = {
    createButton: () => Object.defineProperty({ div: element }, 'form', { get: form }),
    addTicketField: (name: string, value: string) => {
      fields[name] = value;
    },
  };
  const document = {
    scripts: [element],
    createElement: () => ({}),
    querySelector: () => null,
    dispatchEvent() {},
  };
  const page = {
    document,
    location: { replace },
    LiveAgent,
    setTimeout: now,
    Event,
    addEventListener: (_: string, work: () => void) => work(),
  };
  runInNewContext(script, { ...page, window: page });
  return { fields, url: replace.mock.lastCall?.[0] };
}

it.each([
  [undefined, { project: 'velmora' }],
  [{ userId: 'u1' }, { project: 'velmora', user_id: 'u1', status: 'not vip' }],
  [
    { userId: 'u1', firstName: '"</script><b>\\', vipUser: true },
    { project: 'velmora', user_id: 'u1', status: 'vip', name_surname: '"</script><b>\\ ' },
  ],
  [
    { userId: 'u1', lastName: 'Li' },
    { project: 'velmora', user_id: 'u1', status: 'not vip', name_surname: ' Li' },
  ],
])('passes the player’s data to the vendor, unescaped: %j', async (userData, fields) => {
  const html = buildSupportPage(service, { projectName: 'velmora', userData });
  expect(await open(html)).toEqual({ fields, url: 'https://chat.example/form' });
});

it('returns an empty page for an unknown vendor, or for one without its key', () => {
  expect(buildSupportPage({ type: 'other', params: {} }, {})).toBe('');
  expect(buildSupportPage({ type: 'zendesk', params: { script_url: 'https://chat.example' } }, {})).toBe('');
});
