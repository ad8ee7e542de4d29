import path from 'node:path';
import {pathToFileURL} from 'node:url';
import {afterEach, expect, test} from 'vitest';
import {root} from '@/service/root';
import {DEMO_PASSWORD, demoEmail} from '@/service/seed/demoSignIn';
import {startForTests} from '@/service/testing';
import {Member} from './Member';
import {Phone} from './Phone';

const PHOTO = {
  uri: pathToFileURL(path.join(root, 'src/assets/icon.png')).href,
  fileName: 'veil.png',
  mimeType: 'image/png',
  width: 1024,
  height: 1024,
};

let phone: Phone;
afterEach(() => phone?.stop());

test('a member goes through a day with the app as Android runs it', async () => {
  const service = await startForTests();
  phone = new Phone();
  const member = new Member(phone);
  await phone.start({serverUrl: service.url});
  await member.signIn(demoEmail('owner'), DEMO_PASSWORD);

  const project = await member.sees('Hollis & June');
  expect(phone.window.placeOf(project).top).toBeLessThan(400); // nothing unseen takes the upper half
  await member.tap('Hollis & June');

  await member.tap('Wedding collection');
  await member.onPage('text=View contract');
  member.back();

  await member.tap('DETAILS');
  await member.tap("We think you're free");
  await member.tap('Open Quillnest calendar');
  await member.sees('February 2027');
  member.back();

  await member.tap('Project menu');
  await member.tap('Edit project details');
  await member.tap('End date');
  await member.answer(new Date(2027, 1, 8));
  await member.tap('SAVE');
  await member.sees(/^To Mon, Feb 8, 2027/);

  await member.tap('Send email');
  await (await member.onPage('role=textbox')).pressSequentially('See you at noon');
  await member.type('Subject', 'The plan');
  await member.tap('SEND');
  await member.sees('Message sent');
  member.back();

  await member.tap('Tools');
  await member.tap('Library');
  await member.tap('Upload to my library');
  phone.photos.push(PHOTO);
  await member.tap('Existing photo from device');
  await member.tap('Done');
  await member.sees('Image 1');
  member.back();

  await member.tap('Settings');
  await member.tap('Log out');
  await member.answer('Log Out');
  await member.sees('Log in');

  expect(phone.faults).toEqual([]);
  await service.close();
});
