// Slot games. Inserted into frame.html.
document.head.insertAdjacentHTML(
  'beforeend',
  `<style>
  #reels {
    display: grid; grid-template-columns: repeat(5, 1fr); gap: 5px; width: min(96vw, 62vh, 560px); padding: 10px;
    border-radius: 18px; background: linear-gradient(#ffe9a8, #c9832a 12%, #7a3f10 90%, #f3c66a); box-shadow: 0 16px 50px #000b, inset 0 0 0 2px #fff6;
  }
  .reel { height: calc(3 * var(--cell)); overflow: hidden; border-radius: 8px; background: linear-gradient(#190d09, #46261a 50%, #190d09); }
  .strip { transition: transform var(--time, 0s) cubic-bezier(0.2, 0.7, 0.25, 1.04); }
  .cell { display: grid; place-items: center; height: var(--cell); }
  .cell svg { width: 74%; height: 74%; filter: drop-shadow(0 3px 3px #000a); }
  .won svg { animation: win 0.4s 4 alternate; }
  .shows-win .cell:not(.won) { opacity: 0.35; transition: opacity 0.2s; }
  @keyframes win { to { transform: scale(1.22); filter: drop-shadow(0 0 12px #ffe27a) brightness(1.35); } }
  @media (orientation: landscape) and (max-height: 520px) { #reels { width: min(70vw, 100vh); } }
  </style>`,
);
$('stage').insertAdjacentHTML('afterbegin', '<div id="reels"></div>');

/**
 * By symbol index, in the order of `game.drawings`: the game's emblem first.
 */
const colors = ['#ffd35c', '#ffe27a', '#63d4ff', '#ffb43d', '#5fdc7c', '#ff5a6e', '#c79bff'];
/**
 * `data-symbol` keeps the index in the page, where `stage.show` reads it to repeat the visible
 * symbols and to find the winning ones.
 */
const cell = (index) =>
  `<div class="cell" data-symbol="${index}"><svg viewBox="0 0 512 512" color="${colors[index]}">${game.drawings[index]}</svg></div>`;
const randomSymbol = () => Math.floor(Math.random() * game.drawings.length);
$('reels').innerHTML = '<div class="reel"><div class="strip"></div></div>'.repeat(5);
const strips = [...document.querySelectorAll('.strip')];
for (const strip of strips) strip.innerHTML = [randomSymbol(), randomSymbol(), randomSymbol()].map(cell).join('');

/**
 * The 40 pixels are the padding on both sides (2 × 10) and four gaps of 5. A width of 560 gives
 * cells of 104 pixels.
 */
const measure = () => $('reels').style.setProperty('--cell', `${($('reels').clientWidth - 40) / 5}px`);
addEventListener('resize', measure);
measure();

// Shows a result that the server has already drawn; the random symbols are only decoration.
// Resolves after the last reel has stopped and the wins are marked.
stage.show = async ({ reels, wins, win }) => {
  $('reels').classList.remove('shows-win');
  await Promise.all(
    strips.map(async (strip, reel) => {
      const visible = [...strip.children].slice(0, 3).map((one) => Number(one.dataset.symbol));
      // From top to bottom: the result, random symbols that roll by, and the symbols shown now.
      const rows = [...reels[reel], ...Array.from({ length: 10 + reel * 4 }, randomSymbol), ...visible];
      // The reels stop from left to right, after 600, 780, 960, 1140 and 1320 ms.
      const time = 600 + reel * 180;
      strip.innerHTML = rows.map(cell).join('');
      strip.style.setProperty('--time', '0s');
      // Moves the strip up until its last three rows, the old symbols, are in view. The first reel
      // has 16 rows and moves by 13 cells. With a time of 0, this jump isn't animated.
      strip.style.transform = `translateY(calc(var(--cell) * -${rows.length - 3}))`;
      // Applies the styles before the transition starts.
      strip.getBoundingClientRect();
      strip.style.setProperty('--time', `${time}ms`);
      // Rolls the strip down to its top, where the result is.
      strip.style.transform = 'none';
      await pause(time);
      // Leaves only the result, as the marking of wins below goes through all cells of a strip.
      strip.replaceChildren(...[...strip.children].slice(0, 3));
    }),
  );
  for (const { symbol, length } of wins) {
    // A win of length 3 marks only the first three reels, even if the symbol is also on the fifth.
    for (const one of strips.slice(0, length).flatMap((strip) => [...strip.children])) {
      if (Number(one.dataset.symbol) === symbol) one.classList.add('won');
    }
  }
  $('reels').classList.toggle('shows-win', win > 0);
};
