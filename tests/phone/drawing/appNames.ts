/*
 * Lets an expression use the app's exports by their bare names. The source files are searched once
 * for exported names, and a proxy then loads the right module when an expression first mentions a
 * name.
 */
import {readdirSync, readFileSync} from 'node:fs';
import path from 'node:path';
import {root} from '@/server/root';
import type {Phone} from '../Phone';

const FOLDERS = ['navigation', 'controllers', 'stores', 'model', 'core', 'constants', 'bridge', 'platform', 'src'];
const EXPORT = /^export (?:async )?(?:const|let|function|class|enum) (\w+)/gm;

function readNames() {
  const files = new Map<string, string>();
  for (const folder of FOLDERS) {
    for (const entry of readdirSync(path.join(root, folder), {recursive: true, withFileTypes: true})) {
      // Allows no second dot, which leaves out names like `a.test.ts` and `a.d.ts`.
      if (!entry.isFile() || !/^[^.]+\.tsx?$/.test(entry.name)) continue;
      const file = path.relative(root, path.join(entry.parentPath, entry.name));
      for (const [, name] of readFileSync(path.join(root, file), 'utf8').matchAll(EXPORT)) {
        // If two files export the same name, the one found first wins, so the order of `FOLDERS`
        // matters.
        if (!files.has(name)) files.set(name, file);
      }
    }
  }
  return files;
}

/** Returns a function that evaluates an expression inside the app. It can use all names that the app's files export. */
export function appScope(phone: Phone, given: Record<string, unknown>) {
  const files = readNames();
  const {globals} = phone.engine;
  // Given values come before exports. Names that `has` denies, such as `Promise`, fall through to
  // the engine's globals.
  const scope = new Proxy(given, {
    has: (_, name) => typeof name === 'string' && (name in given || files.has(name)),
    get(_, name) {
      if (typeof name !== 'string') return;
      return name in given ? given[name] : phone.engine.require(files.get(name) as string)[name];
    },
  });
  // Code made by `Function` is not in strict mode, which `with` requires.
  return (expression: string): Promise<unknown> =>
    globals.Function('scope', `with (scope) return (async () => (${expression}))()`)(scope);
}
