import { spawn } from 'node:child_process';

/**
 * Runs a command to its end, with its output on this terminal. Fails when it fails, and stops it when its time is up:
 * one open socket must not hold a whole run.
 */
export function run(command, args, { cwd, env = {}, minutes = 10, quiet = false } = {}) {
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

    const stop = () => (process.platform === 'win32' ? child.kill() : process.kill(-child.pid, 'SIGKILL'));
    const timer = setTimeout(stop, minutes * 60_000);
    process.once('exit', stopQuietly);
    child.once('error', reject);
    child.once('close', (code) => {
      clearTimeout(timer);
      process.off('exit', stopQuietly);
      if (code === 0) return resolve();
      process.stderr.write(Buffer.concat(output));
      reject(new Error(`${command} ${args.join(' ')} ended with ${code ?? 'its time limit'}`));
    });

    function stopQuietly() {
      try {
        stop();
      } catch {
        // It has ended by itself.
      }
    }
  });
}
