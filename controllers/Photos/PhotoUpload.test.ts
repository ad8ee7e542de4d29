/*
 * Uploads a photo through the test server to check that the upload copes with API keys that are
 * missing at first.
 */
import {afterAll, beforeAll, expect, test} from 'vitest';
import {ApiKeys} from '@/core/ApiKeys';
import {startForTests} from '@/server/testing';
import {rootStore} from '@/stores/rootStore';
import {PhotoUpload} from './PhotoUpload';
import {testPhoto} from './testing';

let server: Awaited<ReturnType<typeof startForTests>>;
beforeAll(async () => {
  server = await startForTests();
  await server.connectApp();
});
afterAll(() => server.close());

test("API keys that didn't load at the start are loaded before the first upload", async () => {
  // The failed configuration request leaves the key store unset, so the upload below can succeed
  // only if send loads the keys itself.
  await server.failNext('/outside/remote_config');
  await ApiKeys.updateAPIKeys();
  expect(rootStore.apiKeyStore.isSet).toBe(false);
  const upload = new PhotoUpload(testPhoto(), 'company', () => {});
  await expect(upload.send()).resolves.toMatchObject({filename: 'Our venue.png', width: 450});
});
