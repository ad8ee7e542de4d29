/*
 * Checks where a phone opens each kind of link. A spied modal, a list of externally opened
 * addresses and a spied error notice stand for the three outcomes.
 */
import {beforeEach, expect, test, vi} from 'vitest';
import {NetworkController} from '@/core/NetworkController';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {notices} from '@/navigation/notices';
import {openedURLs} from '@/platform/links/index.node';
import {openLink} from './openLink';

vi.mock('@/platform/webView/abilities', () => ({SENDS_HEADERS: true, SHOWS_ANY_PAGE: true})); // as a phone

const showModal = vi.spyOn(NavigationAdapter, 'showModal').mockResolvedValue();
const showError = vi.spyOn(notices, 'error');

beforeEach(() => {
  vi.clearAllMocks();
  // The array is shared with the platform module, so it is emptied in place.
  openedURLs.length = 0;
});

test.each([
  {address: 'https://venue.example/plan', place: 'in the app'},
  {address: 'http://venue.example/plan', place: 'outside'}, // phones don't load other sites without HTTPS
  {address: `${NetworkController.getQNUrl()}/terms`, place: 'in the app'},
  {address: 'https://venue.example/menu.docx?dl=1', place: 'outside'},
  {address: 'https://venue.example/files/17', kind: 'file' as const, place: 'outside'},
  {address: 'mailto:ada@venue.example', place: 'outside'},
  {address: 'quillnest://projects', place: 'nowhere'},
  {address: 'https://', kind: 'file' as const, place: 'nowhere'},
])('a phone opens $address $place', async ({address, kind, place}) => {
  await openLink(address, kind);
  // Checking all three outcomes in each row shows that a link opens in one place only.
  expect(showModal).toHaveBeenCalledTimes(place === 'in the app' ? 1 : 0);
  expect(openedURLs).toEqual(place === 'outside' ? [address] : []);
  expect(showError).toHaveBeenCalledTimes(place === 'nowhere' ? 1 : 0);
});
