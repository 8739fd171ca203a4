import { spawn } from 'node:child_process';
import { setTimeout as sleep } from 'node:timers/promises';

/** Running commands. They have their own process groups, so a Ctrl-C doesn't reach them. */
const running = new Set();
let isExiting = false;

for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) {
  process.once(signal, async () => {
    isExiting = true;
    await Promise.all([...running].map(end));
    process.exit(130);
  });
}
process.once('exit', () => {
  for (const child of running) send(child, 'SIGKILL');
});

/**
 * Runs a command with its output on this terminal. Rejects if it fails or exceeds its time limit, so that a process that
 * hangs can't block everything.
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
      // While exiting, stays in the list, since other processes of its group may still be running.
      if (isExiting) return;
      running.delete(child);
      if (code === 0) return resolve();
      process.stderr.write(Buffer.concat(output));
      reject(new Error(`${command} ${args.join(' ')} ended with ${code ?? 'its time limit'}`));
    });
  });
}

/** Stops a command with SIGTERM, so that it can stop its own child processes, and kills it after five seconds. */
async function end(child) {
  send(child, 'SIGTERM');
  for (let turn = 0; turn < 100 && send(child, 0); turn += 1) await sleep(50);
  send(child, 'SIGKILL');
}

/** Sends a signal to the command's process group. Returns false if it has ended. */
function send(child, signal) {
  try {
    return process.platform === 'win32' ? child.kill(signal) : process.kill(-child.pid, signal);
  } catch {
    return false;
  }
}
