/*
 * Answers requests for the start record and contributes the brand's basic fields to it: session,
 * languages, addresses, layout and two services. The record is built anew for each request, so it
 * follows the current session and player.
 */
import type { Feature } from '../feature';
import { languages, rootLanguage } from '../languages';
import { realtimePath } from '../realtime';

/** The start record: what the brand is, and what it offers. */
export const site: Feature = ({ get, initData, buildInitData }) => {
  get('/jsapi/init_data', (call) => ({ init_data: buildInitData(call) }));

  // Without a signed-in player, `user` is undefined. The address must be absolute, or `new URL`
  // throws.
  initData(({ lang, session, player, address }) => ({
    sid: session.sid,
    user: player?.record,
    LANG: lang,
    LANGS: languages.map(({ slug }) => slug),
    ROOT_LANG: rootLanguage,
    DEFAULT_LANG: rootLanguage,
    langs_settings: languages,
    SOCKETIO_URL: new URL(address).origin,
    SOCKETIO_PATH: realtimePath,
    MEDIA_URL: address,
    STATIC_URL: `${address}/static/`,
    isMobile: true,
    project_name: 'velmora',
    project_label: 'Velmora',
    main_logo: 'logo.svg',
    layout: 'b2b_1',
    services: { casino: { url: '/casino', is_main_section: true }, livedealers: { url: '/live-casino' } },
  }));
};
