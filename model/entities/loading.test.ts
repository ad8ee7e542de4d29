import {readdirSync} from 'node:fs';
import path from 'node:path';
import {expect, test, vi} from 'vitest';

const folder = import.meta.dirname;
const parts = readdirSync(folder).filter(name => /^(?!NonRealm).*(?<!\.test)\.ts$/.test(name));

/** Entity files import each other in circles, so the first one gets others that haven't run completely. */
test.each(parts)('%s can be imported before all other entities', async name => {
  vi.resetModules();
  await expect(import(/* @vite-ignore */ path.join(folder, name))).resolves.toBeDefined();
});
