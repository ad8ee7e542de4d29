/*
 * Tests the sending of scheduled emails with real servers on a database in a temporary folder.
 * Between and during their runs, the test opens the same database file itself to write emails and
 * to read the outbox. One long scenario covers a server that stops halfway, a second one that
 * catches up, the check that repeats each minute, and the silence after closing.
 */
import {mkdtempSync, rmSync} from 'node:fs';
import {tmpdir} from 'node:os';
import path from 'node:path';
import {afterEach, beforeEach, expect, test, vi} from 'vitest';
import {instant} from './days';
import {feedItems, newFeedItem} from './records/feedItems';
import {outbox} from './records/outbox';
import {projects} from './records/projects';
import {personId} from './seed/contacts';
import {ids, projectId} from './seed/ids';
import {prepareDemo} from './seed/prepareDemo';
import {startServer} from './start';
import {Records} from './storage/Records';

let folder: string;
beforeEach(() => {
  folder = mkdtempSync(path.join(tmpdir(), 'quillnest-emails-'));
});
// Timers and mocks are restored here so that this also happens when the test fails halfway.
afterEach(() => {
  rmSync(folder, {recursive: true});
  vi.useRealTimers();
  vi.restoreAllMocks();
});

/** Opens the database, also while a server uses it. */
function withRecords<Result>(look: (records: Records) => Result) {
  const records = new Records(path.join(folder, 'quillnest.db'));
  try {
    // The callback has to finish its work synchronously, because the database is closed as soon as
    // it returns.
    return look(records);
  } finally {
    records.close();
  }
}

const email = (subject: string, scheduled_for: string, project = 'Petra & Milo', data = {}) =>
  newFeedItem(projectId(project), {
    type: 'workspace_email',
    sender_id: ids.owner,
    scheduled_for,
    feed_email_recipients: [{recipient_id: personId('Petra Novak'), recipient_email: ''}],
    data: {subject, html_body: '', ...data},
  });

const write = (...emails: ReturnType<typeof email>[]) =>
  withRecords(records => records.together(() => emails.forEach(one => void records.put(feedItems, one))));
const sent = () =>
  withRecords(records => records.all(outbox, {to: 'petra.novak@mail.example'}).map(({subject}) => subject));

test('emails that became due while the server was off are sent once and in order, and later ones within a minute', async () => {
  // Keeps the expected error out of the test output and records it for the checks below.
  const log = vi.spyOn(console, 'error').mockImplementation(() => {});
  withRecords(records => {
    prepareDemo(records, {projects: 0, isRemadeWhenStale: false});
    // Both projects are archived, but for different reasons: the email of the completed one must
    // still go out, that of the spam one must not.
    for (const [name, archived_reason] of Object.entries({'Hale Wedding': 'Completed', 'Rosewood Gala': 'Spam'})) {
      records.change(projects, projectId(name), {active_state: false, archived_reason});
    }
  });
  const many = Array.from({length: 200}, (_, index) => `Email ${index}`);
  const broken = {images: [null]};
  // Written out of order on purpose: the emails must leave by scheduled time, from 08:00 to 11:00.
  // "Long ago" is older than the week that is caught up on, and "Broken" fails while being sent
  // without holding up those after it.
  write(
    email('Long ago', instant(-8)),
    email('Called off', instant(-2), 'Rosewood Gala'),
    email('For a project that is gone', instant(-2), 'Nobody knows it'),
    email('Yesterday', instant(-1, '10:00')),
    email('Broken', instant(-1, '09:00'), 'Petra & Milo', broken),
    email('Still thank you', instant(-1, '08:00'), 'Hale Wedding'),
    ...many.map(subject => email(subject, instant(-1, '11:00'))),
    email('Not yet', instant(1)),
  );

  // The first server is closed before it has sent everything. The next one sends the rest.
  const options = {dataFolder: folder};
  await (await startServer(options)).close();
  // Proves that the first server left work for the second; otherwise the restart would test
  // nothing.
  const begun = sent().length;
  expect(begun).toBeLessThan(many.length);

  // The interval is faked before the server starts, because the server sets it up right away. The
  // clock and setImmediate stay real, so due times and the pauses between emails work as usual.
  vi.useFakeTimers({toFake: ['setInterval', 'clearInterval']});
  const {close} = await startServer(options);
  const all = ['Still thank you', 'Yesterday', ...many];
  // Comparing the whole list also reveals an email that both servers sent.
  await expect.poll(sent, {timeout: 20_000}).toEqual(all);

  const justNow = new Date(Date.now() - 1000).toISOString();
  write(email('Just now', justNow));
  vi.advanceTimersByTime(60_000);
  await expect.poll(sent).toEqual([...all, 'Just now']);
  // A single error over both servers shows that the broken email wasn't tried again.
  expect(log.mock.calls).toEqual([[expect.stringContaining('was not sent'), expect.any(Error)]]);

  await close();
  write(email('After the end', justNow));
  vi.advanceTimersByTime(60_000);
  // A timer that outlived the server would either send the last email or log an error about the
  // closed database, so both are checked.
  expect(log).toHaveBeenCalledTimes(1);
  expect(sent()).toHaveLength(all.length + 1);
});
