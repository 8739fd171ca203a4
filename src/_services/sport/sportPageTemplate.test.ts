import { runInNewContext } from 'node:vm';
import { sportPageTemplate } from './sportPageTemplate';

const sportData = {
  lang: 'en',
  game_url: 'https://sport.example/',
  brand_id: '1',
  theme_name: 'dark',
  game_session: '',
};

it('restores the selected bets with a closed bet slip', () => {
  const sessionData = JSON.stringify({ 'bet-slip': { isOpened: true, bets: [7] } });
  const html = sportPageTemplate({ sportData, sportScriptUrl: 'https://sport.example/a.js', sessionData });
  const script = html.slice(html.lastIndexOf('<script>') + '<script>'.length, html.lastIndexOf('</script>'));

  const stored = new Map<string, string>();
  const sessionStorage = {
    clear: () => stored.clear(),
    getItem: (key: string) => stored.get(key) ?? null,
    setItem: (key: string, value: string) => stored.set(key, value),
  };
  class BTRenderer {
    initialize() {}
  }
  runInNewContext(script, { sessionStorage, BTRenderer, addEventListener() {}, document: { getElementById() {} } });

  expect(JSON.parse(stored.get('spt_session') ?? '')).toEqual({ 'bet-slip': { isOpened: false, bets: [7] } });
});
