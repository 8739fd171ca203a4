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

/** Finds the browser for the tests: the one named by CHROMIUM, or an installed one. */
export function findChromium() {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  return places
    .flatMap((place) => [...names, 'Google Chrome', 'Chromium'].map((name) => join(place, name)))
    .find((path) => existsSync(path));
}

/** Returns the browser, and installs Chromium if there is none and the script may do so (root on Debian). */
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
