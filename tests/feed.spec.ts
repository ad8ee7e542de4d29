/*
 * Checks the message feed of one seeded project: how emails are shown, how scheduled ones are
 * cancelled or changed, and which ones are reported as seen. The tests prepare data through the
 * server fixture, act in the page, and where the screen isn't enough read back the outbox or the
 * recorded requests. Data written before openFeed is there when the feed loads, while data written
 * after it arrives under the member's eyes. Failures are queued directly before the tap whose
 * requests they should hit.
 */
import type {Page} from '@playwright/test';
import {ids} from '@/server/seed/ids';
import {projectId} from '@/server/seed/projects';
import {smartFileId} from '@/server/seed/smartFiles';
import {button, expect, field, picture, signIn, type TestServer, test} from './support/app';

const PROJECT = 'Hollis & June';

/**
 * Returns only once a known email is shown, so that callers can scroll and measure at once.
 */
async function openFeed(page: Page) {
  await signIn(page);
  await page.getByText(PROJECT).click();
  await page.getByText('Rain plan for the ceremony').waitFor();
}

/**
 * Turns the wheel by one step per attempt until the text is rendered, and a negative step goes up.
 * isVisible also holds for text outside the window, so the result is not necessarily in view. Text
 * that is rendered from the start causes no scrolling.
 */
async function scrollTo(page: Page, text: string, step = 400) {
  const place = page.getByText(text, {exact: true}).first();
  // The wheel acts on what lies under the pointer, so the pointer must be over the list first.
  await page.mouse.move(195, 500);
  await expect(async () => {
    if (!(await place.isVisible())) await page.mouse.wheel(0, step);
    expect(await place.isVisible()).toBe(true);
  }).toPass({intervals: [100]});
  return place;
}

async function writeAs(server: TestServer, member: string, subject: string, html_body: string) {
  const {post} = await server.signIn(member);
  await post(`workspaces/${projectId(PROJECT)}/message`, {subject, html_body});
}

test('an email from a stranger shows its text and runs no scripts', async ({page, context, server}) => {
  // Set on the context rather than the page, because the link opens in a popup, whose first
  // request a route of the page wouldn't catch.
  await context.route('https://photos.example/**', route => route.fulfill({body: 'Photos'}));
  const attack = 'document.title = "changed"';
  // The style rule would hide the email, or even the whole page, if it were applied, so seeing
  // "The end" shows that it has no effect. The 20,000 line breaks make the body very long before
  // that last paragraph.
  await writeAs(
    server,
    'member',
    'An offer',
    `<p>Read <a href="javascript:${attack}">this</a> or <a href="https://photos.example/?a=1&amp;b=2">that</a>.</p>
     <script>${attack}</script><img src="x" onerror='${attack}'><style>* {display: none}</style>${'<br>&nbsp;'.repeat(20_000)}<p>The end</p>`,
  );
  await openFeed(page);
  await expect(page.getByText('The end')).toBeVisible();

  await page.getByRole('link', {name: 'this'}).click();
  await expect(page.getByText('This link can’t be opened')).toBeVisible();
  // The wait and the click start together, as the popup may open before the click has returned.
  // The email's "&amp;" must arrive in the address as a plain "&".
  const [popup] = await Promise.all([page.waitForEvent('popup'), page.getByRole('link', {name: 'that'}).click()]);
  await expect(popup).toHaveURL('https://photos.example/?a=1&b=2');
  // Without an opener, the opened page has no handle on the app's window.
  expect(await popup.evaluate(() => opener)).toBeNull();
  // A script that ran would have set the title to "changed".
  await expect(page).toHaveTitle('Quillnest');
});

test("a member cancels a scheduled email, and an email that arrives in the meantime doesn't move the list", async ({
  page,
  server,
}) => {
  await openFeed(page);
  await scrollTo(page, 'Family pictures');
  const reading = page.getByText('The dress is here');
  // Gives the distance from the top of the window, or 0 while the email isn't rendered.
  const placeInView = async () => (await reading.boundingBox())?.y ?? 0;
  await reading.evaluate(element => element.scrollIntoView()); // the new email appears above it
  await writeAs(server, 'member', 'From Ines', '<p>I am on my way.</p>');

  await button(page, 'DELETE: Two days to go').click();
  await button(page, 'Yes, remove scheduled send').click({trial: true}); // by then, the list below no longer moves
  // Measured after the new email was posted and with the confirmation open, so that the later
  // comparison shows what the removal does to the list.
  const before = await placeInView();
  await picture(page, 'feed-scheduled');
  await button(page, 'Yes, remove scheduled send').click();
  await expect(page.getByText('Scheduled send of email was removed')).toBeVisible();
  await expect(page.getByText('Two days to go')).toHaveCount(0);
  // With 0 digits, toBeCloseTo accepts less than half a pixel of difference. Polling gives the
  // list time to settle.
  await expect.poll(placeInView).toBeCloseTo(before, 0);

  // Finding the new email further up proves that it did arrive. Otherwise the list could have
  // stayed in place simply because nothing was added.
  await scrollTo(page, 'From Ines', -400);
});

test('a member changes a scheduled email with attachments, and it is sent only once although requests fail', async ({
  page,
  server,
}) => {
  const project = projectId(PROJECT);
  const {get, runTask} = await server.signIn();
  const {members} = (await get(`m/workspaces/${project}`)).body;
  // Sends to the project's members except the owner. The shared file, one image and one PDF make
  // up the "Attachments: 3" expected below, and the date is so far off that the email can't fall
  // due during the test.
  await runTask('share_flow', {
    flow_id: smartFileId('See you soon'),
    recipients_ids: members.map(({_id}: {_id: string}) => _id).filter((id: string) => id !== ids.owner),
    email: {subject: 'The last plan', html_body: '<p>See you on Friday.</p>'},
    image_attachments: [{url: 'https://pictures.example/rain.jpg', cloudinary_public_id: 'hollis/roses'}],
    file_attachments: [{url: 'https://papers.example/plan.pdf', name: 'Plan.pdf', type: 'pdf'}],
    scheduled_at: '2100-01-01T10:00:00.000Z',
  });
  const edit = button(page, 'EDIT: The last plan');
  const messageField = field(page, 'Message');
  await openFeed(page);
  await edit.hover();
  await picture(page, 'feed-scheduled-edit');
  await edit.click();
  await expect(messageField).toHaveText('See you on Friday.');
  await expect(button(page, 'Attachments: 3')).toBeVisible();
  await picture(page, 'composer-scheduled');
  await page.goBack(); // without a change
  await expect(messageField).toHaveCount(0);

  await edit.click();
  await messageField.press('ControlOrMeta+End');
  await page.keyboard.type(' At noon.');
  await page.goBack(); // right after typing, as the last words count as a change, too
  await button(page, 'Keep editing').click();
  const removal = `workspaces/${project}/feed/*`;
  // The first DONE fails at removing the scheduled email, and the member confirms the message with
  // OK. The composer stays open, so DONE can be tapped again.
  await server.failNext(removal, 503, {method: 'DELETE'});
  await button(page, 'DONE').click();
  await button(page, 'OK').click();
  // In the second round the removal request is dropped and the new message is refused. The
  // scheduled email is then gone from the feed and nothing has been sent, so the text and
  // attachments must survive in the draft that is reopened below.
  await server.dropNext(removal, {method: 'DELETE', drop: 'afterwards'});
  await server.failNext('client_pending_task', 503, {method: 'POST'});
  await button(page, 'DONE').click();
  await expect(page.getByText('Failed sending message')).toBeVisible();
  await expect(edit).toHaveCount(0);

  await button(page, 'Send email').click();
  await expect(messageField).toHaveText('See you on Friday. At noon.');
  await expect(button(page, 'Attachments: 3')).toBeVisible();
  await button(page, 'SEND').click();
  await expect(page.getByText('Message sent')).toBeVisible();
  const sent = (await server.outbox()).filter(({subject}) => subject === 'The last plan');
  // A set drops repeated addresses, so equal sizes mean that nobody got the email twice. If one of
  // two recipients got it twice, the set would hold 2 and the list 3. An empty list passes here,
  // but then sent[0] is undefined and fails the next check.
  expect(new Set(sent.map(({to}) => to)).size).toBe(sent.length);
  expect(sent[0]).toMatchObject({
    images: [expect.any(String)],
    files: ['Plan.pdf'],
    attached_file: {title: 'See you soon'},
  });
});

test('a scheduled email that the member cancels in the composer is kept as a draft after a reload', async ({page}) => {
  await openFeed(page);
  await button(page, 'EDIT: Two days to go').click();
  await button(page, 'Remove scheduled time').click();
  await button(page, 'Yes, remove scheduled send').click();
  await expect(button(page, 'SEND')).toBeEnabled();
  // The reload discards what the page holds in memory, so the text found afterwards must have been
  // stored elsewhere.
  await page.reload();
  await page.getByText(PROJECT).click();
  await button(page, 'Send email').click();
  await expect(field(page, 'Message')).toHaveText('See you soon!');
});

test('the server learns which emails the member has seen, and the member sees that an email has bounced', async ({
  page,
  server,
}) => {
  // The clock must be replaced before the app loads, so that the app's timers use it. runFor then
  // fires the timers of ten seconds without a real wait.
  await page.clock.install();
  await openFeed(page);
  await picture(page, 'feed');
  await page.clock.runFor(10_000);
  // Turns each report into its number of emails and drops other requests. The result [1] thus
  // means one report with one email, whereas two such reports would give [1, 1].
  const seen = async () =>
    (await server.requests()).flatMap(({path, body}) =>
      path.endsWith('feed_items/seen') ? (body as {item_ids: string[]}).item_ids.length : [],
    );
  await expect.poll(seen).toEqual([1]); // the other items are further down, and not visible yet

  await scrollTo(page, 'Music');
  // Compares the order of the day headings in the page with their height on the screen. Tops of
  // -300, 120 and 640 pass, but 120, -300 and 640 fail, as the second day would stand above the
  // first. The first heading has nothing to compare with, and fewer than three don't count as
  // proof.
  const daysStandAsSeen = async () => {
    const tops = await page
      .getByRole('heading', {level: 2})
      .evaluateAll(days => days.map(day => day.getBoundingClientRect().top));
    return tops.length > 2 && tops.every((top, place) => !place || top >= tops[place - 1]);
  };
  await expect.poll(daysStandAsSeen).toBe(true); // for screen readers, which follow the order in the page
  await page
    .getByRole('button', {name: 'View status'})
    .filter({has: page.getByRole('img', {name: 'Not delivered'})})
    .first()
    .click();
  await expect(page.getByText('Email bounced: The mailbox is full')).toBeVisible();
  await picture(page, 'feed-email-status');
});
