import { spawn } from 'node:child_process';
import { setTimeout as sleep } from 'node:timers/promises';

/** The commands that run, in groups of their own, which a Ctrl-C here doesn't reach. */
const running = new Set();
let isLeaving = false;

for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) {
  process.once(signal, async () => {
    isLeaving = true;
    await Promise.all([...running].map(end));
    process.exit(130);
  });
}
process.once('exit', () => {
  for (const child of running) send(child, 'SIGKILL');
});

/**
 * Runs a command to its end, with its output on this terminal. Fails when it fails, and stops it when its time is up:
 * one open socket must not hold a whole run.
 */
export function run(command, args, { cwd, env = {}, minutes = 30, quiet = false } = {}) {
  return new Promise((resolve, reject) => {
    const child = spawn(command, args, {
      cwd,
      env: { ...process.env, ...env },
      stdio: ['ignore', quiet ? 'pipe' : 'inherit', quiet ? 'pipe' : 'inherit'],
      shell: process.platform === 'win32',
      detached: process.platform !== 'win32',
    });
    const output = [];
    child.stdout?.on('data', (part) => output.push(part));
    child.stderr?.on('data', (part) => output.push(part));

    const timer = setTimeout(() => end(child), minutes * 60_000);
    running.add(child);
    child.once('error', reject);
    child.once('close', (code) => {
      clearTimeout(timer);
      // Nothing follows, and others of its group may still be at work.
      if (isLeaving) return;
      running.delete(child);
      if (code === 0) return resolve();
      process.stderr.write(Buffer.concat(output));
      reject(new Error(`${command} ${args.join(' ')} ended with ${code ?? 'its time limit'}`));
    });
  });
}

/** Asks a command to stop, for it may have commands of its own to stop, and ends what is there after five seconds. */
async function end(child) {
  send(child, 'SIGTERM');
  for (let turn = 0; turn < 100 && send(child, 0); turn += 1) await sleep(50);
  send(child, 'SIGKILL');
}

/** To all of its group. Says whether there is anyone left. */
function send(child, signal) {
  try {
    return process.platform === 'win32' ? child.kill(signal) : process.kill(-child.pid, signal);
  } catch {
    return false;
  }
}
