import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { run } from './run.mjs';

const names = [
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
  'chrome',
  'chrome.exe',
  'msedge',
];
const places = [
  ...(process.env.PATH ?? '').split(delimiter),
  '/usr/bin',
  '/snap/bin',
  '/Applications/Google Chrome.app/Contents/MacOS',
  '/Applications/Chromium.app/Contents/MacOS',
  'C:\\Program Files\\Google\\Chrome\\Application',
  'C:\\Program Files (x86)\\Microsoft\\Edge\\Application',
];

/** The browser of the tests: the setting CHROMIUM, or one that is on this machine. */
export function findChromium() {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  return places
    .flatMap((place) => [...names, 'Google Chrome', 'Chromium'].map((name) => join(place, name)))
    .find((path) => existsSync(path));
}

/** Where the set-up may install packages (as root on Debian), a missing browser is installed. */
export async function ensureChromium() {
  if (!findChromium() && process.getuid?.() === 0 && existsSync('/etc/debian_version')) {
    console.log('Installing Chromium …');
    await run('apt-get', ['update', '-qq'], { quiet: true });
    await run('apt-get', ['install', '-qq', '-y', 'chromium'], {
      quiet: true,
      env: { DEBIAN_FRONTEND: 'noninteractive' },
    });
  }
  const found = findChromium();
  if (!found) throw new Error('The browser tests need Chromium or Chrome: install one, or name it in CHROMIUM.');
  return found;
}
