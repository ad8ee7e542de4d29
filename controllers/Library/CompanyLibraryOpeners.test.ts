/*
 * Checks that `openFile` hands a web address without a file extension to the platform's links
 * unchanged, with the web view's abilities mocked.
 */
import {expect, test, vi} from 'vitest';
import {openedURLs} from '@/platform/links/index.node';
import {openFile} from './CompanyLibraryOpeners';

vi.mock('@/platform/webView/abilities', () => ({SENDS_HEADERS: true, SHOWS_ANY_PAGE: true})); // as on a phone

test('a file whose URL has no extension opens outside of the app', async () => {
  const url = 'https://files.example/17';
  await openFile({url});
  expect(openedURLs).toEqual([url]);
});
