import type { Translations } from '../../feature';

/** The play screen and achievements. */
export const playTexts: Translations = {
  'You are playing in demo mode. Sign up to play for real money': {
    de: 'Du spielst im Demomodus. Registriere dich und spiele um echtes Geld',
    es: 'Estás jugando en modo demo. Regístrate para jugar con dinero real',
    'pt-br': 'Você está jogando no modo demo. Cadastre-se para jogar com dinheiro real',
    ja: 'デモモードでプレイ中です。登録するとリアルマネーで遊べます',
  },
  'Exit to Lobby': {
    de: 'Zurück zur Lobby',
    es: 'Salir al lobby',
    'pt-br': 'Sair para o lobby',
    ja: 'ロビーに戻る',
  },
  'Back to the lobby': {
    de: 'Zurück zur Lobby',
    es: 'Volver al lobby',
    'pt-br': 'Voltar ao lobby',
    ja: 'ロビーへ',
  },
  'Play Demo': { de: 'Demo spielen', es: 'Jugar demo', 'pt-br': 'Jogar demo', ja: 'デモで遊ぶ' },
  'Play for Real': {
    de: 'Um Geld spielen',
    es: 'Jugar con dinero real',
    'pt-br': 'Jogar de verdade',
    ja: 'リアルマネーで遊ぶ',
  },
  'Select currency': {
    de: 'Währung wählen',
    es: 'Selecciona la moneda',
    'pt-br': 'Selecione a moeda',
    ja: '通貨を選択',
  },
  'Please select the currency you use to bet.': {
    de: 'Bitte wähle die Währung, in der du setzt.',
    es: 'Selecciona la moneda con la que apuestas.',
    'pt-br': 'Selecione a moeda em que você aposta.',
    ja: 'ベットに使う通貨を選んでください。',
  },
  'Selected preferences can be changed at any time in settings menu.': {
    de: 'Du kannst deine Wahl jederzeit in den Einstellungen ändern.',
    es: 'Puedes cambiar tu elección en cualquier momento en los ajustes.',
    'pt-br': 'Você pode mudar sua escolha a qualquer momento nas configurações.',
    ja: '選択はいつでも設定メニューで変更できます。',
  },
  'Balance in': { de: 'Guthaben in', es: 'Saldo en', 'pt-br': 'Saldo em', ja: '残高の通貨' },
  Personal: { de: 'Persönlich', es: 'Personal', 'pt-br': 'Pessoal', ja: 'マイページ' },
  Contests: { de: 'Wettbewerbe', es: 'Concursos', 'pt-br': 'Concursos', ja: 'コンテスト' },
  Achievements: { de: 'Erfolge', es: 'Logros', 'pt-br': 'Conquistas', ja: '実績' },
  'Event stream': { de: 'Neuigkeiten', es: 'Novedades', 'pt-br': 'Novidades', ja: 'ライブ情報' },
  'Your lottery tickets': {
    de: 'Deine Lose',
    es: 'Tus boletos de lotería',
    'pt-br': 'Seus bilhetes de loteria',
    ja: 'あなたの抽選券',
  },
  'Make bets and earn lottery tickets. Each day you can receive up to {{maxDailyTickets}} tickets.': {
    de: 'Setze und verdiene Lose. An jedem Tag kannst du bis zu {{maxDailyTickets}} Lose bekommen.',
    es: 'Apuesta y gana boletos. Cada día puedes recibir hasta {{maxDailyTickets}} boletos.',
    'pt-br': 'Aposte e ganhe bilhetes. Por dia você pode receber até {{maxDailyTickets}} bilhetes.',
    ja: 'ベットして抽選券を獲得しましょう。1日に最大{{maxDailyTickets}}枚まで受け取れます。',
  },

  'You have just won <1></1> in <3>{{gameName}}</3>': {
    de: 'Du hast gerade <1></1> bei <3>{{gameName}}</3> gewonnen',
    es: 'Acabas de ganar <1></1> en <3>{{gameName}}</3>',
    'pt-br': 'Você acabou de ganhar <1></1> em <3>{{gameName}}</3>',
    ja: '<3>{{gameName}}</3>で<1></1>を獲得しました',
  },
  '{{nick}} has just won <2></2> in <4>{{gameName}}</4>': {
    de: '{{nick}} hat gerade <2></2> bei <4>{{gameName}}</4> gewonnen',
    es: '{{nick}} acaba de ganar <2></2> en <4>{{gameName}}</4>',
    'pt-br': '{{nick}} acabou de ganhar <2></2> em <4>{{gameName}}</4>',
    ja: '{{nick}}さんが<4>{{gameName}}</4>で<2></2>を獲得しました',
  },
  'You have just collected {{statusName}} in <3>{{gameName}}</3>': {
    de: 'Du hast gerade {{statusName}} bei <3>{{gameName}}</3> erreicht',
    es: 'Acabas de conseguir {{statusName}} en <3>{{gameName}}</3>',
    'pt-br': 'Você acabou de conquistar {{statusName}} em <3>{{gameName}}</3>',
    ja: '<3>{{gameName}}</3>で{{statusName}}を達成しました',
  },
  '{{nick}} has just collected {{statusName}} in <4>{{gameName}}</4>': {
    de: '{{nick}} hat gerade {{statusName}} bei <4>{{gameName}}</4> erreicht',
    es: '{{nick}} acaba de conseguir {{statusName}} en <4>{{gameName}}</4>',
    'pt-br': '{{nick}} acabou de conquistar {{statusName}} em <4>{{gameName}}</4>',
    ja: '{{nick}}さんが<4>{{gameName}}</4>で{{statusName}}を達成しました',
  },
  'You have just reached new status {{statusName}}': {
    de: 'Du hast gerade den neuen Status {{statusName}} erreicht',
    es: 'Acabas de alcanzar el nuevo estatus {{statusName}}',
    'pt-br': 'Você acabou de alcançar o novo status {{statusName}}',
    ja: '新しいステータス{{statusName}}に到達しました',
  },
  '{{nick}} has just reached new status {{statusName}}': {
    de: '{{nick}} hat gerade den neuen Status {{statusName}} erreicht',
    es: '{{nick}} acaba de alcanzar el nuevo estatus {{statusName}}',
    'pt-br': '{{nick}} acabou de alcançar o novo status {{statusName}}',
    ja: '{{nick}}さんが新しいステータス{{statusName}}に到達しました',
  },
  'You have just collected {{statusName}}': {
    de: 'Du hast gerade {{statusName}} erreicht',
    es: 'Acabas de conseguir {{statusName}}',
    'pt-br': 'Você acabou de conquistar {{statusName}}',
    ja: '{{statusName}}を達成しました',
  },
  '{{nick}} has just collected {{statusName}}': {
    de: '{{nick}} hat gerade {{statusName}} erreicht',
    es: '{{nick}} acaba de conseguir {{statusName}}',
    'pt-br': '{{nick}} acabou de conquistar {{statusName}}',
    ja: '{{nick}}さんが{{statusName}}を達成しました',
  },

  Statuses: { de: 'Status', es: 'Estatus', 'pt-br': 'Status', ja: 'ステータス' },
  'General achievements': {
    de: 'Allgemeine Erfolge',
    es: 'Logros generales',
    'pt-br': 'Conquistas gerais',
    ja: '全体の実績',
  },
  'Welcome, intrepid explorer, to your achievements!': {
    de: 'Willkommen bei deinen Erfolgen, furchtloser Entdecker!',
    es: '¡Bienvenido a tus logros, intrépido explorador!',
    'pt-br': 'Bem-vindo às suas conquistas, intrépido explorador!',
    ja: '勇敢な冒険者よ、実績ページへようこそ！',
  },
  General: { de: 'Allgemein', es: 'Generales', 'pt-br': 'Gerais', ja: '全体' },
  Monthly: { de: 'Monatlich', es: 'Mensuales', 'pt-br': 'Mensais', ja: '月間' },
  'Current month': { de: 'Dieser Monat', es: 'Este mes', 'pt-br': 'Este mês', ja: '今月' },
  Lifetime: { de: 'Insgesamt', es: 'Desde siempre', 'pt-br': 'Desde sempre', ja: '通算' },
  'Top of the page': { de: 'Nach oben', es: 'Volver arriba', 'pt-br': 'Topo da página', ja: 'ページの先頭へ' },
  'See <2>full T&C</2> for more info.': {
    de: 'Mehr dazu in den <2>vollständigen AGB</2>.',
    es: 'Más información en los <2>términos completos</2>.',
    'pt-br': 'Veja os <2>termos completos</2> para mais informações.',
    ja: '詳しくは<2>利用規約の全文</2>をご覧ください。',
  },

  '“{{name}}”': { de: '„{{name}}“', es: '«{{name}}»', 'pt-br': '“{{name}}”', ja: '「{{name}}」' },
  'Play {{number}} rounds': {
    de: 'Spiele {{number}} Runden',
    es: 'Juega {{number}} rondas',
    'pt-br': 'Jogue {{number}} rodadas',
    ja: '{{number}}ラウンドプレイする',
  },
  'Win {{number}} times': {
    de: 'Gewinne {{number}}-mal',
    es: 'Gana {{number}} veces',
    'pt-br': 'Ganhe {{number}} vezes',
    ja: '{{number}}回勝つ',
  },
  'Win twice your bet {{number}} times': {
    de: 'Gewinne {{number}}-mal das Doppelte deines Einsatzes',
    es: 'Gana {{number}} veces el doble de tu apuesta',
    'pt-br': 'Ganhe {{number}} vezes o dobro da sua aposta',
    ja: 'ベットの2倍を{{number}}回獲得する',
  },
  'Win {{number}} times your bet in one round': {
    de: 'Gewinne in einer Runde das {{number}}-Fache deines Einsatzes',
    es: 'Gana {{number}} veces tu apuesta en una ronda',
    'pt-br': 'Ganhe {{number}} vezes a sua aposta em uma rodada',
    ja: '1ラウンドでベットの{{number}}倍を獲得する',
  },
  'Play {{number}} rounds in any game': {
    de: 'Spiele {{number}} Runden in beliebigen Spielen',
    es: 'Juega {{number}} rondas en cualquier juego',
    'pt-br': 'Jogue {{number}} rodadas em qualquer jogo',
    ja: '好きなゲームで{{number}}ラウンドプレイする',
  },
  'Win {{number}} times in any game': {
    de: 'Gewinne {{number}}-mal in beliebigen Spielen',
    es: 'Gana {{number}} veces en cualquier juego',
    'pt-br': 'Ganhe {{number}} vezes em qualquer jogo',
    ja: '好きなゲームで{{number}}回勝つ',
  },
  'Bet 20 euros in one round': {
    de: 'Setze 20 Euro in einer Runde',
    es: 'Apuesta 20 euros en una ronda',
    'pt-br': 'Aposte 20 euros em uma rodada',
    ja: '1ラウンドで20ユーロをベットする',
  },
  'Achievements tell the story of your play. Collect them in the games that you like, and show the others what you have seen.':
    {
      de: 'Erfolge erzählen, wie du gespielt hast. Sammle sie in deinen Lieblingsspielen und zeig den anderen, was du gesehen hast.',
      es: 'Los logros cuentan tu historia de juego. Consíguelos en los juegos que te gustan y muestra a los demás lo que has visto.',
      'pt-br':
        'As conquistas contam a história do seu jogo. Colecione-as nos jogos de que você gosta e mostre aos outros o que já viu.',
      ja: '実績はあなたのプレイの物語です。好きなゲームで集めて、みんなに見せましょう。',
    },
  'These belong to your account, and stay for good.': {
    de: 'Diese gehören zu deinem Konto und bleiben für immer.',
    es: 'Pertenecen a tu cuenta y se quedan para siempre.',
    'pt-br': 'Pertencem à sua conta e ficam para sempre.',
    ja: 'これらはアカウントに属し、ずっと残ります。',
  },
  'Each game has achievements of its own, which you reach while you play it.': {
    de: 'Jedes Spiel hat eigene Erfolge, die du beim Spielen erreichst.',
    es: 'Cada juego tiene sus propios logros, que consigues mientras juegas.',
    'pt-br': 'Cada jogo tem suas próprias conquistas, que você alcança enquanto joga.',
    ja: '各ゲームには専用の実績があり、プレイしながら達成できます。',
  },
};
