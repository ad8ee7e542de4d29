import {expect, test, vi} from 'vitest';
import {EditLinkStore} from './EditLinkStore';

test('a link is taken with the blank that a keyboard has put behind it', () => {
  const store = new EditLinkStore();
  const setLink = vi.fn();
  store.setSetLinkAction(setLink);
  store.setTitle('My list');
  store.setUrl('example.com/list ');
  store.approve();
  expect(setLink).toHaveBeenCalledWith('example.com/list', 'My list');
});
