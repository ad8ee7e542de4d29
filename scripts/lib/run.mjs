import {spawn} from 'node:child_process';
import path from 'node:path';

export const root = path.resolve(import.meta.dirname, '../..');

const running = new Set();

/** Stops all processes that `run` has started, and their child processes. */
export function endAll(signal = 'SIGTERM') {
  for (const child of running) {
    try {
      process.kill(-child.pid, signal);
    } catch {
      // The process has already ended.
    }
  }
}

for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) {
  process.on(signal, () => {
    endAll(signal);
    process.exit(signal === 'SIGINT' ? 130 : 143);
  });
}
process.on('exit', () => endAll());

/** Runs a command. Resolves with its exit code and its output. With `isShown`, the output goes to the terminal. */
export function run(command, args, {env, cwd = root, isShown = false} = {}) {
  return new Promise((resolve, reject) => {
    const child = spawn(command, args, {
      cwd,
      env: {...process.env, ...env},
      stdio: isShown ? 'inherit' : ['ignore', 'pipe', 'pipe'],
      detached: true,
    });
    running.add(child);
    const output = [];
    child.stdout?.on('data', data => output.push(data));
    child.stderr?.on('data', data => output.push(data));
    child.on('error', reject);
    child.on('close', code => {
      running.delete(child);
      resolve({code: code ?? 1, output: Buffer.concat(output).toString()});
    });
  });
}

export const tool = name => path.join(root, 'node_modules', '.bin', name);
