/*
 * Checks that `approve` trims the address before handing it to the callback, while the title
 * arrives as entered.
 */
import {expect, test, vi} from 'vitest';
import {closeScreen} from './closeScreen';
import {EditLinkStore} from './EditLinkStore';

vi.mock('./closeScreen', {spy: true});
// Replaces the real implementation, so `approve` can run without closing a screen.
vi.mocked(closeScreen).mockResolvedValue(undefined);

test('a link is accepted without the space that the keyboard has added after it', () => {
  const store = new EditLinkStore();
  const setLink = vi.fn();
  store.setSetLinkAction(setLink);
  store.setTitle('My list');
  store.setUrl('example.com/list ');
  store.approve();
  expect(setLink).toHaveBeenCalledWith('example.com/list', 'My list');
});
