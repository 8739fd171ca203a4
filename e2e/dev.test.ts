import { spawn } from 'node:child_process';
import { readFileSync, writeFileSync } from 'node:fs';
import { createServer } from 'node:net';
import { startPhone } from './phone';

const phone = startPhone();

/** The bundler compiles the app anew for live reload: a minute of work for one processor. */
const ROOM = 300_000;

const TEXTS = 'src/_services/auth/authentication/messages.ts';
const texts = readFileSync(TEXTS, 'utf8');
afterEach(() => writeFileSync(TEXTS, texts));

async function freePort() {
  const server = createServer();
  const port = await new Promise<number>((resolve) =>
    server.listen(0, () => resolve((server.address() as { port: number }).port)),
  );
  await new Promise((resolve) => server.close(resolve));
  return port;
}

/** `npm run dev`, and the address that it prints. */
async function startDev() {
  const bundler = String(await freePort());
  const dev = spawn(process.execPath, ['scripts/dev.mjs'], {
    env: { ...process.env, NODE_ENV: 'development', PORT: '0', BUNDLER_PORT: bundler },
  });
  const address = await new Promise<string>((resolve, reject) => {
    let output = '';
    const read = (part: Buffer) => {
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
  'shows a changed text on the open page of `npm run dev`, which keeps what was typed',
  async () => {
    const { dev, address } = await startDev();
    try {
      const { page } = phone;
      await page.goto(`${address}/login`, { timeout: ROOM });
      const email = page.getByPlaceholder('Email');
      await email.fill('emma@', { timeout: ROOM });

      writeFileSync(TEXTS, texts.replace("t('Password reset')", "t('A changed text')"));
      await page.getByText('A changed text').waitFor();
      expect(await email.inputValue()).toBe('emma@');
      expect(dev.exitCode).toBeNull();
    } finally {
      dev.kill();
    }
  },
  ROOM,
);
