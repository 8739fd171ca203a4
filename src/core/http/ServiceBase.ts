import { getApiUrl } from '@/core/global/apiUrl';
import { getGlobalRecord } from '@/core/global/globalRecord';
import { logError, logFailure, withoutQuery } from '@/core/log';
import { playerSession } from '@/core/session/playerSession';
import { unheardSignOut } from '@/core/session/unheardSignOut';
import { originOf } from '@/platform/origins';
import { noteResponse } from '@/platform/reachability';
import { type Answer, isAnswered, isRefused, judge } from './answer';
import { NoAnswerException, StatusException } from './exceptions';
import { pwaActive } from './pwaActive';

/** What the service itself reads of an answer; the rest is the caller's. */
interface Meta {
  _xsrf?: string;
  sid?: string;
}

export interface RawAnswer<Body = unknown> {
  /** Only of a JSON answer. */
  body?: Body;
  headers: Headers;
  /** 0 when no answer came. */
  status: number;
  statusText: string;
  url: string;
}

const SIGN_OUT = '/jsapi/user/logout';

/** Headers by which the server knows the player and the phone. Other hosts never get them. */
const SESSION_HEADERS = ['Device-Id', 'X-Fingerprint-Hash', 'X-Sid', 'X-Xsrftoken'];

const REQUEST_TIME = 60_000;
/** A later answer would take the browser's cookie from whoever has signed in since. */
const SIGN_OUT_TIME = 20_000;
const GOODBYE_TIME = 5_000;
const GOODBYE_PAUSE = 60_000;
const BLOCK_CHECK_PAUSE = 200;
const BLOCK_CHECKS = 100;

/**
 * Every request to the server goes through here. It carries who asks (headers), renews the anti-forgery token and the
 * session from the answers, and holds requests back while the player is signing out. An error status is a failure by
 * itself, unless the answer brings a reason or, below 500, data.
 */
export class ServiceBase {
  URL = getApiUrl();
  readonly headers = this.createHeaders();
  /**
   * Whoever signs in takes over the cookies, which may still name who has left. So they go with what signs in alone: the
   * question who is in would be answered with that name.
   */
  isSigningIn = false;
  private goodbye?: Promise<void>;

  /** Waits until no sign-out is under way, but not for ever. */
  static async awaitForBlockDown() {
    for (let checks = 1; getGlobalRecord()?.LOGOUT_REQUESTS_BLOCKED && checks < BLOCK_CHECKS; checks++) {
      await new Promise((resolve) => setTimeout(resolve, BLOCK_CHECK_PAUSE));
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

  /** The session that the server last named; empty until it names one. */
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

  async getData<Answer = unknown>(path: string, base = this.URL): Promise<Answer> {
    const credentials = await this.holdBack(path);
    return this.askJson<Answer>(base + path, { method: 'GET', credentials });
  }

  async postData<Answer = unknown>(path: string, body: object = {}, base = this.URL, takeSid = false): Promise<Answer> {
    const credentials = await this.holdBack(path, this.isSigningIn);
    const signedBody = JSON.stringify({ ...body, _xsrf: this.xsrfToken });
    return this.askJson<Answer>(base + path, { method: 'POST', body: signedBody, credentials }, takeSid);
  }

  /** Never fails: no answer reads as status 0. */
  getDataRaw<Body = unknown>(address: string, time = REQUEST_TIME) {
    return this.askRaw<Body>(address, { method: 'GET' }, time);
  }

  /** Never fails, and sends the body as it is. */
  postDataRaw<Body = unknown>(address: string, body: object, time = REQUEST_TIME) {
    return this.askRaw<Body>(address, { method: 'POST', body: JSON.stringify(body) }, time);
  }

  /** Sends a form with files. The caller follows the request object's progress and reads its answer. */
  async postNative(path: string, form: FormData) {
    const session = playerSession();
    await this.holdBack(path);
    if (session !== playerSession()) throw new Error('The player has left before the files were sent');
    const request = new XMLHttpRequest();
    endWhenSilent(request);
    request.open('POST', this.URL + path);
    for (const [name, value] of this.headersFor(this.URL + path)) {
      // The form writes its own content type, with its boundary.
      if (!['content-type', 'referer'].includes(name.toLowerCase())) request.setRequestHeader(name, value);
    }
    request.send(form);
    return request;
  }

  get headersPostNative(): [name: string, value: string][] {
    return [...this.headers];
  }

  /**
   * Takes the new token, and on request the new session, from an answer that is still on its way. What was asked for
   * in an earlier session names the token of one that has ended.
   */
  handleUpdateXsrfToken(answer: Promise<{ meta?: Meta } | null>, takeSid = false, isStillHere = this.followSession()) {
    answer.then(
      (data) => {
        if (!isStillHere()) return;
        if (data?.meta?._xsrf) this.xsrfToken = data.meta._xsrf;
        if (takeSid && data?.meta?.sid) this.sid = data.meta.sid;
      },
      () => logError('response not json'),
    );
  }

  /** Follows an address of the server, such as the sign-in page of another service. */
  async redirectToUrl(address: string) {
    location.assign(address);
  }

  /** What a page of the server sends about itself. */
  protected createHeaders() {
    return new Headers({
      'Content-Type': 'application/json',
      Referer: this.URL,
      'X-Jsapi-Lang': globalThis.location?.pathname.split('/')[1] ?? '',
      'X-Requested-With': 'XMLHttpRequest',
      ...(pwaActive() && { 'X-PWA': 'true' }),
    });
  }

  /** Says whether the request takes its cookies along: while the server knows by them who has left, it does without. */
  private async holdBack(path: string, takesOver = false): Promise<RequestCredentials> {
    if (path.includes(SIGN_OUT)) return 'same-origin';
    const isUnheard = async () => {
      await ServiceBase.awaitForBlockDown();
      return unheardSignOut.stands();
    };
    // The second look is for a sign-out that has begun during the first: it tells the server by itself.
    if (!(await isUnheard()) || !(await isUnheard())) return 'same-origin';
    this.goodbye ??= this.sayGoodbye();
    await this.goodbye;
    return !takesOver && (await unheardSignOut.stands()) ? 'omit' : 'same-origin';
  }

  /**
   * Tells the server of a sign-out that it hasn't heard of, once for all who ask meanwhile. If that fails they go on in a
   * session of their own.
   */
  private async sayGoodbye() {
    const start = Date.now();
    const { sid: ended } = unheardSignOut;
    const hasNoSession = () => !this.sid || this.sid === ended;
    const headers = new Headers(this.headers);
    headers.delete('X-Sid');
    if (ended) headers.set('X-Sid', ended);
    try {
      const init = { method: 'GET', headers, signal: AbortSignal.timeout(GOODBYE_TIME) };
      const address = this.URL + SIGN_OUT;
      const request = this.askJson<Answer<{ init_data_change?: Meta }>>(address, init, false, hasNoSession);
      const { init_data_change: change } = judge(await request, { due: 'nothing' });
      if (hasNoSession()) this.sid = change?.sid ?? '';
      await unheardSignOut.clear();
    } catch (error) {
      logError('The server has not heard of the sign-out:', error);
      if (hasNoSession()) await this.beginVisit();
    }
    const forget = () => {
      this.goodbye = undefined;
    };
    // A server that keeps silent isn't waited for by every request.
    if (Date.now() - start < GOODBYE_TIME) forget();
    else setTimeout(forget, GOODBYE_PAUSE);
  }

  /** The token of the session that is to end is refused without its cookies: a new one comes first. */
  private async beginVisit() {
    const credentials = this.isSigningIn ? 'same-origin' : 'omit';
    const init: RequestInit = { method: 'GET', credentials, signal: AbortSignal.timeout(GOODBYE_TIME) };
    await this.askJson(`${this.URL}/jsapi/user/info?fields=_id`, init, !this.isSigningIn).catch(logFailure);
  }

  private followSession() {
    const [player, sid] = [playerSession(), this.sid];
    return () => player === playerSession() && sid === this.sid;
  }

  private async askJson<Answer>(
    address: string,
    init: RequestInit,
    takeSid = false,
    isStillHere = this.followSession(),
  ) {
    const request = `${init.method} ${withoutQuery(address)}`;
    const lose = (error: unknown) => {
      throw new NoAnswerException(`${request} got no answer: ${error}`);
    };
    const response = await this.send(address, init).catch(lose);
    const answer = readJson<Answer>(response);
    this.handleUpdateXsrfToken(answer as Promise<{ meta?: Meta }>, takeSid, isStillHere);
    // A server that broke down may have got as far as the data, but not done what was asked.
    const isBroken = response.status >= 500;
    const isMeant = isBroken ? isRefused : isAnswered;
    if (response.status >= 400 && !isMeant((await answer.catch(() => undefined)) as object)) {
      if (isBroken) throw new NoAnswerException(`${request} was answered with ${response.status}`);
      throw new StatusException(request, response.status);
    }
    return answer.catch(lose);
  }

  private async askRaw<Body>(address: string, init: RequestInit, time: number) {
    const answer: RawAnswer<Body> = { headers: new Headers(), status: 0, statusText: 'Crashed', url: address };
    try {
      const response = await this.send(address, init, time);
      const { headers, status, statusText, url } = response;
      Object.assign(answer, { headers, status, statusText, url });
      if (headers.get('Content-Type')?.includes('application/json')) answer.body = await response.json();
    } catch (error) {
      logError(`Request ${init.method} ${withoutQuery(address)} error:`, error);
    }
    return answer;
  }

  private headersFor(address: string) {
    const headers = new Headers(this.headersPostNative);
    if (originOf(address) !== originOf(this.URL)) for (const name of SESSION_HEADERS) headers.delete(name);
    return headers;
  }

  private async send(
    address: string,
    init: RequestInit,
    time = address.includes(SIGN_OUT) ? SIGN_OUT_TIME : REQUEST_TIME,
  ) {
    const response = await fetch(address, {
      headers: this.headersFor(address),
      redirect: 'manual',
      signal: AbortSignal.timeout(time),
      ...init,
    });
    noteResponse();
    return response;
  }
}

/** However long an upload takes: it fails once nothing has moved for the time of a request. */
function endWhenSilent(request: XMLHttpRequest) {
  let silence: ReturnType<typeof setTimeout>;
  const wait = () => {
    clearTimeout(silence);
    if (request.readyState !== request.DONE) silence = setTimeout(() => request.abort(), REQUEST_TIME);
  };
  // A browser tells of the progress only if someone listens before the start.
  request.upload.addEventListener('progress', wait);
  request.addEventListener('readystatechange', wait);
}

async function readJson<Answer>(response: Response) {
  // A browser hides the status of a redirect that it didn't follow.
  if (response.type === 'opaqueredirect' || (response.status >= 300 && response.status < 400)) {
    throw new TypeError('The answer is a redirect');
  }
  return (await response.json()) as Answer;
}
