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

test.each([
  {name: 'a new letter begins a thread', given: {}, id: null},
  {name: 'a reply stays in its thread', given: {data: {...data, replyToThread: thread}}, id: 'item'},
  {
    name: 'a reply stays there under a subject that was kept without its mark',
    given: {data: {...data, replyToThread: thread}, subject: 'Rain'},
    id: 'item',
  },
  {
    name: 'a reply about something else does not',
    given: {data: {...data, replyToThread: thread}, subject: 'Sun'},
    id: null,
  },
])('$name', ({given, id}) => {
  expect(messageOf({...email, ...given}).feedToReplyToId).toBe(id);
});

test('a letter waits for a time to come; one whose time has passed goes at once', () => {
  const later = new Date(Date.now() + HOUR_IN_MS);
  expect(messageOf({...email, scheduledToBeSent: later})).toMatchObject({
    scheduledAt: later.toISOString(),
    scheduledSendDate: later.getTime(),
  });
  const past = messageOf({...email, scheduledToBeSent: new Date(Date.now() - 1)});
  expect([past.scheduledAt, past.scheduledSendDate]).toEqual([undefined, undefined]);
});

test.each([
  ['Vor Ivu', 'Dear <input><input type="text">,', 'Dear VorVor,'],
  ['<img> x', 'Dear <input>,', 'Dear &lt;img&gt;,'],
  ['$& x', 'Dear <input>,', 'Dear $&amp;,'],
  ['Ann', 'Dear <input', 'Dear <input'],
  ['', 'Dear <input>,', 'Dear <input>,'],
])('"%s" is text in a template: %s', (name, html, shown) => {
  expect(ComposerController.replaceInputTags(html, {id: 'c', name})).toBe(shown);
});

test('words stay apart where a line of the text ended', () => {
  expect(ComposerController.getBodyForDisplay('<p>See you\nsoon</p>')).toBe('<p>See you soon</p>');
});

test('the built-in letter that declines an inquiry names client, member and business', () => {
  vi.spyOn(CompanyController, 'getConnectedCompanyName').mockReturnValue('Moss & Fern');
  rootStore.userStore.setUser({id: 'm', name: 'Mara Lind', isUserCompanyActivated: () => true});
  const shown = (name?: string) =>
    ComposerController.getBodyForDisplay(declineTemplate.html_body, name ? {id: 'c', name} : undefined);
  expect(shown('Ann Lee')).toMatch(/^<p>Hi Ann,.*<p>Mara Lind<br>Moss &amp; Fern<\/p>$/);
  expect(shown()).toMatch(/^<p>Hi there,/);
});
