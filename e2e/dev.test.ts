/*
 * Runs the development server on a temporary copy of the project and changes a source file while a
 * page is open. The copy is made before the test and removed after it. The test starts the server
 * as a child process, learns the address from its output, edits a text in the copy, and expects
 * the page to show it without losing what was typed. The process is stopped in a finally block,
 * even after a failure.
 */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { cpSync, mkdtempSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { createServer } from 'node:net';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { defaultTimeout, startPhone } from './phone';

const phone = startPhone();

/** Timeout for the bundler, which needs about a minute to compile the app for live reload. */
const BUILD_TIMEOUT = 15 * defaultTimeout();

/** A copy of the project, so that a cancelled test leaves no changed source file. */
const copy = mkdtempSync(join(tmpdir(), 'velmora-'));
/**
 * The filter compares whole paths relative to the project, so these names are skipped at the top
 * level only. A nested folder called `android` would be copied.
 */
const NOT_COPIED = ['node_modules', '.git', '.local', '.expo', 'dist', 'android', 'ios'];
beforeAll(() => {
  cpSync('.', copy, { recursive: true, filter: (path) => !NOT_COPIED.includes(path) });
  // Linking avoids copying the dependencies. Removing the copy later deletes the link, not the
  // folder it points to.
  symlinkSync(resolve('node_modules'), join(copy, 'node_modules'), 'junction');
});
afterAll(() => rmSync(copy, { recursive: true, force: true }));

async function freePort() {
  const server = createServer();
  const port = await new Promise<number>((resolve) =>
    server.listen(0, () => resolve((server.address() as { port: number }).port)),
  );
  // The port has to be released before it is returned, so that the bundler can listen on it.
  await new Promise((resolve) => server.close(resolve));
  return port;
}

/** Starts `npm run dev`, and returns the process and the address that it prints. */
async function startDev() {
  const bundler = String(await freePort());
  const dev = spawn(process.execPath, ['scripts/dev.mjs'], {
    cwd: copy,
    env: { ...process.env, NODE_ENV: 'development', PORT: '0', BUNDLER_PORT: bundler },
  });
  const address = await new Promise<string>((resolve, reject) => {
    let output = '';
    const read = (part: Buffer) => {
      // Output arrives in arbitrary pieces, so it is collected before matching. Both the address
      // and "Waiting on" must have appeared, in either order. If the process ends earlier, the
      // whole output becomes the error message.
      output += part;
      const [, found] = /ready: (\S+)/.exec(output) ?? [];
      if (found && output.includes('Waiting on')) resolve(found);
    };
    dev.stdout.on('data', read);
    dev.stderr.on('data', read);
    dev.once('close', () => reject(new Error(output)));
  });
  return { dev, address };
}

it(
  'shows a changed text on the open page of `npm run dev`, and keeps the form input',
  async () => {
    const { dev, address } = await startDev();
    try {
      const { page } = phone;
      await page.goto(`${address}/login`, { timeout: BUILD_TIMEOUT });
      const email = page.getByPlaceholder('Email');
      await email.fill('emma@', { timeout: BUILD_TIMEOUT });

      const texts = join(copy, 'src/_services/auth/authentication/messages.ts');
      writeFileSync(texts, readFileSync(texts, 'utf8').replace("t('Password reset')", "t('A changed text')"));
      await page.getByText('A changed text').waitFor();
      // A full reload would have emptied the field, so the kept value shows that the text was
      // replaced in the running page.
      expect(await email.inputValue()).toBe('emma@');
      expect(dev.exitCode).toBeNull();
    } finally {
      dev.kill();
      // A process that has already exited may have emitted "close" before, and waiting for it
      // would then hang.
      if (dev.exitCode === null) await once(dev, 'close');
    }
  },
  BUILD_TIMEOUT,
);
