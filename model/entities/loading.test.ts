import {readdirSync} from 'node:fs';
import path from 'node:path';
import {expect, test, vi} from 'vitest';

const folder = import.meta.dirname;
const parts = readdirSync(folder).filter(name => /^(?!NonRealm).*(?<!\.test)\.ts$/.test(name));

/** Kinds refer to each other in circles, so the one that is loaded first meets others half made. */
test.each(parts)('%s can be the first to be loaded', async name => {
  vi.resetModules();
  await expect(import(/* @vite-ignore */ path.join(folder, name))).resolves.toBeDefined();
});
