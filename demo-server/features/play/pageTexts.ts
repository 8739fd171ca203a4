import type { OutsideTexts } from '../../feature';

/** What the games themselves say. */
export const pageTexts: OutsideTexts = {
  Bet: { de: 'Einsatz', es: 'Apuesta', 'pt-br': 'Aposta', ja: 'ベット' },
  Credit: { de: 'Guthaben', es: 'Crédito', 'pt-br': 'Crédito', ja: 'クレジット' },
  Win: { de: 'Gewinn', es: 'Premio', 'pt-br': 'Prêmio', ja: '配当' },
  SPIN: { de: 'START', es: 'GIRAR', 'pt-br': 'GIRAR', ja: 'スピン' },
  DEAL: { de: 'GEBEN', es: 'JUGAR', 'pt-br': 'JOGAR', ja: '配る' },
  Auto: { de: 'Auto', es: 'Auto', 'pt-br': 'Auto', ja: 'オート' },
  'Lower bet': { de: 'Weniger setzen', es: 'Bajar la apuesta', 'pt-br': 'Diminuir a aposta', ja: 'ベットを下げる' },
  'Higher bet': { de: 'Mehr setzen', es: 'Subir la apuesta', 'pt-br': 'Aumentar a aposta', ja: 'ベットを上げる' },
  'Leave the game': { de: 'Spiel verlassen', es: 'Salir del juego', 'pt-br': 'Sair do jogo', ja: 'ゲームを終了' },
  Deposit: { de: 'Einzahlen', es: 'Depositar', 'pt-br': 'Depositar', ja: '入金' },
  'Lower your bet': { de: 'Setze weniger', es: 'Baja la apuesta', 'pt-br': 'Diminua a aposta', ja: 'ベットを下げて' },
  'No credit': { de: 'Kein Guthaben', es: 'Sin crédito', 'pt-br': 'Sem crédito', ja: '残高なし' },
  Paused: { de: 'Pausiert', es: 'En pausa', 'pt-br': 'Pausado', ja: '一時停止中' },
  'Try again': { de: 'Noch einmal', es: 'Otra vez', 'pt-br': 'De novo', ja: 'もう一度' },
  'BIG WIN': { de: 'GROSSER GEWINN', es: 'GRAN PREMIO', 'pt-br': 'GRANDE PRÊMIO', ja: 'ビッグウィン' },
  'MEGA WIN': { de: 'MEGAGEWINN', es: 'MEGAPREMIO', 'pt-br': 'MEGAPRÊMIO', ja: 'メガウィン' },
  'The game is paused': {
    de: 'Das Spiel ist angehalten',
    es: 'El juego está en pausa',
    'pt-br': 'O jogo está em pausa',
    ja: 'ゲームは一時停止中です',
  },
  'This game has ended. Please open it again.': {
    de: 'Dieses Spiel ist beendet. Bitte öffne es neu.',
    es: 'Este juego ha terminado. Ábrelo de nuevo.',
    'pt-br': 'Este jogo terminou. Abra-o novamente.',
    ja: 'このゲームは終了しました。もう一度開いてください。',
  },
  Red: { de: 'Rot', es: 'Rojo', 'pt-br': 'Vermelho', ja: '赤' },
  Zero: { de: 'Null', es: 'Cero', 'pt-br': 'Zero', ja: 'ゼロ' },
  Black: { de: 'Schwarz', es: 'Negro', 'pt-br': 'Preto', ja: '黒' },
  Player: { de: 'Spieler', es: 'Jugador', 'pt-br': 'Jogador', ja: 'プレイヤー' },
  Tie: { de: 'Gleich', es: 'Empate', 'pt-br': 'Empate', ja: 'タイ' },
  Bank: { de: 'Bank', es: 'Banca', 'pt-br': 'Banca', ja: 'バンカー' },
};
