// Table games. Inserted into frame.html.
document.head.insertAdjacentHTML(
  'beforeend',
  `<style>
  #felt {
    display: grid; gap: 14px; width: min(96vw, 560px); padding: 18px 14px; border-radius: 18px; border: 6px solid #6d4524;
    background: radial-gradient(circle at 50% 20%, #fff2, #0003), ${game.felt}; box-shadow: 0 16px 50px #000b, inset 0 0 0 2px #ffe9a866;
  }
  #drawn { display: flex; justify-content: center; align-items: center; gap: 28px; min-height: 104px; }
  .card, .ball { display: grid; place-items: center; background: #fff; color: #1b1b22; box-shadow: 0 6px 16px #0008; animation: drawn 0.35s; }
  .card { width: 72px; height: 100px; border-radius: 8px; font-size: 34px; }
  .card.red { color: #c3232f; }
  .ball { width: 96px; height: 96px; border-radius: 50%; border: 6px solid #ffe9a8; color: #fff; font-size: 36px; }
  @keyframes drawn { from { transform: translateY(-60px) rotate(-30deg); opacity: 0; } }
  #sides { display: flex; gap: 8px; }
  #sides button { flex: 1; min-height: 60px; border-radius: 10px; background: #0005; box-shadow: inset 0 0 0 1px #ffe9a877; }
  #sides button small { color: #ffe9a8; }
  #sides .chosen { background: #ffe9a8; color: #2a1a06; }
  #sides .chosen small { color: #6d4524; }
  #sides .came { outline: 3px solid #5fdc7c; }
  </style>`,
);
$('stage').insertAdjacentHTML('afterbegin', '<div id="felt"><div id="drawn"></div><div id="sides"></div></div>');
$('spin').textContent = t('DEAL');

/**
 * The first side starts as chosen, so stage.choice has a side to return before any click. This
 * needs at least one entry in game.sides.
 */
let chosen = game.sides[0].id;
$('sides').innerHTML = game.sides
  .map(({ id, title, pays }) => `<button type="button" data-id="${id}">${t(title)}<small>× ${pays}</small></button>`)
  .join('');
const sides = [...$('sides').children];
/**
 * Recomputes the class on every button from the chosen id, so marking a new side also unmarks the
 * old one. Ids must be strings, because dataset values are strings and the comparison is strict.
 */
const mark = () => {
  for (const side of sides) side.classList.toggle('chosen', side.dataset.id === chosen);
};
for (const side of sides) {
  side.onclick = () => {
    chosen = side.dataset.id;
    mark();
  };
}
mark();

/**
 * Ranks without an entry show their number: 12 of ♠ becomes Q♠, while 7 of ♠ stays 7♠.
 */
const names = { 1: 'A', 11: 'J', 12: 'Q', 13: 'K' };
const draw = ({ card, suit, number, color }) =>
  card
    ? `<div class="card ${'♥♦'.includes(suit) ? 'red' : ''}">${names[card] ?? card}${suit}</div>`
    : `<div class="ball" style="background:${color}">${number}</div>`;

stage.choice = () => ({ side: chosen });
// Shows a round's result: it clears the last one, reveals the items one by one and only then
// outlines the winning side. With three cards, pause runs four times, so the outline never comes
// before the last card. A winner without a button outlines nothing.
stage.show = async ({ drawn, side: winner }) => {
  for (const side of sides) side.classList.remove('came');
  $('drawn').innerHTML = '';
  for (const one of drawn) {
    await pause(450);
    // Appending keeps the earlier elements in place, so only the new one plays its entrance
    // animation. Rewriting innerHTML would replay it for all.
    $('drawn').insertAdjacentHTML('beforeend', draw(one));
  }
  await pause(450);
  sides.find(({ dataset }) => dataset.id === winner)?.classList.add('came');
};
