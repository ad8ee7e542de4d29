/*
 * Writes, keeps and sends emails from a project, and compares the result with what the test server
 * has put into its outbox. The small helpers open the project, open the composer with the cursor
 * in the message, and pick a photo. Much of this depends on timing: requests are held, dropped or
 * failed at a chosen moment, so that a draft has to survive closing, reloading or a lost response
 * without being sent twice. Leaving the composer is followed by a check that its message field is
 * gone before the next step relies on that.
 */
import type {Page} from '@playwright/test';
import {classicFileId} from '@/server/seed/classicFiles';
import {ids} from '@/server/seed/ids';
import {projectId} from '@/server/seed/projects';
import {
  button,
  expect,
  field,
  fillLogin,
  HANDSHAKE,
  hold,
  picture,
  signIn,
  type TestServer,
  tab,
  test,
} from './support/app';

const PROJECT = 'Hollis & June';
/**
 * Kept in memory, so pickPhoto needs no file on the disk.
 */
const PHOTO = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
  'base64',
);

const messageField = (page: Page) => field(page, 'Message');

/**
 * Waits for a message of the project's feed, so the project has loaded before the test goes on.
 */
async function openProject(page: Page) {
  await page.getByText(PROJECT).click();
  await page.getByText('Rain plan for the ceremony').waitFor();
}

/**
 * The click puts the focus into the message, so tests can type with the keyboard right after this.
 */
async function write(page: Page) {
  await button(page, 'Send email').click();
  await messageField(page).click();
}

async function pickPhoto(page: Page) {
  // The chooser opens during the click, so the page must already be listening for it. Clicking
  // first and waiting afterwards could miss the event.
  const [chooser] = await Promise.all([
    page.waitForEvent('filechooser'),
    page.getByText('Select from device photos').click(),
  ]);
  await chooser.setFiles({name: 'rain.png', mimeType: 'image/png', buffer: PHOTO});
}

/** The emails with this subject that one of the recipients has received. */
const sentEmails = async (server: TestServer, subject: string) => {
  // An email to several people has one entry for each of them in the outbox. Keeping the entries
  // of the first recipient makes one email count as 1 and an email sent twice as 2. If nothing
  // matches, the second filter has nothing to go through, so all[0] is never read and the result
  // is empty.
  const all = (await server.outbox()).filter(entry => entry.subject === subject);
  return all.filter(({to}) => to === all[0].to);
};

test('a member writes an email with a template, a link, a signature and a photo, and it arrives once, as it was written', async ({
  page,
  server,
}) => {
  await signIn(page);
  await openProject(page);
  await write(page);
  // Half of 390 by 844, the size that the window gets back below.
  await page.setViewportSize({width: 195, height: 422}); // like a zoom of 200 %
  await expect(button(page, 'Attach')).toBeInViewport({ratio: 1});
  await page.setViewportSize({width: 390, height: 844});

  // Holds the template's content, so that the member can cancel while it is still loading.
  const bringTemplate = await hold(page, 'companies/*/email/*');
  await page.getByText('Templates', {exact: true}).click();
  await button(page, 'Not available').click();
  await page.goBack(); // the member cancels the template
  await messageField(page).click();
  await page.keyboard.type('Dear Hollis');
  // Lets the cancelled template arrive in the middle of typing. It must not replace or interrupt
  // the text, so the words typed before and after it have to end up together.
  await Promise.all([page.waitForResponse(/\/email\//), bringTemplate()]);
  await page.keyboard.type(' and June');
  await expect(messageField(page)).toHaveText('Dear Hollis and June');
  await page.getByText('Templates', {exact: true}).click();
  await button(page, 'Before the day').click();
  await expect(field(page, 'Subject')).toHaveValue('A few last questions');
  await expect(messageField(page)).toContainText('Is everything still on track?');
  // Moves the cursor to the end of the template's text, so that the following words start on a new
  // line below it.
  await messageField(page).press('ControlOrMeta+End');
  await messageField(page).press('Enter');

  await button(page, 'Text styles').click();
  await button(page, 'Bold').click();
  await page.keyboard.type('Call me');
  await button(page, 'Bold').click();
  await page.keyboard.type(' or ');
  await button(page, 'Insert link').click();
  // The angle brackets check that the name is treated as text: the sent email must contain
  // &lt;write&gt; and not a tag.
  await field(page, 'Link name').fill('<write>');
  await page.keyboard.press('Enter');
  await expect(field(page, 'Link URL')).toBeFocused();
  await field(page, 'Link URL').fill('example.com/my%20list');
  await button(page, 'Save').click();
  await button(page, 'Text styles').click();
  // The button switches the signature on and off. Here it is added, removed and added again, and
  // typing in between must go on in the text above it.
  await button(page, 'Signature').click();
  await page.keyboard.type(' soon');
  await button(page, 'Signature').click();
  await expect(messageField(page)).not.toContainText('Mara Lind');
  await button(page, 'Signature').click();
  await page.keyboard.type('. Oops');
  // Has to take back the whole ". Oops", as the text must go on directly with "soon, please" and
  // still be followed by the signature.
  await button(page, 'Undo').click();
  await expect(messageField(page)).not.toContainText('Oops');
  await page.keyboard.type(', please');
  await expect(messageField(page)).toContainText(/soon,\s*please\s*Mara Lind/);
  await messageField(page).getByText('juniperlane.example').click(); // links in the editor don't open
  await expect(messageField(page)).toContainText('Mara Lind');
  await messageField(page).getByText('Mara Lind').click();
  // The cursor is now in the signature, but undo must still remove the last typed words, ",
  // please".
  await button(page, 'Undo').click();
  await expect(messageField(page)).not.toContainText('please');
  await page.keyboard.type('Please'); // typed text must not go into the signature
  await expect(messageField(page)).toContainText('Please');
  await messageField(page).press('ControlOrMeta+Home');
  await page.keyboard.type('Oops');
  await button(page, 'Undo').click(); // right after typing, it must remove only the last word
  await expect(messageField(page)).not.toContainText('Oops');
  await expect(messageField(page)).toContainText('Mara Lind');

  await button(page, 'Attach').click();
  await page.getByText('Files or photos').click();
  await pickPhoto(page);
  // The count on the button shows that the composer has taken the photo, so the email isn't sent
  // without it.
  await button(page, 'Attachments: 1').waitFor();
  await picture(page, 'composer');

  // The server sends the email, but the response is lost. The app must keep the email as a draft.
  await server.dropNext(`workspaces/${projectId(PROJECT)}/message`, {method: 'POST', drop: 'afterwards'});
  // The requests for the feed and the project fail once as well, so the app can't learn from them
  // that the email has gone out.
  await server.failNext(`workspaces/${projectId(PROJECT)}/feed`);
  await server.failNext(`m/workspaces/${projectId(PROJECT)}`);
  await button(page, 'SEND').click();
  await expect(page.getByText('Failed sending message')).toBeVisible();
  await write(page);
  await expect(messageField(page)).toContainText('Mara Lind');
  await button(page, 'Attachments: 1').waitFor();
  // Sends the same draft again although the server already has it. The outbox must still hold one
  // email, so "more" has to be empty below.
  await button(page, 'SEND').click();
  await expect(page.getByText('Message sent')).toBeVisible();
  const [sent, ...more] = await sentEmails(server, 'A few last questions');
  expect(more).toEqual([]);
  expect(sent.images).toHaveLength(1);
  expect(sent.body).toContain('<b>Call me</b>');
  expect(sent.body).toContain('<a href="https://example.com/my%20list">&lt;write&gt;</a>');
  expect(sent.body).toContain('Juniper Lane Studio');
});

test('undo removes the text typed below the email template of an attached file, and keeps the template', async ({
  page,
  server,
}) => {
  const brochure = classicFileId('Wedding brochure');
  // Gives the brochure a draft and an email sent earlier, whose subject and text the app takes as
  // the template. Both must exist before the member signs in and picks the file.
  await (await server.signIn()).post(`workspace_files/${brochure}/draft`);
  const last_sent_email = {_id: brochure, subject: 'Our prices', html_body: '<p>Here is what we offer.</p>'};
  await server.set('classic_file', brochure, {last_sent_email});
  await signIn(page);
  await openProject(page);
  await write(page);
  await button(page, 'Attach').click();
  await button(page, 'Smart file').click();
  await tab(page, 'LEGACY FILES').click();
  await button(page, 'Brochure').click();
  await page.getByRole('button', {name: /^Wedding brochure/}).click();
  await button(page, 'Attach').click();
  await expect(messageField(page)).toHaveText('Here is what we offer.');
  await messageField(page).press('ControlOrMeta+End');
  await page.keyboard.type(' Oops');
  // Undo must stop at the template. Going back further would leave an empty message.
  await button(page, 'Undo').click();
  await expect(messageField(page)).toHaveText('Here is what we offer.');
});

test('a member writes below a pasted table, and sees "Undo" after deleting selected words with a phone’s keyboard', async ({
  page,
  context,
}) => {
  await signIn(page);
  await openProject(page);
  await write(page);
  // Sends a made-up paste event with HTML, so the system's clipboard isn't needed. A browser
  // doesn't insert anything for such an event, so a table appears only if the editor handles it.
  // The event has to bubble and be cancelable, like a real one, for the editor's handlers to work
  // as usual.
  const pasteTable = () =>
    messageField(page).evaluate(message => {
      const clipboardData = new DataTransfer();
      clipboardData.setData('text/html', '<div><table><tr><td>Half a day</td></tr></table></div>');
      message.dispatchEvent(new ClipboardEvent('paste', {clipboardData, bubbles: true, cancelable: true}));
    });
  // Finds a line without any text that follows another one. Clicking it needs exactly one match,
  // so the editor has to leave one empty line below a pasted table, and the test fills that line
  // before pasting again.
  const emptyLine = messageField(page).locator('div + div').filter({hasNotText: /./});
  await page.keyboard.type('Prices');
  await page.keyboard.press('Enter');
  await button(page, 'Signature').click();
  await expect(messageField(page)).toContainText('Mara Lind');
  await pasteTable();
  // Each pair is a button and the number of signatures expected after it. Two taps on "Signature"
  // remove it and add it again (0, 1). The two undos go back through the same steps in reverse (0,
  // 1).
  for (const [tapped, signatures] of [
    ['Signature', 0],
    ['Signature', 1],
    ['Undo', 0],
    ['Undo', 1],
  ] as const) {
    await button(page, tapped).click();
    await expect(messageField(page).getByText('Mara Lind')).toHaveCount(signatures);
  }
  await messageField(page).locator('#qn_signature').click(); // the line above the signature
  await pasteTable();
  await emptyLine.click();
  await page.keyboard.type('Or a whole one?');
  await messageField(page).press('ControlOrMeta+End');
  await pasteTable();
  await emptyLine.click();
  await page.keyboard.type('See you soon');
  // The order shows where everything landed: two tables and a line above the signature, then the
  // third table and its line below it.
  await expect(messageField(page)).toHaveText(
    /^PricesHalf a dayHalf a dayOr a whole one\?Mara Lind.*Half a daySee you soon$/,
  );

  // Presses the key once for each of the five characters, which selects " soon" and leaves "See
  // you".
  for (const _ of ' soon') await page.keyboard.press('Shift+ArrowLeft');
  await expect(button(page, 'Bold')).toBeVisible();
  // Talks to the browser through the DevTools protocol, which Playwright offers for Chromium only.
  // Inserting an empty text replaces the selection with nothing.
  const phone = await context.newCDPSession(page);
  await phone.send('Input.insertText', {text: ''}); // phone keyboards delete text without a key event
  await expect(button(page, 'Undo')).toBeVisible();
  await expect(messageField(page)).toContainText(/See you$/);
});

test('an email that could not be sent is kept after a reload, until it is sent', async ({page, server}) => {
  await signIn(page);
  await openProject(page);
  await write(page);
  await page.keyboard.type('Dear Hollis');
  await button(page, 'SEND').click();
  // Declines to send without a subject. The composer stays open and moves the focus to the
  // subject, so the next typed words go there.
  await button(page, "No, I'll add a subject").click();
  await expect(field(page, 'Subject')).toBeFocused();
  await page.keyboard.type('The album');
  await server.failNext(`workspaces/${projectId(PROJECT)}/message`, 503, {method: 'POST'});
  await button(page, 'SEND').click();
  await expect(page.getByText('Failed sending message')).toBeVisible();

  // A reload clears the memory of the page, so the draft that appears afterwards must come from
  // storage.
  await page.reload();
  await openProject(page);
  await write(page);
  await expect(messageField(page)).toHaveText('Dear Hollis');
  await messageField(page).press('ControlOrMeta+End');
  await page.keyboard.type(' and June');
  await page.goBack(); // right after typing, as the last words must be saved, too
  await write(page);
  await expect(messageField(page)).toHaveText('Dear Hollis and June');
  await expect(field(page, 'Subject')).toHaveValue('The album');

  // If an attached image is missing, the app loads the library first. Leaving the email before that must not send it.
  await page.goBack();
  // The composer must be closed before its stored attachments are changed, and opened again
  // afterwards to read them.
  await expect(messageField(page)).toHaveCount(0);
  await page.evaluate(
    name => localStorage.setItem(name, '{"images": ["gone"], "files": []}'),
    `draft_feed_message_${projectId(PROJECT)}_default_attachment`,
  );
  // Without the library the app can't look for the missing image, so SEND ends in a question,
  // which the member cancels.
  await page.route('**/api/v2/companies/*', route => route.abort());
  await write(page);
  await button(page, 'SEND').click();
  await button(page, 'Cancel').click();
  await page.unroute('**/api/v2/companies/*');
  await page.goBack();
  await expect(messageField(page)).toHaveCount(0);
  // Now the library is slow instead of unreachable. SEND waits for it, and the member leaves
  // during that time.
  const bringLibrary = await hold(page, 'companies/*');
  await write(page);
  await button(page, 'SEND').click();
  await page.goBack();
  await expect(messageField(page)).toHaveCount(0);
  // Releases the library and waits until it has arrived, which is when a forgotten SEND would go
  // on. The pattern ends after the company's id, so requests for its templates don't count. The
  // draft found afterwards shows that nothing was sent.
  await Promise.all([page.waitForResponse(/\/companies\/\w+(\?|$)/), bringLibrary()]);
  await write(page);
  await expect(messageField(page)).toHaveText('Dear Hollis and June');

  const letGo = await hold(page, `workspaces/${projectId(PROJECT)}/message`);
  await button(page, 'SEND').click();
  // The composer closes while the request is still held, so the member doesn't have to wait for
  // the server.
  await expect(messageField(page)).toHaveCount(0);
  await write(page); // a second email, while the first is being sent
  await expect(field(page, 'Subject')).toHaveValue('');
  await expect(messageField(page)).toHaveText('');
  await page.keyboard.type('One more thing');
  letGo();
  await expect(page.getByText('Message sent')).toBeVisible();
  // One entry also covers the attempts above: neither the cancelled nor the abandoned SEND has
  // produced an email.
  expect(await sentEmails(server, 'The album')).toHaveLength(1);
  await page.goBack();
  // The first email's success must clear its own draft and leave the second one alone, so the new
  // text has to be there again.
  await write(page);
  await expect(messageField(page)).toHaveText('One more thing');
});

test('a member who starts an email with photos gets back to the project, and finds the email there if sending fails', async ({
  page,
  server,
}) => {
  await server.set('user', ids.owner, {features_variations: {}}); // this member has no smart files
  await signIn(page);
  await openProject(page);
  await tab(page, 'DETAILS').click();
  await button(page, "Don't allow").click(); // the request to read the phone's calendar
  await button(page, 'New file').click();
  await page.getByText('Photos').click();
  // Makes the upload of the photo fail once. The email can still be written, with the photo marked
  // as failed.
  await server.failNext('/v1_1/quillnest/upload');
  await pickPhoto(page);
  await field(page, 'Subject').fill('The rain');
  await page.getByText('Oopsies, failed to attach.').waitFor();
  // With a failed photo, SEND must ask before sending without it. Cancelling returns to the
  // composer, where a tap uploads the photo again.
  await button(page, 'SEND').click();
  await page.getByText('Some attachments could not be loaded').waitFor();
  await picture(page, 'composer-send-without');
  await button(page, 'Cancel').click();
  await page.getByText('TAP TO RETRY').click();
  await button(page, 'Attachments: 1').waitFor();
  await server.failNext(`workspaces/${projectId(PROJECT)}/message`, 503, {method: 'POST'});
  await button(page, 'SEND').click();
  await expect(page.getByText('Failed sending message')).toBeVisible();
  // The email was started from the file menu, not from the project's own button. The draft has to
  // be found through that button all the same, with its subject and photo.
  await write(page);
  await expect(field(page, 'Subject')).toHaveValue('The rain');
  await button(page, 'Attachments: 1').waitFor();
  await button(page, 'SEND').click();
  await expect(page.getByText('Message sent')).toBeVisible();
  // Expects a single email with a single photo. If images is missing, the length is undefined and
  // the comparison fails.
  expect((await sentEmails(server, 'The rain')).map(({images}) => images?.length)).toEqual([1]);
});

test('an unsent email is kept when the session ends, and deleted when the member logs out', async ({page, server}) => {
  // Signs in as the owner again and opens the composer in the same project, so both cases below
  // look at the same draft.
  const signInAgain = async () => {
    await button(page, 'Log in').click();
    await fillLogin(page, 'owner');
    await button(page, 'No thanks').click();
    await openProject(page);
    await write(page);
  };
  await signIn(page);
  await openProject(page);
  await write(page);
  await page.keyboard.type('Dear Hollis');
  await page.goBack();
  await expect(messageField(page)).toHaveCount(0);

  // The 401 meets the reloaded page and ends the session without the member asking for it. The
  // draft must still be there after the next login.
  await server.failNext(HANDSHAKE, 401);
  await page.reload();
  await button(page, 'OK').click();
  await signInAgain();
  await expect(messageField(page)).toHaveText('Dear Hollis');

  await page.goBack();
  await expect(messageField(page)).toHaveCount(0);
  await button(page, 'Back').click();
  await tab(page, 'Settings').click();
  await button(page, 'Log out').click();
  // Confirms the logout. The two labels differ in a capital letter: "Log out" is on the settings
  // screen, and "Log Out" answers the question that follows.
  await button(page, 'Log Out').click();
  await signInAgain();
  // After a deliberate logout, even the same member must find an empty message.
  await expect(messageField(page)).toHaveText('');
});
