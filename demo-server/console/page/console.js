const $ = (id) => document.getElementById(id);
const phone = $('phone');

// The address names the screen to open; it stays in the address bar, so that a reload or a link comes back to it.
const start = location.hash.startsWith('#/') ? location.hash.slice(1) : '/';
history.replaceState(null, '', start);
$('alone').href = start;

let state;
let shownLog = -1;

const make = (tag, properties, ...children) => {
  const element = Object.assign(document.createElement(tag), properties);
  element.append(...children);
  return element;
};

const say = (text) => {
  $('said').textContent = text;
  $('said').classList.add('shown');
  clearTimeout(say.timer);
  say.timer = setTimeout(() => $('said').classList.remove('shown'), 1800);
};

async function tell(path, body) {
  const answer = await fetch(`/console/${path}`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(body),
  });
  await refresh();
  return answer.json();
}

const restart = () => {
  const { location } = phone.contentWindow;
  // From the kit's gallery back to the app.
  if (location.pathname.startsWith('/console/')) phone.src = start;
  else location.reload();
};

/** A row of buttons of which one is chosen. */
function choices(id, options, chosen, choose) {
  $(id).replaceChildren(
    ...options.map(({ value, label, note }) => {
      const button = make('button', { type: 'button', textContent: label, onclick: () => choose(value) });
      if (note) button.append(make('small', { textContent: note }));
      button.setAttribute('aria-pressed', value === chosen);
      return button;
    }),
  );
}

const change = (part) => async (value) => {
  const { message } = await tell('session', { [part]: value });
  if (message) say(message);
  // The language stands at the beginning of the address, but for the root language.
  if (part === 'language') phone.src = value === 'en' ? '/' : `/${value}`;
  else restart();
};

function draw() {
  choices(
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
    change('player'),
  );
  $('letters').replaceChildren(
    ...state.letters.toReversed().map(({ to, text, code = '', link }) => {
      const content = link
        ? make('a', { href: link, target: '_blank', rel: 'noopener', textContent: text })
        : make('span', { textContent: text });
      return make('li', {}, make('span', { textContent: to }), content, make('b', { textContent: code }));
    }),
  );
  choices('languages', state.languages, state.language, change('language'));
  choices('layouts', state.layouts, state.layout, change('layout'));

  $('mirrors').replaceChildren(
    ...Object.entries(state.mirrors).map(([mirror, value]) => {
      const select = make(
        'select',
        { onchange: () => tell('mirror', { mirror: Number(mirror), state: select.value }) },
        ...['fine', 'silent', 'refusing', 'wrong'].map((name) => make('option', { textContent: name })),
      );
      select.value = value;
      select.dataset.state = value;
      return make('label', {}, `Mirror ${mirror}`, select);
    }),
  );

  $('faults').replaceChildren(
    ...state.faults.map(({ path, status, delay, isDone }) => {
      const answer = status === 0 ? (isDone ? 'loses the answer' : 'cut') : (status ?? '');
      const kind = delay === 'never' ? 'never answers' : `${answer} ${delay ? `after ${delay / 1000} s` : ''}`;
      return make('button', {
        type: 'button',
        title: 'Mend it',
        textContent: `${path} ${kind} ✕`,
        onclick: () => tell('faults', { path }),
      });
    }),
  );
}

function drawSituations() {
  const word = $('search').value.toLowerCase();
  const groups = new Map();
  state.situations.forEach(({ group, title, event = '', isOn }, index) => {
    if (!`${group} ${title} ${event}`.toLowerCase().includes(word)) return;
    const happen = async () => {
      const { message, path, restart: isNews } = await tell('situation', { index });
      say(message ?? title);
      if (path) phone.src = path;
      else if (isNews) restart();
    };
    const button = make('button', { type: 'button', title: event, textContent: title, onclick: happen });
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

function drawLog() {
  const last = state.log.at(-1)?.id ?? 0;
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
  const before = JSON.stringify({ ...state, log: 0 });
  state = await (await fetch('/console/state')).json();
  if (JSON.stringify({ ...state, log: 0 }) !== before) {
    draw();
    drawSituations();
  }
  drawLog();
}

$('restart').onclick = restart;
$('search').oninput = drawSituations;
$('fault').onsubmit = (event) => {
  event.preventDefault();
  const { path, seconds, kind, times } = Object.fromEntries(new FormData(event.target));
  tell('faults', { path, delay: seconds * 1000, times: times && 1, ...JSON.parse(kind) });
};

// On a low window the whole phone shrinks; to the app it keeps its size.
const scalePhone = () => document.body.style.setProperty('--scale', Math.min(1, (innerHeight - 96) / 868));
addEventListener('resize', scalePhone);
scalePhone();

// The language of the address counts, as on the site itself.
await refresh();
const named = state.languages.find(({ value }) => value === start.split(/[/?]/)[1]);
await tell('session', { language: named?.value ?? 'en' });
phone.src = start;

// A stopped server comes back by itself.
const watch = () =>
  refresh()
    .catch(() => {})
    .finally(() => setTimeout(watch, 1500));
watch();
