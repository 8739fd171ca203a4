// Simulates the script of the sportsbook's provider.
(() => {
  const texts = '{{texts}}';
  // Sport, home, away and the odds for home, draw and away; null stands for a sport without a
  // draw. The index of a match is its id in the saved bet slip.
  const matches = [
    ['Football', 'Port Marel', 'Eastwick Rovers', [1.85, 3.4, 4.2]],
    ['Football', 'Real Costa', 'Alto FC', [2.3, 3.1, 2.95]],
    ['Tennis', 'M. Larsen', 'T. Okafor', [1.6, null, 2.35]],
    ['Basketball', 'Harbour Kings', 'Silver Bay', [1.9, null, 1.9]],
    ['Ice hockey', 'Nordic Wolves', 'Lakeside', [2.15, 3.8, 2.6]],
  ];
  const css = `
    .score { display: block; width: 100%; height: 36px; border: 0; }
    .bt { min-height: 100vh; padding: 12px 12px 136px; background: #101820; color: #eef3f8; font: 15px/1.4 system-ui, sans-serif; }
    .bt * { box-sizing: border-box; }
    .bt button { min-height: 44px; border: 0; border-radius: 8px; background: #22303f; color: inherit; font: 600 14px system-ui, sans-serif; }
    .bt nav { display: flex; gap: 8px; overflow: auto; padding-bottom: 8px; }
    .bt nav button { flex: none; padding: 0 14px; }
    .bt .hero { width: 100%; height: 72px; margin: 4px 0 12px; background: linear-gradient(100deg, #d86927, #7a2f6c); font-size: 17px; }
    .bt article { margin-bottom: 10px; padding: 12px; border-radius: 10px; background: #182430; }
    .bt small { color: #8fa6bc; }
    .bt .odds { display: flex; gap: 8px; margin-top: 8px; }
    .bt .odds button { flex: 1; }
    .bt .odds button.on { background: #2e8b57; }
    .bt .slip { position: fixed; inset: auto 0 0; z-index: 5; max-height: 86%; overflow: auto; padding: 16px 16px 56px 40px; border-radius: 16px 16px 0 0; background: #22303f; box-shadow: 0 -8px 30px #000a; }
    .bt .slip p { display: flex; justify-content: space-between; margin: 8px 0; }
    .bt .slip .place { width: 100%; margin-top: 8px; background: #2e8b57; }
    .bt .slip .close { position: absolute; top: 6px; right: 8px; width: 44px; background: none; font-size: 20px; }
  `;

  // biome-ignore lint/suspicious/noDocumentCookie: most providers count their visitors like this
  document.cookie = `bt_visitor=${Date.now()}; path=/; max-age=31536000`;

  const KEY = 'spt_session';
  // An absent entry is read as the text 'null', which parses to null and ends up as an empty
  // object, so callers can look up keys at once.
  const readSession = () => JSON.parse(sessionStorage.getItem(KEY) || 'null') ?? {};

  // Draws the sportsbook into a target element of the host page and reports back through the
  // callbacks in `options`. `initialize` has to come first, as the other methods read those
  // options. The bet slip lives in sessionStorage, not in the object, so it outlasts a reload of
  // the page; the chosen sport and the note do not.
  window.BTRenderer = class {
    initialize(options) {
      this.options = options;
      this.sport = '';
      this.note = '';
      const style = document.createElement('style');
      style.textContent = css;
      document.head.append(style);
      const score = Object.assign(document.createElement('iframe'), {
        className: 'score',
        title: this.t('Live score'),
      });
      score.src = new URL('score.html', options.frameUrl);
      // Placed before the target, not inside it, because `draw` replaces everything in the target.
      options.target.before(score);
      this.draw();
      // Reports readiness a little later, as a loading app would. Bets left from an earlier load
      // are announced after that, so the host can show their number.
      setTimeout(() => {
        options.onAppInitialized();
        if (this.bets.length) this.notifyChange();
      }, 200);
    }
    updateOptions({ url }) {
      if (!url) return;
      // Finds the sport by its name anywhere in the address: "/Tennis" selects Tennis. Without a
      // match, as with "/All", the sport becomes empty and all matches are shown.
      this.sport = matches.find(([sport]) => url.toLowerCase().includes(sport.toLowerCase()))?.[0] ?? '';
      this.options.onRouteChange();
      this.draw();
    }
    action(name) {
      if (name === 'toggleBetSlip') this.open(!this.isOpen);
    }
    kill() {
      this.options.target.replaceChildren();
    }

    t(text) {
      return texts[text]?.[this.options.lang] ?? text;
    }
    get bets() {
      return readSession()['bet-slip']?.bets ?? [];
    }
    get isOpen() {
      return Boolean(readSession()['bet-slip']?.isOpened);
    }
    saveSlip(slip) {
      const session = readSession();
      // Merges on two levels, so other keys of the session and the fields of the slip that aren't
      // passed stay: saving `isOpened` alone keeps the bets.
      sessionStorage.setItem(KEY, JSON.stringify({ ...session, 'bet-slip': { ...session['bet-slip'], ...slip } }));
    }
    notifyChange() {
      this.options.onBetslipChanged({ betsTotal: this.bets.length });
    }
    open(isOpened) {
      this.saveSlip({ isOpened });
      this.draw();
      this.options.onBetSlipStateChange({ isOpen: isOpened });
    }
    /**
     * Holds at most one bet per match. With home chosen in match 0, a tap on away replaces it, and
     * a second tap on away removes it. The old note is cleared, as it spoke of the slip before
     * this change.
     */
    toggleBet(id, name, odd) {
      const others = this.bets.filter((bet) => bet.id !== id);
      const isSelected = this.bets.some((bet) => bet.id === id && bet.name === name);
      this.note = '';
      this.saveSlip({ bets: isSelected ? others : [...others, { id, name, odd }] });
      this.draw();
      this.notifyChange();
    }
    async place() {
      const { frameUrl, token, onLogin } = this.options;
      // A guest is sent to the login and the slip stays as it is.
      if (!token) return onLogin();
      // Ignores further taps while a request is under way, so the same slip isn't sent twice.
      if (this.isPlacing) return;
      this.isPlacing = true;
      // Only the odds are sent, in the order of the slip; names and match ids stay here.
      const body = new URLSearchParams({ token, bets: JSON.stringify(this.bets.map(({ odd }) => odd)) });
      const { error } = await fetch(new URL('bets', frameUrl), { method: 'POST', body })
        .then((response) => response.json())
        .catch(() => ({ error: 'No connection. See your balance before you bet again' }));
      this.isPlacing = false;
      this.note = this.t(error || 'Your bets are placed. Good luck!');
      // Emptied only on success and before drawing, so that the note appears in the empty slip in
      // place of the hint to tap on odds.
      if (!error) this.saveSlip({ bets: [] });
      this.draw();
      if (!error) this.notifyChange();
    }

    /**
     * Builds the whole view anew from the saved slip, the sport and the note. Nothing on screen is
     * updated by itself, so each change of these has to be followed by a call.
     */
    draw() {
      const { lang, target, onRecharge, onLogin, onRegister, onTokenExpired, onBannerClick, token } = this.options;
      const t = (text) => this.t(text);
      const formatOdds = (odd) => odd.toLocaleString(lang, { minimumFractionDigits: 2 });
      const make = (tag, props, ...children) => {
        const element = Object.assign(document.createElement(tag), props);
        // Flattens lists of children by one level and leaves out false and null, which lets
        // callers write `condition && make(…)` and skip a missing draw.
        element.append(...children.flat().filter(Boolean));
        return element;
      };
      const button = (text, onclick, className = '') => make('button', { type: 'button', onclick, className }, text);

      // The set lists Football once although it has two matches.
      const menu = ['All', ...new Set(matches.map(([sport]) => sport))].map((item) =>
        button(t(item), () => this.updateOptions({ url: `/${item}` })),
      );
      const account = token
        ? [button(t('Deposit'), onRecharge), button(t('Session runs out'), onTokenExpired)]
        : [button(t('Sign in'), onLogin), button(t('Sign up'), onRegister)];

      const list = matches
        .map(([sport, home, away, odds], id) => ({ sport, home, away, odds, id }))
        .filter(({ sport }) => !this.sport || sport === this.sport)
        .map(({ sport, home, away, odds, id }) =>
          make(
            'article',
            {},
            make('small', {}, t(sport)),
            make('div', {}, `${home} – ${away}`),
            make(
              'div',
              { className: 'odds' },
              odds.map((odd, place) => {
                // The position in the odds names the outcome: 0 is home, 1 the draw, 2 away. This
                // name is also what the slip stores and compares.
                const name = [home, t('Draw'), away][place];
                const isOn = this.bets.some((bet) => bet.id === id && bet.name === name);
                return (
                  odd &&
                  button(
                    `${['1', 'X', '2'][place]}  ${formatOdds(odd)}`,
                    () => this.toggleBet(id, name, odd),
                    isOn ? 'on' : '',
                  )
                );
              }),
            ),
          ),
        );

      const slip =
        this.isOpen &&
        make(
          'section',
          { className: 'slip', ariaLabel: t('Bet slip') },
          button('×', () => this.open(false), 'close'),
          make('b', {}, t('Bet slip')),
          this.bets.map(({ name, odd }) => make('p', {}, make('span', {}, name), make('b', {}, formatOdds(odd)))),
          !this.bets.length && make('p', {}, this.note || t('Tap on odds to bet on them.')),
          this.bets.length > 0 && this.note && make('p', {}, this.note),
          this.bets.length > 0 &&
            button(
              t('Bet €1 on each of {{count}}').replace('{{count}}', this.bets.length),
              () => this.place(),
              'place',
            ),
        );

      target.replaceChildren(
        make(
          'div',
          { className: 'bt' },
          make('nav', {}, menu),
          button(
            t('Half-time? Spin a round in the casino'),
            () => onBannerClick({ action: 'navigate', route: '/casino' }),
            'hero',
          ),
          list,
          make(
            'nav',
            {},
            button(t('My bet slip'), () => this.open(!this.isOpen)),
            account,
          ),
          slip,
        ),
      );
    }
  };
})();
