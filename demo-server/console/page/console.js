/**
 * Runs the console page around the phone frame. The server owns all settings: a control posts its
 * change, then the whole state is fetched again and the controls are rebuilt from it, so no button
 * keeps a state of its own. At the start the session gets the language of the path before the app
 * is loaded into the frame, and after that polling picks up changes made elsewhere.
 */
const $ = (id) => document.getElementById(id);
const phone = $('phone');

// The path to open in the phone comes in the hash, and moves to the address bar to survive a reload.
const start = location.hash.startsWith('#/') ? location.hash.slice(1) : '/';
history.replaceState(null, '', start);
$('alone').href = start;

let state;
/**
 * Lower than any id, so that even an empty log, which counts as 0, is rendered once.
 */
let shownLog = -1;

/**
 * Sets properties, not attributes, so handlers can be passed as functions and text is never parsed
 * as HTML. Children are appended after the text.
 */
const make = (tag, properties, ...children) => {
  const element = Object.assign(document.createElement(tag), properties);
  element.append(...children);
  return element;
};

const showToast = (text) => {
  $('toast').textContent = text;
  $('toast').classList.add('shown');
  // Without this the timer of an earlier toast would hide the new one too soon.
  clearTimeout(showToast.timer);
  showToast.timer = setTimeout(() => $('toast').classList.remove('shown'), 1800);
};

async function post(path, body) {
  // The address is absolute because the address bar holds the app's path, not the console's.
  const response = await fetch(`/console/${path}`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(body),
  });
  const answer = await response.json();
  // Comes before the error is thrown, so the controls show the server's real state after a
  // refusal, too.
  await refresh();
  if (!response.ok) throw new Error(answer.message ?? answer.error);
  return answer;
}

// Errors of `post`, which the buttons don't handle.
addEventListener('unhandledrejection', ({ reason }) => showToast(`Not done: ${reason.message}`));

const reloadApp = () => {
  const { location } = phone.contentWindow;
  // Leaves the gallery.
  if (location.pathname.startsWith('/console/')) phone.src = start;
  else location.reload();
};

/** Renders a row of toggle buttons. */
function renderChoices(id, options, selected, onSelect) {
  // The pressed button follows from the selected value in the state, so a click shows up once the
  // server has taken it.
  $(id).replaceChildren(
    ...options.map(({ value, label, note }) => {
      const button = make('button', { type: 'button', textContent: label, onclick: () => onSelect(value) });
      if (note) button.append(make('small', { textContent: note }));
      button.setAttribute('aria-pressed', value === selected);
      return button;
    }),
  );
}

/**
 * The server must know the new value before the app loads again, so the post is awaited first.
 * Choosing "de" as the language posts it and then opens /de.
 */
const changeSession = (field) => async (value) => {
  const { message } = await post('session', { [field]: value });
  if (message) showToast(message);
  // Paths start with the language, except in English.
  if (field === 'language') phone.src = value === 'en' ? '/' : `/${value}`;
  else reloadApp();
};

function renderControls() {
  renderChoices(
    'players',
    [
      { value: '', label: 'A visitor' },
      ...state.players.map(({ login, password, title }) => ({
        value: login,
        label: title,
        note: `${login} · ${password}`,
      })),
    ],
    state.player,
    changeSession('player'),
  );
  // Newest first, on a copy: reversing the state itself would make the next comparison in refresh
  // see a change.
  $('letters').replaceChildren(
    ...state.letters.toReversed().map(({ to, text, code = '', link }) => {
      const content = link
        ? make('a', { href: link, target: '_blank', rel: 'noopener', textContent: text })
        : make('span', { textContent: text });
      return make('li', {}, make('span', { textContent: to }), content, make('b', { textContent: code }));
    }),
  );
  renderChoices('languages', state.languages, state.language, changeSession('language'));
  renderChoices('layouts', state.layouts, state.layout, changeSession('layout'));

  $('mirrors').replaceChildren(
    ...Object.entries(state.mirrors).map(([mirror, value]) => {
      // The keys of the entries are strings, so the mirror's index is turned back into a number
      // for the server.
      const select = make(
        'select',
        { onchange: () => post('mirror', { mirror: Number(mirror), state: select.value }) },
        ...['fine', 'silent', 'refusing', 'wrong'].map((name) => make('option', { textContent: name })),
      );
      select.value = value;
      select.dataset.state = value;
      return make('label', {}, `Mirror ${mirror}`, select);
    }),
  );

  $('faults').replaceChildren(
    ...state.faults.map(({ path, status, delay, isDone }) => {
      return make('button', {
        type: 'button',
        title: 'Remove',
        textContent: `${path} ${describeFault(status, delay, isDone)} ✕`,
        // A path without status or delay makes the server drop the fault.
        onclick: () => post('faults', { path }),
      });
    }),
  );
}

/**
 * Status 503 with a delay of 2000 gives "503 after 2 s", and no status with the same delay gives
 * "response after 2 s". An endless delay is tested first, since no status would ever arrive.
 */
function describeFault(status, delay, isDone) {
  if (delay === 'never') return 'no response';
  const time = delay ? ` after ${delay / 1000} s` : '';
  if (status === 0) return `${isDone ? 'response lost' : 'connection closed'}${time}`;
  return `${status ?? 'response'}${time}`;
}

function renderSituations() {
  const word = $('search').value.toLowerCase();
  const groups = new Map();
  // The index is taken before the search filters, because the server looks the situation up in the
  // full list.
  state.situations.forEach(({ group, title, event = '', isOn }, index) => {
    if (!`${group} ${title} ${event}`.toLowerCase().includes(word)) return;
    const simulate = async () => {
      const { path, restart } = await post('situation', { index });
      showToast(title);
      // A path already loads the app anew, so the restart matters only without one.
      if (path) phone.src = path;
      else if (restart) reloadApp();
    };
    const button = make('button', { type: 'button', title: event, textContent: title, onclick: simulate });
    // Only situations that can be on or off are marked as toggles.
    if (isOn !== undefined) button.setAttribute('aria-pressed', isOn);
    groups.set(group, [...(groups.get(group) ?? []), button]);
  });
  $('situations').replaceChildren(
    ...[...groups].flatMap(([group, buttons]) => [
      make('h3', { textContent: group }),
      make('div', { className: 'choices' }, ...buttons),
    ]),
  );
}

function renderLog() {
  const last = state.log.at(-1)?.id ?? 0;
  // Compares for inequality, not for a greater id, because the ids start again at 1 when the
  // server restarts.
  if (last === shownLog) return;
  shownLog = last;
  $('log').replaceChildren(
    ...state.log
      .toReversed()
      .map(({ method, path, status, time }) =>
        make(
          'li',
          {},
          make('span', { textContent: method.padEnd(4) }),
          make('span', { textContent: path, title: path }),
          make('span', { textContent: status, className: status < 400 ? 'good' : 'bad' }),
          make('span', { textContent: `${time} ms` }),
        ),
      ),
  );
  $('paths').replaceChildren(
    ...['/jsapi/', ...new Set(state.log.map(({ path }) => path))].map((value) => make('option', { value })),
  );
}

async function refresh() {
  // Masks the log, which changes with the app's requests. Otherwise each poll after a request
  // would rebuild the controls and close a list that is open. Before the first answer the state is
  // undefined and spreads to nothing, so the first comparison always differs.
  const before = JSON.stringify({ ...state, log: 0 });
  state = await (await fetch('/console/state')).json();
  if (JSON.stringify({ ...state, log: 0 }) !== before) {
    renderControls();
    renderSituations();
  }
  renderLog();
}

$('reload').onclick = reloadApp;
$('search').oninput = renderSituations;
$('fault').onsubmit = (event) => {
  event.preventDefault();
  // Form values are strings: "2.5" seconds become 2500, and an empty field becomes 0, which the
  // server takes as no delay. Without a value for times the key drops out of the JSON. The parsed
  // kind is spread last, so its own keys win over the others.
  const { path, seconds, kind, times } = Object.fromEntries(new FormData(event.target));
  post('faults', { path, delay: seconds * 1000, times: times && 1, ...JSON.parse(kind) });
};

// Scales the phone down in low windows, without changing the app's viewport.
const scalePhone = () => document.body.style.setProperty('--scale', Math.min(1, (innerHeight - 96) / 868));
// A window 530 high gives (530 - 96) / 868 = 0.5, and from 964 on the scale stays 1.
addEventListener('resize', scalePhone);
scalePhone();

// The language comes from the path, as in the app.
await refresh();
/**
 * Splitting "/de/games" at slashes and question marks gives an empty part, "de" and "games", so
 * the second part is the candidate. A path without a known language counts as English.
 */
const pathLanguage = state.languages.find(({ value }) => value === start.split(/[/?]/)[1]);
await post('session', { language: pathLanguage?.value ?? 'en' });
phone.src = start;

// Keeps polling while the server is stopped.
const poll = () =>
  refresh()
    .catch(() => {})
    .finally(() => setTimeout(poll, 1500));
// The next timer starts when a refresh has ended, so slow answers don't pile up.
poll();
