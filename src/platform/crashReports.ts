import type { ReactNativeOptions } from '@sentry/react-native';

interface CrashReportSettings {
  key: string;
  host: string;
  project: string;
}

type Client = typeof import('./crashClient');
type User = Record<string, unknown>;

let client: Client | undefined;
/** What failed before the client was there. */
const early: unknown[] = [];
let user: User | undefined;
const tags: Record<string, string | boolean> = {};

/** The client is large, so it loads only when init data asks for reports. */
export async function startCrashReports({ key, host, project }: CrashReportSettings) {
  const loaded = await import('./crashClient');
  loaded.init({ dsn: `https://${key}@${host}/${project}`, tracesSampleRate: 1, ...discretion });
  client = loaded;
  if (user) client.setUser(user);
  client.setTags(tags);
  for (const error of early.splice(0)) client.captureException(error);
}

/** A failure that the app has survived; one that ends it is reported by itself. */
export function reportFailure(error: unknown) {
  if (client) client.captureException(error);
  else early.push(error);
}

/** Who plays, and with which features; kept for a client that starts later. */
export function setCrashReportUser(newUser: User) {
  user = newUser;
  client?.setUser(newUser);
}

export function setCrashReportTag(name: string, value: string | boolean) {
  tags[name] = value;
  client?.setTag(name, value);
}

/** No report tells what was sent to the server, nor a query: they hold passwords, codes and tokens. */
const discretion: ReactNativeOptions = {
  sendDefaultPii: false,
  beforeBreadcrumb: withoutQueries,
  beforeSend: ({ request, ...event }) => ({
    ...event,
    message: withoutQueries(event.message),
    exception: withoutQueries(event.exception),
  }),
  beforeSendTransaction: ({ request, ...event }) => ({
    ...event,
    transaction: withoutQueries(event.transaction),
    contexts: withoutQueries(event.contexts),
    spans: withoutQueries(event.spans),
  }),
};

const QUERY_FIELDS = ['http.query', 'http.fragment'];

function withoutQueries<Value>(value: Value): Value {
  if (typeof value === 'string') return value.replace(/\?[^\s"'\]]*/g, '') as Value;
  if (Array.isArray(value)) return value.map(withoutQueries) as Value;
  if (value === null || typeof value !== 'object') return value;
  const fields = Object.entries(value).filter(([name]) => !QUERY_FIELDS.includes(name));
  return Object.fromEntries(fields.map(([name, field]) => [name, withoutQueries(field)])) as Value;
}
