import {afterAll, afterEach, beforeAll, expect, test} from 'vitest';
import {DEMO_PASSWORD, demoEmail} from '@/service/seed/demoSignIn';
import {startForTests} from '@/service/testing';
import {Member} from './Member';
import {Phone} from './Phone';
import {BARS, KEYBOARD_HEIGHT, WINDOW} from './window/measures';

let service: Awaited<ReturnType<typeof startForTests>>;
let phone: Phone;
let member: Member;

beforeAll(async () => {
  service = await startForTests();
});
afterEach(() => phone.stop());
afterAll(() => service.close());

async function start() {
  phone = new Phone();
  member = new Member(phone);
  await phone.start({serverUrl: service.url});
}

/** Neither a bar of the system's nor the keyboard lies over it. */
async function expectFree(name: string) {
  const view = await member.sees(name);
  await member.rests();
  const {top, height} = phone.window.placeOf(view);
  const isTyping = phone.window.focused !== undefined;
  expect(top, name).toBeGreaterThanOrEqual(BARS.top);
  expect(top + height, name).toBeLessThanOrEqual(WINDOW.height - BARS.bottom - (isTyping ? KEYBOARD_HEIGHT : 0));
}

test('what stands at the edges of a screen lies beside the bars of the phone, and answers the first tap', async () => {
  await start();
  await member.signIn(demoEmail('owner'), DEMO_PASSWORD);

  await member.tap('Hollis & June');
  await expectFree('Create...');
  await member.tap('Project menu');
  await expectFree('Delete this workspace');
  member.back();

  await member.tap('Send email');
  await expectFree('Attach');
  member.back(); // puts the keyboard away
  await expectFree('Attach');
  member.back();
  await member.sees('Create...');
  member.back();

  await member.tap('Tools');
  await expectFree('Tools');
  await member.tap('Contacts');
  await member.tap('New contact');
  await member.tap('Business details (optional)');
  await member.tap('Company type');
  await member.type('Search company types', 'flo');
  await member.tap('Floral Design'); // while the keyboard is open
  await member.sees('Company type, Floral Design');
  expect(phone.faults).toEqual([]);
});

test('a new member can go on from a page whose keyboard is open', async () => {
  await start();
  for (const answer of ['Let’s get started', 'Invoice & payments', 'Photographer', 'Reddit']) {
    await member.tap(answer);
    await member.rests(500, 500); // taps that follow each other faster count as one
  }
  await expectFree('Next');
});
