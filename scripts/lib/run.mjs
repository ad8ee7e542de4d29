import {spawn} from 'node:child_process';
import path from 'node:path';

export const root = path.resolve(import.meta.dirname, '../..');

const running = new Set();

/** Ends everything that was started here, children's children included. */
export function endAll(signal = 'SIGTERM') {
  for (const child of running) {
    try {
      process.kill(-child.pid, signal);
    } catch {
      // It has ended already.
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

/** Runs a command in the project's folder; resolves with its exit code and, unless it shares the terminal, its output. */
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

/** A tool that came with the packages. */
export const tool = name => path.join(root, 'node_modules', '.bin', name);
