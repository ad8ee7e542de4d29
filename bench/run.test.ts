import {spawnSync} from 'node:child_process';
import {expect, test} from 'vitest';

test('a developer who names an unknown benchmark gets the list of all benchmarks', () => {
  const {status, stderr} = spawnSync(process.execPath, ['--import', 'tsx', 'bench/run.ts', 'calendar', 'startUp'], {
    encoding: 'utf8',
  });
  expect(stderr).toMatch(/"startUp".* start, .*calendar/);
  expect(status).toBe(1);
}, 120_000); // starting Node can take long on a busy computer
