/*
 * Checks how `updateNotification` treats known and unknown ids, and that `reset` restores the
 * tab's initial data.
 */
import {expect, test} from 'vitest';
import {NotificationsStore} from './NotificationsStore';
import {reset} from './reset';

const held = {id: 'n1', message: 'Paid', dataProps: {fileId: 'f1', amount: 10} as Record<string, unknown>};

// `flags` are the arguments `addIfMissing` and `merge`; an empty list tests the defaults. In the
// merged case the undefined message leaves "Paid" in place, and `dataProps` is merged by field:
// `amount` goes from 10 to 20 and `fileId` stays.
test.each([
  {name: 'replaced', item: {id: 'n1', message: 'Seen', dataProps: {}}, flags: [], list: [{id: 'n1', message: 'Seen'}]},
  {
    name: 'merged',
    item: {id: 'n1', message: undefined, dataProps: {amount: 20}},
    flags: [false, true],
    list: [{id: 'n1', message: 'Paid', dataProps: {fileId: 'f1', amount: 20}}],
  },
  {name: 'put first', item: {id: 'n2', dataProps: {}}, flags: [true], list: [{id: 'n2'}, held]},
  {name: 'left out', item: {id: 'n2', dataProps: {}}, flags: [false], list: [held]},
])('a notification is $name', ({item, flags, list}) => {
  const store = new NotificationsStore();
  store.setNotificationsTabData({listViewData: [held], title: 'Studio'});
  store.updateNotification(item, ...(flags as [boolean, boolean]));
  expect(store.notificationsTabData).toMatchObject({title: 'Studio', listViewData: list});

  reset(store);
  expect(store.notificationsTabData).toMatchObject({title: '', listViewData: [], status: 'loading'});
});
