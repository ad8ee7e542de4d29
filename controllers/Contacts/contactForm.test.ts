import {afterAll, beforeAll, expect, test, vi} from 'vitest';
import {signInMember, watchNotices} from '@/model/testing';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {personId} from '@/service/seed/contacts';
import {startForTests} from '@/service/testing';
import {editContact} from './contactForm';

let service: Awaited<ReturnType<typeof startForTests>>;
const notices = watchNotices();
beforeAll(async () => {
  service = await startForTests();
  await signInMember(service);
});
afterAll(() => service.close());

test('who renames somebody whom another business knows, too, reads why that cannot be', async () => {
  const june = {id: personId('June Abara'), fullName: 'June Abara', email: 'june.abara@mail.example'};
  await (await service.signIn('new')).post('contact/', {full_name: 'June', email: june.email});

  const open = vi.spyOn(NavigationAdapter, 'showModal').mockResolvedValue(undefined);
  void editContact(june);
  const {data} = open.mock.calls[0][0].stack.children[0].component.passProps as {
    data: {onSubmit(contact: object): Promise<unknown>};
  };
  await expect(data.onSubmit({...june, fullName: 'June Moss'})).rejects.toBeTruthy();
  expect(notices.texts().at(-1)).toContain('Another business knows this person, too');
});
