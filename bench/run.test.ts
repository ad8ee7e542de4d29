import {spawnSync} from 'node:child_process';
import {expect, test} from 'vitest';

test('who asks for a measure that there is none of reads which there are', () => {
  const {status, stderr} = spawnSync(process.execPath, ['--import', 'tsx', 'bench/run.ts', 'calendar', 'startUp'], {
    encoding: 'utf8',
  });
  expect(stderr).toMatch(/"startUp".* start, .*calendar/);
  expect(status).toBe(1);
}, 120_000); // starting Node can take long on a busy computer
