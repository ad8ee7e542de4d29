/*
 * These tests emit incoming URLs and check what the controller leaves in the shared
 * deepLinkingStore. The controller is initialised once for all tests, while the stored link is
 * cleared before each of them, so a defined value comes from the current test.
 */
import {beforeAll, beforeEach, expect, test, vi} from 'vitest';
import {incomingURLs} from '@/platform/links/index.node';
import {rootStore} from '@/stores/rootStore';
import {QNAppsflyerController} from './QNAppsflyerController';

const {deepLinkingStore} = rootStore;

beforeAll(async () => {
  await QNAppsflyerController.initAppsflyer();
});
beforeEach(() => deepLinkingStore.setDeepLinkData(undefined));

const LINK = 'https://go.quillnest.example/x?pid=newsletter&c=spring';

test('a marketing link is stored until a screen can open it', async () => {
  // The umlaut and the ß take two bytes each in UTF-8, so this text fails if the decoder treats
  // each byte as a character.
  const metaData = Buffer.from('{"greeting": "Grüße"}').toString('base64');
  incomingURLs.emit(`${LINK}&deep_link_value=app%2Fflows&metaData=${encodeURIComponent(metaData)}`);
  await vi.waitFor(() => expect(deepLinkingStore.deepLinkData).toBeDefined());
  expect(deepLinkingStore.deepLinkData).toMatchObject({
    url: expect.stringMatching(/^https?:\/\/[^/]+\/app\/flows$/),
    useDirectHandling: true,
    appsFlyerProps: {media_source: 'newsletter', campaign: 'spring', metaData: {greeting: 'Grüße'}},
  });
});

test('ignores a damaged link and a link without a destination', async () => {
  // The decoded value starts with a brace, which `atob` rejects, so this link must not reach the
  // store.
  incomingURLs.emit(`${LINK}&deep_link_value=x&metaData=%7Bno-base64`);
  incomingURLs.emit(LINK);
  incomingURLs.emit('https://elsewhere.example/');
  incomingURLs.emit(`${LINK}&deep_link_value=last`);
  await vi.waitFor(() => expect(deepLinkingStore.deepLinkData).toBeDefined());
  expect(deepLinkingStore.deepLinkData?.url).toMatch(/last$/);
});

test('a link that redirects through a click counter opens its destination', async () => {
  const behind = `${LINK}&deep_link_value=app%2Fflows`;
  // A constructed Response has an empty, read-only `url`. Defining the property makes the fetch
  // look as if it had followed the redirects to the destination.
  vi.spyOn(globalThis, 'fetch').mockResolvedValueOnce(Object.defineProperty(new Response(), 'url', {value: behind}));
  incomingURLs.emit('https://news.quillnest.example/c/1');
  await vi.waitFor(() => expect(deepLinkingStore.deepLinkData?.url).toMatch(/app\/flows$/));
});
