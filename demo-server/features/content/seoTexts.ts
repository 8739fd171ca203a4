import type { Translations } from '../../feature';

/** Content about games for search engines. */
export const seoTexts: Translations = {
  '<h2>Nine lives, one temple</h2><p>Bastet guards the treasure of Bubastis, and she plays fair: whatever she lays side by side is yours.</p>':
    {
      de: '<h2>Neun Leben, ein Tempel</h2><p>Bastet bewacht den Schatz von Bubastis, und sie spielt fair: Was sie nebeneinanderlegt, gehört dir.</p>',
      es: '<h2>Nueve vidas, un templo</h2><p>Bastet guarda el tesoro de Bubastis y juega limpio: lo que pone en fila es tuyo.</p>',
      'pt-br':
        '<h2>Nove vidas, um templo</h2><p>Bastet guarda o tesouro de Bubástis e joga limpo: o que ela põe lado a lado é seu.</p>',
      ja: '<h2>九つの命、ひとつの神殿</h2><p>バステトはブバスティスの財宝を守る、公平な女神です。並んだものは、すべてあなたのものになります。</p>',
    },
  '<h2>How to play</h2><ol><li>Set your bet.</li><li>Spin: the same symbol on three reels in a row, from the left on, wins.</li><li>Four reels pay more, and five the most.</li></ol><p>New here? Read our <a href="/page/bettingrules">rules &amp; payouts</a>.</p>':
    {
      de: '<h2>So wird gespielt</h2><ol><li>Wähle deinen Einsatz.</li><li>Dreh: Dasselbe Symbol auf drei Walzen nebeneinander gewinnt, von links an.</li><li>Vier Walzen zahlen mehr, fünf am meisten.</li></ol><p>Neu hier? Lies unsere <a href="/page/bettingrules">Regeln &amp; Auszahlungen</a>.</p>',
      es: '<h2>Cómo se juega</h2><ol><li>Elige tu apuesta.</li><li>Gira: gana el mismo símbolo en tres rodillos seguidos, desde la izquierda.</li><li>Cuatro rodillos pagan más, y cinco lo máximo.</li></ol><p>¿Eres nuevo? Lee nuestras <a href="/page/bettingrules">reglas y pagos</a>.</p>',
      'pt-br':
        '<h2>Como jogar</h2><ol><li>Escolha sua aposta.</li><li>Gire: o mesmo símbolo em três rolos seguidos, a partir da esquerda, ganha.</li><li>Quatro rolos pagam mais, e cinco, o máximo.</li></ol><p>É novo aqui? Leia nossas <a href="/page/bettingrules">regras e pagamentos</a>.</p>',
      ja: '<h2>遊び方</h2><ol><li>ベット額を決めます。</li><li>スピンして、左から3リール続けて同じシンボルが出れば当たりです。</li><li>4リールならさらに多く、5リールなら最高の配当です。</li></ol><p>はじめての方は<a href="/page/bettingrules">ルールと配当</a>をご覧ください。</p>',
    },
  'No lines to learn': {
    de: 'Keine Linien zu lernen',
    es: 'No hay líneas que aprender',
    'pt-br': 'Sem linhas para decorar',
    ja: 'ペイラインを覚えなくてよい',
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
  '<h2>A comet that crumbles</h2><p>It crosses the night, and cookies rain on the reels. Catch them before the milk gets cold!</p>':
    {
      de: '<h2>Ein Komet, der krümelt</h2><p>Er zieht durch die Nacht, und Kekse regnen auf die Walzen. Fang sie, bevor die Milch kalt wird!</p>',
      es: '<h2>Un cometa que se desmigaja</h2><p>Cruza la noche y llueven galletas sobre los rodillos. ¡Atrápalas antes de que se enfríe la leche!</p>',
      'pt-br':
        '<h2>Um cometa que esfarela</h2><p>Ele cruza a noite, e chovem biscoitos sobre os rolos. Pegue-os antes que o leite esfrie!</p>',
      ja: '<h2>くずれる彗星</h2><p>夜空を横切る彗星から、クッキーがリールに降ってきます。ミルクが冷める前につかまえて！</p>',
    },
  '<h2>A hint</h2><p>Set a goal before the start, and leave the game once you have reached it.</p>': {
    de: '<h2>Ein Tipp</h2><p>Setz dir vor dem Start ein Ziel, und hör auf, sobald du es erreicht hast.</p>',
    es: '<h2>Un consejo</h2><p>Ponte una meta antes de empezar y deja el juego cuando la alcances.</p>',
    'pt-br': '<h2>Uma dica</h2><p>Defina uma meta antes de começar e saia do jogo quando a alcançar.</p>',
    ja: '<h2>ヒント</h2><p>始める前に目標を決めて、達成したら終わりにしましょう。</p>',
  },
  'Rounds of a few seconds': {
    de: 'Runden von wenigen Sekunden',
    es: 'Rondas de pocos segundos',
    'pt-br': 'Rodadas de poucos segundos',
    ja: '1ラウンドわずか数秒',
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
