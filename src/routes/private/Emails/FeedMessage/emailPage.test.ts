/*
 * Tests the HTML of the email page as a string, without a browser: the header's recipients and
 * date, the escaping of names and of the letter, and the attachments with their tap handlers.
 * `present` renders a page around a faked project, and the tests search the result with patterns.
 */
import {beforeEach, expect, test, vi} from 'vitest';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import type {NonRealmWorkspace} from '@/model/entities/NonRealmWorkspace';
import {generateHtmlToPresent, getAttachmentsHtml, type ShownEmail} from './emailPage';

// Short names in place of real image addresses make the icons easy to find in the HTML.
vi.mock('./emailIcons', () => ({emailIcons: {clock: 'clock'}, fileKindIcons: {invoice: 'invoice.svg'}}));

const HOUR = 60 * 60 * 1000;

/**
 * The fake has just the one method that the line of recipients calls, hence the cast through
 * `unknown`.
 */
function present(email: Partial<ShownEmail> = {}, firstNames: string[] = []) {
  const others = firstNames.map(name => ({getUserFirstName: () => name}));
  const project = {getWorkspaceMemberExclusive: () => others} as unknown as NonRealmWorkspace;
  vi.spyOn(WorkspaceController, 'getWorkspaceById').mockReturnValue(project);
  return generateHtmlToPresent({workspaceId: 'w', userId: 'u', feedItemId: 'f', isScheduled: false, ...email});
}

// Removes the spy that `present` sets. `void` keeps the hook from returning a value.
beforeEach(() => void vi.restoreAllMocks());

// Covers both sides of the limit of three names: five people give three names and "+2", while
// exactly three give no suffix.
test.each([
  {names: ['Ada', 'Bo', 'Cy', 'Di', 'Ed'], line: 'To Ada, Bo, Cy... +2'},
  {names: ['Ada', 'Bo', 'Cy'], line: 'To Ada, Bo, Cy'},
  {names: [], line: 'To '},
])('an email to $names shows $line', ({names, line}) => {
  expect(present({}, names)).toContain(`<span class="email-header--title">${line}</span>`);
});

test('an old or a scheduled email shows its date, and a new one its time', () => {
  const on = (dateInput: Date, isScheduled = false) =>
    present({dateInput, isScheduled})
      .match(/header--time">(?:<img[^>]*alt="(\w+)"[^>]*>)?([^<]*)</)
      ?.slice(1);
  const twoDaysAgo = new Date(Date.now() - 48 * HOUR);
  // The month is in capitals here, unlike in the scheduled date below, because older emails use
  // another format.
  expect(on(twoDaysAgo)?.[1]).toMatch(/^[A-Z]{3} \d\d$/);
  expect(on(new Date(Date.now() - HOUR))?.[1]).toMatch(/^\d{1,2}:\d\d [AP]M$/);
  expect(on(new Date(2030, 2, 5, 8), true)).toEqual(['clock', 'Mar 05']);
});

test("HTML in names and subjects is shown as text, and scripts in an email don't run", () => {
  const attack = '<img src=x onerror=alert(1)>';
  // The four places are the subject, the avatar's address, the sender's name and the recipient's
  // first name.
  const page = present(
    {username: attack, subject: attack, userImageUrl: `"${attack}`, htmlBody: `<p>Hi</p>${attack}`},
    [attack],
  );
  expect(page.match(/onerror/g)).toHaveLength(4); // in names and subject, as text, but not in the email's body
  expect(page).not.toContain('<img src=x onerror');
  expect(page).toContain('data-letter="&lt;p&gt;Hi&lt;/p&gt;&lt;img src=&quot;x&quot;&gt;"');
});

test('an attachment shows its name and type, and a tap on it reports its ID and URL', () => {
  const html = getAttachmentsHtml([
    {type: 'file', data: {id: '1', fileType: 'pdf', name: `It's "1"`, url: `https://x.example/'"><script>`}},
    {type: 'image', data: {id: '2', cloudinryImageUrl: 'https://x.example/w_24,f_heic/2', fullImageUrl: 'whole'}},
    {type: 'qnFile', data: {id: '3', type: 'invoice', name: 'Invoice 3'}},
  ]);
  expect(html).not.toContain('<script>');
  // Does what a browser does with the attribute: decodes the entities, then runs the script, here
  // with a mock as `tell`.
  const told = [...html.matchAll(/onclick="([^"]*)"/g)].map(([, script]) => {
    const tell = vi.fn();
    const plain = script
      .replace(/&quot;/g, '"')
      .replace(/&#39;/g, "'")
      .replace(/&lt;/g, '<')
      .replace(/&gt;/g, '>');
    new Function('tell', plain)(tell);
    return tell.mock.lastCall;
  });
  // The first item reports 'file' and not 'pdf', because `data.fileType` is only shown as text.
  expect(told).toEqual([
    ['tap_on_item', {attachmentType: 'file', fileType: 'file', id: '1', url: `https://x.example/'"><script>`}],
    ['tap_on_item', {attachmentType: 'image', fileType: 'image', id: '2', url: 'whole'}],
    ['tap_on_item', {attachmentType: 'qnFile', fileType: 'invoice', id: '3', url: ''}],
  ]);
  expect(html).toContain('src="https://x.example/w_24/2"');
  expect(html).toContain('>image</span>');
  expect(html).toContain('src="invoice.svg"');
});
