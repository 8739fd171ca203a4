import { getApiUrl } from '@/core/global/apiUrl';
import { G } from '@/core/global/G';
import { logError, logFailure, withoutQuery } from '@/core/log';
import { pendingSignOut } from '@/core/session/pendingSignOut';
import { getPlayerSession } from '@/core/session/playerSession';
import { getOrigin } from '@/platform/origins';
import { noteFailure, noteResponse } from '@/platform/reachability';
import { readJson } from '@/platform/readJson';
import { StatusException, UnusableResponseException } from './exceptions';
import { pwaActive } from './pwaActive';
import { isErrorResponse, isUsableResponse, type ServerResponse, unwrapResponse } from './response';

interface Meta {
  _xsrf?: string;
  sid?: string;
}

export interface RawResponse<Body = unknown> {
  /** Set only for JSON responses. */
  body?: Body;
  headers: Headers;
  /** 0 if there was no response. */
  status: number;
  statusText: string;
  url: string;
}

const SIGN_OUT = '/jsapi/user/logout';

/** Headers that identify the player and the phone. Other servers must not get them. */
const SESSION_HEADERS = ['Device-Id', 'X-Fingerprint-Hash', 'X-Sid', 'X-Xsrftoken'];

// In ms.
const REQUEST_TIMEOUT = 60_000;
/** Longer, since the system accepts megabytes at once: on a slow line the progress stops minutes before the end. */
const UPLOAD_TIMEOUT = 300_000;
/** Time without a response after which the network is checked. A line that has died doesn't fail by itself. */
const NETWORK_CHECK_DELAY = 8_000;
/** Shorter, because a late response would delete the cookie of a player who has signed in since. */
const SIGN_OUT_TIMEOUT = 20_000;
const SIGN_OUT_RETRY_TIMEOUT = 5_000;
/** Pause between a retry that has timed out and the next. */
const SIGN_OUT_RETRY_PAUSE = 60_000;
const BLOCK_CHECK_INTERVAL = 200;
const MAX_BLOCK_CHECKS = 100;

/** Sends all requests to the server. */
export class ServiceBase {
  URL = getApiUrl();
  readonly headers = this.createHeaders();
  /** Set during a sign-in or registration. */
  isSigningIn = false;
  /** Whether nobody is signed in. Set by the store. */
  isVisitor = () => false;
  private signOutRetry?: Promise<void>;
  private visitorSession?: Promise<boolean>;

  /** Waits until a running sign-out has ended, at most 20 s. */
  static async awaitForBlockDown() {
    for (let checks = 1; G.LOGOUT_REQUESTS_BLOCKED && checks < MAX_BLOCK_CHECKS; checks++) {
      await new Promise((resolve) => setTimeout(resolve, BLOCK_CHECK_INTERVAL));
    }
  }

  get xsrfToken() {
    return this.headers.get('X-Xsrftoken') ?? '';
  }

  set xsrfToken(token: string) {
    this.headers.set('X-Xsrftoken', token);
  }

  set BaseAndReferer(url: string) {
    this.URL = url;
    this.headers.set('Referer', url);
  }

  /** The session id. */
  get sid() {
    return this.headers.get('X-Sid') ?? '';
  }

  set sid(sid: string) {
    if (sid) this.headers.set('X-Sid', sid);
    else this.headers.delete('X-Sid');
  }

  set lang(lang: string) {
    this.headers.set('X-Jsapi-Lang', lang);
  }

  set fingerprintHash(visitorId: string) {
    this.headers.set('X-Fingerprint-Hash', visitorId);
  }

  async getData<Body = unknown>(path: string, base = this.URL): Promise<Body> {
    const credentials = await this.finishSignOut(path);
    return this.requestJson<Body>(base + path, { method: 'GET', credentials });
  }

  async postData<Body = unknown>(path: string, body: object = {}, base = this.URL, takeSid = false): Promise<Body> {
    const credentials = await this.finishSignOut(path, this.isSigningIn);
    const session = getPlayerSession();
    const mayRepeat = this.isVisitor() && credentials !== 'omit';
    const send = () => {
      const bodyWithToken = JSON.stringify({ ...body, _xsrf: this.xsrfToken });
      const init = { method: 'POST', headers: this.getHeadersWithId(base + path), body: bodyWithToken, credentials };
      return this.requestJson<Body>(base + path, init, { takeSid });
    };
    return send().catch(async (error) => {
      const isRefused = error instanceof StatusException && error.status === 403;
      const isRenewed = mayRepeat && isRefused && (await this.renewVisitorSession());
      // A cancelled sign-in ends its session, and must not succeed later.
      if (!isRenewed || session !== getPlayerSession() || G.LOGOUT_REQUESTS_BLOCKED) throw error;
      return send();
    });
  }

  /** Never rejects, and doesn't wait for a running sign-out. */
  getDataRaw<Body = unknown>(address: string, timeout = REQUEST_TIMEOUT) {
    return this.requestRaw<Body>(address, { method: 'GET' }, timeout);
  }

  postDataRaw<Body = unknown>(address: string, body: object, timeout = REQUEST_TIMEOUT) {
    return this.requestRaw<Body>(address, { method: 'POST', body: JSON.stringify(body) }, timeout);
  }

  /** Uploads a signed-in player's files, so always with cookies. */
  async postNative(path: string, form: FormData) {
    const session = getPlayerSession();
    await this.finishSignOut(path);
    if (session !== getPlayerSession()) throw new Error('The player has left before the files were sent');
    const request = new XMLHttpRequest();
    abortWhenStalled(request);
    request.open('POST', this.URL + path);
    for (const [name, value] of this.getHeadersWithId(this.URL + path)) {
      // `XMLHttpRequest` sets the content type of a `FormData` body, and browsers don't let scripts set the referer.
      if (!['content-type', 'referer'].includes(name.toLowerCase())) request.setRequestHeader(name, value);
    }
    request.send(form);
    return request;
  }

  /** All headers that requests send by default. */
  get headersPostNative(): [name: string, value: string][] {
    return [...this.headers];
  }

  /** Stores the CSRF token, and with `takeSid` the session id, unless the session has changed since the request. */
  handleUpdateXsrfToken(
    response: Promise<{ meta?: Meta } | null>,
    takeSid = false,
    isSameSession = this.createSessionCheck(),
  ) {
    response.then(
      (data) => {
        if (!isSameSession()) return;
        if (data?.meta?._xsrf) this.xsrfToken = data.meta._xsrf;
        if (takeSid && data?.meta?.sid) this.sid = data.meta.sid;
      },
      () => logError('response not json'),
    );
  }

  async redirectToUrl(address: string) {
    location.assign(address);
  }

  /** The headers of a web page. `ServiceNative` sends others. */
  protected createHeaders() {
    return new Headers({
      'Content-Type': 'application/json',
      Referer: this.URL,
      'X-Jsapi-Lang': globalThis.location?.pathname.split('/')[1] ?? '',
      'X-Requested-With': 'XMLHttpRequest',
      ...(pwaActive() && { 'X-PWA': 'true' }),
    });
  }

  /** Repeats a sign-out that hasn't reached the server. Returns `credentials` for the next request. */
  private async finishSignOut(path: string, isSignIn = false): Promise<RequestCredentials> {
    if (path.includes(SIGN_OUT) || !(await this.isSignOutPending())) return 'same-origin';
    this.signOutRetry ??= this.retrySignOut();
    await this.signOutRetry;
    // If the retry has failed, the cookies still identify the previous player. A sign-in replaces them.
    return !isSignIn && (await pendingSignOut.isPending()) ? 'omit' : 'same-origin';
  }

  /** Waits for a running sign-out, and returns whether it has failed to reach the server. */
  private async isSignOutPending() {
    // Checks twice, because another sign-out may start right after the wait.
    for (let checks = 0; checks < 2; checks++) {
      await ServiceBase.awaitForBlockDown();
      if (!(await pendingSignOut.isPending())) return false;
    }
    return true;
  }

  private async retrySignOut() {
    const start = Date.now();
    const { sid: endedSid } = pendingSignOut;
    const isStillSignedOut = () => !this.sid || this.sid === endedSid;
    const headers = new Headers(this.headers);
    headers.delete('X-Sid');
    if (endedSid) headers.set('X-Sid', endedSid);
    try {
      const init = { method: 'GET', headers, signal: AbortSignal.timeout(SIGN_OUT_RETRY_TIMEOUT) };
      const request = this.requestJson<ServerResponse<{ init_data_change?: Meta }>>(this.URL + SIGN_OUT, init, {
        isSameSession: isStillSignedOut,
      });
      const { init_data_change: change } = unwrapResponse(await request, { expects: 'noError' });
      if (isStillSignedOut()) this.sid = change?.sid ?? '';
      await pendingSignOut.clear();
    } catch (error) {
      logError('The sign-out has not reached the server:', error);
      // The token is valid only for requests with the same `credentials`.
      const credentials = this.isSigningIn ? 'same-origin' : 'omit';
      const signal = AbortSignal.timeout(SIGN_OUT_RETRY_TIMEOUT);
      if (isStillSignedOut()) await this.startVisitorSession({ credentials, signal }).catch(logFailure);
    }
    const allowRetry = () => {
      this.signOutRetry = undefined;
    };
    const hasTimedOut = Date.now() - start >= SIGN_OUT_RETRY_TIMEOUT;
    if (hasTimedOut) setTimeout(allowRetry, SIGN_OUT_RETRY_PAUSE);
    else allowRetry();
  }

  /**
   * The server refuses the CSRF token of an expired session. Gets a new one, once for all requests that were refused
   * together, and returns whether the session is still a visitor's.
   */
  private renewVisitorSession() {
    this.visitorSession ??= this.startVisitorSession()
      .catch(() => false)
      .finally(() => {
        this.visitorSession = undefined;
      });
    return this.visitorSession;
  }

  /** Gets a CSRF token, and the session id unless the session belongs to a player. */
  private async startVisitorSession(init: RequestInit = {}) {
    const isSameSession = this.createSessionCheck();
    const address = `${this.URL}/jsapi/user/info?fields=_id`;
    type VisitorResponse = ServerResponse<{ user?: unknown }> & { meta?: Meta };
    const response = await this.requestJson<VisitorResponse>(address, { method: 'GET', ...init });
    const { user } = unwrapResponse(response, { expects: 'noError' });
    if (user || !isSameSession()) return false;
    if (response.meta?.sid) this.sid = response.meta.sid;
    return true;
  }

  private createSessionCheck() {
    const [session, sid] = [getPlayerSession(), this.sid];
    return () => session === getPlayerSession() && sid === this.sid;
  }

  private async requestJson<Body>(
    address: string,
    init: RequestInit,
    { takeSid = false, isSameSession = this.createSessionCheck() } = {},
  ) {
    const request = `${init.method} ${withoutQuery(address)}`;
    const throwUnusable = (error: unknown) => {
      throw new UnusableResponseException(`${request} got no usable response: ${error}`);
    };
    const response = await this.send(address, init).catch(throwUnusable);
    const body = readBody<Body>(response);
    this.handleUpdateXsrfToken(body as Promise<{ meta?: Meta }>, takeSid, isSameSession);
    // After a server error, a body with data doesn't prove that the server has carried out the request.
    const isServerError = response.status >= 500;
    const isUsable = isServerError ? isErrorResponse : isUsableResponse;
    if (response.status >= 400 && !isUsable((await body.catch(() => undefined)) as object)) {
      if (isServerError) throw new UnusableResponseException(`${request} was answered with ${response.status}`);
      throw new StatusException(request, response.status);
    }
    return body.catch(throwUnusable);
  }

  private async requestRaw<Body>(address: string, init: RequestInit, timeout: number) {
    const result: RawResponse<Body> = { headers: new Headers(), status: 0, statusText: 'Crashed', url: address };
    try {
      const response = await this.send(address, init, timeout);
      const { headers, status, statusText, url } = response;
      Object.assign(result, { headers, status, statusText, url });
      if (headers.get('Content-Type')?.includes('application/json')) result.body = (await readJson(response)) as Body;
    } catch (error) {
      logError(`Request ${init.method} ${withoutQuery(address)} error:`, error);
    }
    return result;
  }

  private getHeadersFor(address: string) {
    const headers = new Headers(this.headersPostNative);
    if (getOrigin(address) !== getOrigin(this.URL)) for (const name of SESSION_HEADERS) headers.delete(name);
    return headers;
  }

  /**
   * If the connection breaks before the response, browsers send even a POST again. By its id the server can refuse the
   * second one (`docs/nginx.conf`).
   */
  private getHeadersWithId(address: string) {
    const headers = this.getHeadersFor(address);
    headers.set('X-Request-Id', `${Date.now()}-${Math.random()}`);
    return headers;
  }

  private async send(
    address: string,
    init: RequestInit,
    timeout = address.includes(SIGN_OUT) ? SIGN_OUT_TIMEOUT : REQUEST_TIMEOUT,
  ) {
    const networkCheck = setTimeout(noteFailure, NETWORK_CHECK_DELAY);
    const response = await fetch(address, {
      headers: this.getHeadersFor(address),
      redirect: 'manual',
      // Otherwise Chromium holds a repeated request back for up to 20 seconds while the first one has no response. Files
      // such as "/cache/casino.json" stay in the browser's cache.
      cache: address.includes('/jsapi/') ? 'no-store' : 'default',
      signal: AbortSignal.timeout(timeout),
      ...init,
    })
      .catch((error) => {
        noteFailure();
        throw error;
      })
      .finally(() => clearTimeout(networkCheck));
    noteResponse();
    return response;
  }
}

function abortWhenStalled(request: XMLHttpRequest) {
  let timer: ReturnType<typeof setTimeout>;
  const restartTimer = () => {
    clearTimeout(timer);
    if (request.readyState !== request.DONE) timer = setTimeout(() => request.abort(), UPLOAD_TIMEOUT);
  };
  // Browsers report progress only to listeners that were added before `send`.
  request.upload.addEventListener('progress', restartTimer);
  request.addEventListener('readystatechange', restartTimer);
}

async function readBody<Body>(response: Response) {
  // Browsers hide the status of redirects that they don't follow.
  if (response.type === 'opaqueredirect' || (response.status >= 300 && response.status < 400)) {
    throw new TypeError('The response is a redirect');
  }
  return (await readJson(response)) as Body;
}
