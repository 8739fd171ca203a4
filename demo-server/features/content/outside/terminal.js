// Simulates the module of the trading terminal's provider.
const texts = '{{texts}}';
/**
 * Name and starting price. The name is also the key of its translation.
 */
const assets = [
  ['Gold', 2315.4],
  ['Euro / Dollar', 1.0842],
  ['Bitcoin', 61240],
  ['Oil', 78.15],
  ['Velmora Tech 100', 18420],
];
const css = `
  .kx { display: flex; flex-direction: column; height: 100%; box-sizing: border-box; padding: 12px 12px 64px; background: #0c1420; color: #e8eef6; font: 15px system-ui, sans-serif; }
  .kx header { display: flex; align-items: center; gap: 10px; }
  .kx header b { flex: 1; font-size: 20px; }
  .kx canvas { flex: 1; min-height: 0; width: 100%; margin: 12px 0; border-radius: 10px; background: #111d2e; }
  .kx button { min-height: 48px; padding: 0 16px; border: 0; border-radius: 8px; background: #1e3048; color: inherit; font: 700 15px system-ui, sans-serif; }
  .kx .row { display: flex; gap: 10px; }
  .kx .row button { flex: 1; }
  .kx .up { background: #1f8f5b; }
  .kx .down { background: #c2413a; }
  .kx output { display: block; min-height: 24px; padding-top: 8px; text-align: center; color: #9fb4cc; }
  .kx .menu { position: fixed; inset: 0; display: flex; flex-direction: column; gap: 8px; padding: 16px; background: #0c1420f2; }
  .kx .menu button { text-align: left; }
`;

/**
 * Simulates a terminal whose prices wander at random. `init` builds the markup, chooses the first
 * asset and starts a timer that moves the price and redraws the chart. The history of the current
 * asset is the shared state: its last item is the current price, for the chart as well as for
 * trades.
 */
export default class KxTerm {
  init({ rootElement, token, language, onLogin }) {
    this.t = (text) => texts[text]?.[language] ?? text;
    this.price = 0;
    this.isSignedIn = Boolean(token);
    rootElement.innerHTML = `
      <style>${css}</style>
      <div class="kx">
        <header><b></b><span></span><button type="button" class="assets">${this.t('Assets')}</button></header>
        <canvas></canvas>
        <div class="row"><button type="button" class="up">${this.t('Up')}</button><button type="button" class="down">${this.t('Down')}</button></div>
        <output></output>
        <div class="menu" style="display: none"></div>
      </div>`;
    this.find = (selector) => rootElement.querySelector(selector);
    this.find('.assets').onclick = () => this.openAssetSearchMenu();
    for (const side of ['up', 'down']) {
      // Whether someone is signed in is settled in `init`; a guest's tap leads to the login
      // instead of a trade.
      this.find(`.${side}`).onclick = () => (this.isSignedIn ? this.trade(side) : onLogin());
    }
    this.find('output').textContent = this.t(
      this.isSignedIn ? 'Where will the price be in five seconds?' : 'Sign in to trade',
    );
    // Needs the markup from above, since it writes the title and draws on the canvas.
    this.choose(assets[0]);
    setInterval(() => this.tick(), 400);
  }

  choose([name, price]) {
    this.name = name;
    this.history = [price];
    // Fills the chart at once, so that it doesn't start as a single point. After 80 moves the
    // starting price itself has dropped out of the history.
    for (let step = 0; step < 80; step++) this.move();
    this.find('b').textContent = this.t(name);
    this.closeAssetSearchMenu();
    this.draw();
  }

  move() {
    const last = this.history.at(-1);
    // Moves the price by up to 0.1 % either way, about 2.3 for gold at 2315.4, and keeps the
    // latest 80 values.
    this.history = [...this.history, last * (1 + (Math.random() - 0.5) * 0.002)].slice(-80);
  }

  tick() {
    this.move();
    this.draw();
  }

  trade(side) {
    const start = this.history.at(-1);
    const { name } = this;
    this.find('output').textContent = this.t(side === 'up' ? 'Up from {{price}} …' : 'Down from {{price}} …').replace(
      '{{price}}',
      start.toPrecision(6),
    );
    setTimeout(() => {
      // Compares the price after five seconds with the one at the tap. From 100 to 101, "up" is
      // right and "down" is wrong; an unchanged price counts for "down". If another asset was
      // chosen meanwhile, the trade is lost, as the history then belongs to that one.
      const isRight = name === this.name && this.history.at(-1) > start === (side === 'up');
      this.find('output').textContent = this.t(isRight ? 'You were right!' : 'Not this time.');
    }, 5000);
  }

  draw() {
    const canvas = this.find('canvas');
    const { clientWidth: width, clientHeight: height } = canvas;
    // Twice the size on the page keeps the line sharp on dense screens. Setting the size also
    // clears the last drawing.
    Object.assign(canvas, { width: width * 2, height: height * 2 });
    const [least, most] = [Math.min(...this.history), Math.max(...this.history)];
    // Turns a price into a height, with 20 pixels free above and below. On a canvas 400 high, the
    // highest price lands at 20 and the lowest at 380. A flat history would divide by zero, hence
    // the 1.
    const place = (price) => 20 + (1 - (price - least) / (most - least || 1)) * (canvas.height - 40);
    const context = canvas.getContext('2d');
    context.lineWidth = 4;
    context.strokeStyle = '#4fb3ff';
    context.beginPath();
    this.history.forEach((price, index) => {
      context.lineTo((index / (this.history.length - 1)) * canvas.width, place(price));
    });
    context.stroke();
    this.find('header span').textContent = this.history.at(-1).toPrecision(6);
  }

  openAssetSearchMenu() {
    const menu = this.find('.menu');
    menu.replaceChildren(
      ...assets.map((asset) =>
        Object.assign(document.createElement('button'), {
          type: 'button',
          textContent: this.t(asset[0]),
          onclick: () => this.choose(asset),
        }),
      ),
    );
    // Shown as flex, the layout its style sheet gives the menu; choosing an asset hides it again.
    menu.style.display = 'flex';
  }

  closeAssetSearchMenu() {
    this.find('.menu').style.display = 'none';
  }
}
