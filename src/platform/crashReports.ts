import type { ReactNativeOptions } from '@sentry/react-native';

interface CrashReportSettings {
  key: string;
  host: string;
  project: string;
}

type Client = typeof import('./crashClient');
type User = Record<string, unknown>;

let client: Client | undefined;
const pendingErrors: unknown[] = [];
let user: User | undefined;
const tags: Record<string, string | boolean> = {};

export async function startCrashReports({ key, host, project }: CrashReportSettings) {
  // Loaded on demand, since it is large.
  const loaded = await import('./crashClient');
  loaded.init({ dsn: `https://${key}@${host}/${project}`, tracesSampleRate: 1, ...privacyOptions });
  client = loaded;
  if (user) client.setUser(user);
  client.setTags(tags);
  for (const error of pendingErrors.splice(0)) client.captureException(error);
}

/** Only for handled errors. Others are reported automatically. */
export function reportFailure(error: unknown) {
  if (client) client.captureException(error);
  else pendingErrors.push(error);
}

export function setCrashReportUser(newUser: User) {
  user = newUser;
  client?.setUser(newUser);
}

export function setCrashReportTag(name: string, value: string | boolean) {
  tags[name] = value;
  client?.setTag(name, value);
}

/** Removes requests and query strings from all reports: they contain passwords, codes and tokens. */
const privacyOptions: ReactNativeOptions = {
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
