import type { Translations } from '../../feature';

/** What the pages about games say. */
export const seoTexts: Translations = {
  '<h2>Nine lives, one temple</h2><p>Bastet guards the treasure of Bubastis, and she plays fair: whoever loses a round keeps a life. Nine of them lead to the free spins.</p>':
    {
      de: '<h2>Neun Leben, ein Tempel</h2><p>Bastet bewacht den Schatz von Bubastis, und sie spielt fair: Wer eine Runde verliert, behält ein Leben. Neun davon führen zu den Freispielen.</p>',
      es: '<h2>Nueve vidas, un templo</h2><p>Bastet guarda el tesoro de Bubastis y juega limpio: quien pierde una ronda conserva una vida. Nueve de ellas llevan a las tiradas gratis.</p>',
      'pt-br':
        '<h2>Nove vidas, um templo</h2><p>Bastet guarda o tesouro de Bubástis e joga limpo: quem perde uma rodada fica com uma vida. Nove delas levam às rodadas grátis.</p>',
      ja: '<h2>九つの命、ひとつの神殿</h2><p>バステトはブバスティスの財宝を守る、公平な女神です。ラウンドに負けると命がひとつ残り、九つ集めるとフリースピンが始まります。</p>',
    },
  '<h2>How to play</h2><ol><li>Set your bet.</li><li>Spin until the goddess blinks: she is wild.</li><li>Three temples open the free spins.</li></ol><p>New here? Read our <a href="/page/bettingrules">rules &amp; payouts</a>.</p>':
    {
      de: '<h2>So wird gespielt</h2><ol><li>Wähle deinen Einsatz.</li><li>Dreh, bis die Göttin zwinkert: Sie ist das Wild.</li><li>Drei Tempel öffnen die Freispiele.</li></ol><p>Neu hier? Lies unsere <a href="/page/bettingrules">Regeln &amp; Auszahlungen</a>.</p>',
      es: '<h2>Cómo se juega</h2><ol><li>Elige tu apuesta.</li><li>Gira hasta que la diosa parpadee: es el comodín.</li><li>Tres templos abren las tiradas gratis.</li></ol><p>¿Eres nuevo? Lee nuestras <a href="/page/bettingrules">reglas y pagos</a>.</p>',
      'pt-br':
        '<h2>Como jogar</h2><ol><li>Escolha sua aposta.</li><li>Gire até a deusa piscar: ela é o curinga.</li><li>Três templos abrem as rodadas grátis.</li></ol><p>É novo aqui? Leia nossas <a href="/page/bettingrules">regras e pagamentos</a>.</p>',
      ja: '<h2>遊び方</h2><ol><li>ベット額を決めます。</li><li>女神がまばたきするまでスピン。女神はワイルドです。</li><li>神殿が三つそろうとフリースピンが始まります。</li></ol><p>はじめての方は<a href="/page/bettingrules">ルールと配当</a>をご覧ください。</p>',
    },
  'Free spins come often': {
    de: 'Freispiele kommen oft',
    es: 'Las tiradas gratis salen a menudo',
    'pt-br': 'As rodadas grátis vêm com frequência',
    ja: 'フリースピンがよく出る',
  },
  'A calm soundtrack': {
    de: 'Ruhige Musik',
    es: 'Una música tranquila',
    'pt-br': 'Uma trilha sonora calma',
    ja: '落ち着いた音楽',
  },
  'Plays well with one hand': {
    de: 'Lässt sich gut mit einer Hand spielen',
    es: 'Se juega bien con una mano',
    'pt-br': 'Dá para jogar bem com uma mão',
    ja: '片手で遊びやすい',
  },
  'The largest win needs patience': {
    de: 'Der größte Gewinn braucht Geduld',
    es: 'El mayor premio pide paciencia',
    'pt-br': 'O maior prêmio exige paciência',
    ja: '最高額の当たりには根気が必要',
  },
  'No jackpot': { de: 'Kein Jackpot', es: 'Sin jackpot', 'pt-br': 'Sem jackpot', ja: 'ジャックポットなし' },
  '<h2>A crash game that crumbles</h2><p>The comet rises, and so does your win. Take it before the cookie breaks!</p>':
    {
      de: '<h2>Ein Crash-Spiel, das krümelt</h2><p>Der Komet steigt, und dein Gewinn mit ihm. Nimm ihn, bevor der Keks bricht!</p>',
      es: '<h2>Un juego de crash que se desmigaja</h2><p>El cometa sube y tu premio también. ¡Cóbralo antes de que se rompa la galleta!</p>',
      'pt-br':
        '<h2>Um jogo de crash que esfarela</h2><p>O cometa sobe, e seu prêmio também. Pegue-o antes que o biscoito quebre!</p>',
      ja: '<h2>くずれるクラッシュゲーム</h2><p>彗星が昇るほど、勝利金も増えます。クッキーが割れる前に受け取りましょう！</p>',
    },
  '<h2>A hint</h2><p>Set a goal before the start, and let the game cash out for you.</p>': {
    de: '<h2>Ein Tipp</h2><p>Setz dir vor dem Start ein Ziel, und lass das Spiel für dich auszahlen.</p>',
    es: '<h2>Un consejo</h2><p>Ponte una meta antes de empezar y deja que el juego cobre por ti.</p>',
    'pt-br': '<h2>Uma dica</h2><p>Defina uma meta antes de começar e deixe o jogo sacar por você.</p>',
    ja: '<h2>ヒント</h2><p>始める前に目標を決めて、自動で受け取るようにしましょう。</p>',
  },
  'Rounds of ten seconds': {
    de: 'Runden von zehn Sekunden',
    es: 'Rondas de diez segundos',
    'pt-br': 'Rodadas de dez segundos',
    ja: '1ラウンド10秒',
  },
  'Bets from 10 cents': {
    de: 'Einsätze ab 10 Cent',
    es: 'Apuestas desde 10 céntimos',
    'pt-br': 'Apostas a partir de 10 centavos',
    ja: '10セントからベット可能',
  },
  'It is hard to stop in time': {
    de: 'Rechtzeitig aufzuhören ist schwer',
    es: 'Cuesta parar a tiempo',
    'pt-br': 'É difícil parar a tempo',
    ja: 'やめどきが難しい',
  },
  graphics: { de: 'Grafik', es: 'gráficos', 'pt-br': 'gráficos', ja: 'グラフィック' },
  sound: { de: 'Ton', es: 'sonido', 'pt-br': 'som', ja: 'サウンド' },
  features: { de: 'Extras', es: 'funciones', 'pt-br': 'recursos', ja: '機能' },
  'mobile play': {
    de: 'Spiel am Handy',
    es: 'juego en el móvil',
    'pt-br': 'jogo no celular',
    ja: 'モバイルでの遊びやすさ',
  },
  suspense: { de: 'Spannung', es: 'suspense', 'pt-br': 'suspense', ja: 'スリル' },
  Provider: { de: 'Anbieter', es: 'Proveedor', 'pt-br': 'Provedor', ja: 'プロバイダー' },
  'Video slot': { de: 'Video-Slot', es: 'Videotragaperras', 'pt-br': 'Video slot', ja: 'ビデオスロット' },
  '{{number}} of 5': {
    de: '{{number}} von 5',
    es: '{{number}} de 5',
    'pt-br': '{{number}} de 5',
    ja: '5段階中{{number}}',
  },
  'Smallest bet': { de: 'Kleinster Einsatz', es: 'Apuesta mínima', 'pt-br': 'Aposta mínima', ja: '最小ベット' },
};
