/*
 * Serves a small web folder from the temporary directory and checks compression, caching and the
 * paths that must give 404. The tests share the folder, but `index.html` is written anew before
 * each one, so a test may change it.
 */
import {mkdirSync, mkdtempSync, rmSync, writeFileSync} from 'node:fs';
import {tmpdir} from 'node:os';
import path from 'node:path';
import {afterAll, beforeAll, beforeEach, expect, test} from 'vitest';
import {startForTests} from '../testing';

const folder = mkdtempSync(path.join(tmpdir(), 'quillnest-web-'));
const webFolder = path.join(folder, 'web');
/**
 * The 32 hex digits after the hyphen count as a content hash, which needs at least 16, so this
 * file gets the `immutable` header.
 */
const script = '_expo/static/js/web/entry-0123456789abcdef0123456789abcdef.js';

let server: Awaited<ReturnType<typeof startForTests>>;
beforeAll(async () => {
  mkdirSync(path.join(webFolder, path.dirname(script)), {recursive: true});
  writeFileSync(path.join(webFolder, script), 'console.log("nest");'.repeat(50));
  // Lies beside the web folder, so a path that climbed out of it would find a real file.
  writeFileSync(path.join(folder, 'secret.txt'), 'secret');
  server = await startForTests({webFolder});
});
beforeEach(() => writeFileSync(path.join(webFolder, 'index.html'), '<title>Quillnest</title>'));
afterAll(async () => {
  await server.close();
  rmSync(folder, {recursive: true});
});

test('browsers get compressed scripts and cache them forever, and check the page for changes each time', async () => {
  for (const encoding of ['br', 'gzip']) {
    const response = await fetch(`${server.url}/${script}`, {headers: {'Accept-Encoding': encoding}});
    expect(await response.text()).toContain('nest');
    expect(response.headers.get('Content-Encoding')).toBe(encoding);
    expect(response.headers.get('Cache-Control')).toContain('immutable');
  }

  const page = await server.get('/projects/whatever');
  expect([page.body, page.headers.get('Cache-Control')]).toEqual(['<title>Quillnest</title>', 'no-cache']);
});

test('a rebuilt page replaces the compressed one', async () => {
  expect((await server.get('/')).body).toBe('<title>Quillnest</title>');
  // A packed copy is used only while it is newer than its original, so this write makes the next
  // request read the page again.
  writeFileSync(path.join(webFolder, 'index.html'), '<title>New</title>');
  expect((await server.get('/')).body).toBe('<title>New</title>');
});

test.each([
  '/missing.js',
  '/..%2fsecret.txt',
  '/%2e%2e/secret.txt',
  '/secret%00.txt',
  `/${'long'.repeat(99)}.js`,
  '/api/v2/nothing',
])('%s is not found', async name => {
  expect((await server.get(name)).status).toBe(404);
});
