/*
 * Checks the message that `messageOf` builds from a written email, and the HTML that
 * `ComposerController` prepares from a template. The message tests spread overrides over one
 * shared email, so each case shows only what differs. The HTML tests pass a client with a full
 * name and compare the finished text, including how special characters are escaped.
 */
import {expect, test, vi} from 'vitest';
import {CompanyController} from '@/model/controllers/CompanyController';
import {declineTemplate} from '@/model/controllers/company/declineTemplate';
import {rootStore} from '@/stores/rootStore';
import {AttachmentsObject} from './AttachmentsObject';
import {ComposerController} from './ComposerController';
import {messageOf} from './ComposerSendActions';

const data = {workspaceId: 'w', decisionType: 1};
const email = {html: '<div>Hi</div>', subject: 'RE: Rain', data, attachments: new AttachmentsObject()};
const thread = {fromReply: true, feedItemId: 'item', subject: 'RE: Rain'};
const HOUR_IN_MS = 3_600_000;

// Subjects are compared without their "Re:", so "RE: Rain" and "Rain" both count as "Rain", while
// "Sun" doesn't match. `toBe(null)` also requires null rather than undefined when there is no
// thread.
test.each([
  {name: 'a new email starts a thread', given: {}, id: null},
  {name: 'a reply stays in its thread', given: {data: {...data, replyToThread: thread}}, id: 'item'},
  {
    name: 'a reply stays in its thread if its subject has no "Re:"',
    given: {data: {...data, replyToThread: thread}, subject: 'Rain'},
    id: 'item',
  },
  {
    name: 'a reply with another subject starts a new thread',
    given: {data: {...data, replyToThread: thread}, subject: 'Sun'},
    id: null,
  },
])('$name', ({given, id}) => {
  expect(messageOf({...email, ...given}).feedToReplyToId).toBe(id);
});

test('an email with a future time is scheduled, and one with a past time is sent at once', () => {
  const later = new Date(Date.now() + HOUR_IN_MS);
  expect(messageOf({...email, scheduledToBeSent: later})).toMatchObject({
    scheduledAt: later.toISOString(),
    scheduledSendDate: later.getTime(),
  });
  // One millisecond is enough, because only a time strictly after the current one counts as
  // scheduled.
  const past = messageOf({...email, scheduledToBeSent: new Date(Date.now() - 1)});
  expect([past.scheduledAt, past.scheduledSendDate]).toEqual([undefined, undefined]);
});

// Only the first word of the name is inserted, once per tag, so two tags give "VorVor". The name
// "$&" would repeat the matched tag if it were used as a replacement pattern. An unclosed tag or
// an empty name leaves the template as it is.
test.each([
  ['Vor Ivu', 'Dear <input><input type="text">,', 'Dear VorVor,'],
  ['<img> x', 'Dear <input>,', 'Dear &lt;img&gt;,'],
  ['$& x', 'Dear <input>,', 'Dear $&amp;,'],
  ['Ann', 'Dear <input', 'Dear <input'],
  ['', 'Dear <input>,', 'Dear <input>,'],
])('the client’s name "%s" is inserted as text into the template %s', (name, html, shown) => {
  expect(ComposerController.replaceInputTags(html, {id: 'c', name})).toBe(shown);
});

test('a line break in the text becomes a space', () => {
  expect(ComposerController.getBodyForDisplay('<p>See you\nsoon</p>')).toBe('<p>See you soon</p>');
});

test('the built-in email that declines an inquiry has the names of the client, the member and the company', () => {
  vi.spyOn(CompanyController, 'getConnectedCompanyName').mockReturnValue('Moss & Fern');
  rootStore.userStore.setUser({id: 'm', name: 'Mara Lind', isUserCompanyActivated: () => true});
  const shown = (name?: string) =>
    ComposerController.getBodyForDisplay(declineTemplate.html_body, name ? {id: 'c', name} : undefined);
  // Without the `s` flag, `.*` doesn't match a line break, so the text has to come out as one
  // line.
  expect(shown('Ann Lee')).toMatch(/^<p>Hi Ann,.*<p>Mara Lind<br>Moss &amp; Fern<\/p>$/);
  expect(shown()).toMatch(/^<p>Hi there,/);
});
