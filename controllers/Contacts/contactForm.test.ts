/*
 * Checks the contact form against a test server, without drawing it: `formOf` catches the modal
 * that would open and hands its `onSubmit` to the test, which then saves as the form would. The
 * cases are a colleague's change in between, a response that gets lost, and a contact that belongs
 * to two companies.
 */
import {afterAll, beforeAll, expect, test, vi} from 'vitest';
import {signInMember, watchNotices} from '@/model/testing';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {personId} from '@/server/seed/contacts';
import {startForTests} from '@/server/testing';
import {editContact} from './contactForm';

let server: Awaited<ReturnType<typeof startForTests>>;
const notices = watchNotices();
beforeAll(async () => {
  server = await startForTests();
  await signInMember(server);
});
afterAll(() => server.close());

type Save = (contact: object) => Promise<unknown>;

/**
 * The path to `onSubmit` follows the layout that `interactWithUser` builds for a modal, so a
 * change of that layout must be repeated here.
 */
function formOf(openForm: () => unknown) {
  const open = vi.spyOn(NavigationAdapter, 'showModal').mockClear().mockResolvedValue(undefined);
  openForm();
  const {data} = open.mock.calls[0][0].stack.children[0].component.passProps as {data: {onSubmit: Save}};
  return data.onSubmit;
}

test('saving a note does not overwrite the phone number that a colleague has corrected meanwhile', async () => {
  const company = {companyName: 'Engines', websiteUrl: 'engines.example'};
  const found = {id: personId('June Abara'), fullName: 'June Abara', phoneNumber: '212 555 0100', company};
  const save = formOf(() => editContact(found));

  const colleague = await server.signIn('member');
  const corrected = {phone_number: '212 555 0199', company: {company_name: 'Analytical Engines'}};
  const {body} = await colleague.post('contact/', {_id: found.id, ...corrected});
  // The form still holds the old phone number and company name. Only the notes and the website
  // differ from `found`, so only they may be sent.
  await save({...found, notes: 'Prefers calls', company: {...company, websiteUrl: 'analytical.example'}});
  expect((await colleague.get(`contacts/${body._id}`)).body).toMatchObject({
    phone_number: '212 555 0199',
    notes: 'Prefers calls',
    company_name: 'Analytical Engines',
    website_url: 'analytical.example',
  });
});

test('a value that is changed back after a lost response is also changed back on the server', async () => {
  const found = {id: personId('June Abara'), fullName: 'June Abara', phoneNumber: '212 555 0100', company: {}};
  const save = formOf(() => editContact(found));
  // The server saves 0177, but its answer never arrives. For the app the save has failed, and
  // `found` still has 0100.
  await server.dropNext('contact/', {drop: 'afterwards'});
  await expect(save({...found, phoneNumber: '212 555 0177'})).rejects.toBeTruthy();
  // Compared with `found` alone, nothing has changed, and the server would keep 0177. The number
  // is sent because it differs from the earlier attempt.
  await save(found);
  const {body} = await (await server.signIn()).post('contact/', {_id: found.id});
  expect(body.user.phone_number).toBe('212 555 0100');
});

test('a member who renames a contact of two companies sees why that is not possible', async () => {
  const june = {id: personId('June Abara'), fullName: 'June Abara', email: 'june.abara@mail.example'};
  // Another company adds a contact with the same email address, so the person now belongs to both.
  await (await server.signIn('new')).post('contact/', {full_name: 'June', email: june.email});

  const save = formOf(() => editContact(june));
  await expect(save({...june, fullName: 'June Moss'})).rejects.toBeTruthy();
  expect(notices.texts().at(-1)).toContain('Another business has this contact too');
});
