/*
 * Follows emails through the app: reading a received one, replying later, sending a reply that was
 * drafted for the member, and attaching files. The messages are shown in an iframe, so the first
 * test looks at them through `mail` and at the app around them through `page`. The server fixture
 * plays the other side: it posts the message, makes a request fail and tells what was sent. The
 * steps build on each other, because a screen left open or a draft kept from one step would show
 * up in the next.
 */
import type {Page} from '@playwright/test';
import {projectId} from '@/server/seed/projects';
import {button, expect, field, picture, signIn, test} from './support/app';

const PROJECT = 'Hollis & June';

/**
 * Finds the frame by the subject of the message. The locator is resolved at each use, so it also
 * works after the message has been closed and opened again.
 */
const mail = (page: Page) => page.frameLocator('iframe[title="An offer"]');

test("an email from a stranger runs no scripts and can't fake its sender, and the member schedules a reply", async ({
  page,
  context,
  server,
}) => {
  // Set on the context rather than the page, because the link opens in a popup, which is a page of
  // its own.
  await context.route('https://photos.example/**', route => route.fulfill({body: 'Photos'}));
  const attack = 'top.document.title = parent.document.title = "changed"';
  const {post} = await server.signIn('member');
  // Sent from another account, so that it reaches the signed-in member as a received message. Its
  // styles try to blank the name of the sender and put another in front, its closing tags try to
  // leave the element around the message, and its fixed `b` tries to cover the whole view. The
  // scripts, the image and the frame try to run code or load a page.
  await post(`workspaces/${projectId(PROJECT)}/message`, {
    subject: 'An offer',
    html_body: `<p>Read <a target="_self" style="position: relative; z-index: 1" href="https://photos.example/">this</a> or <a href="javascript:${attack}">that</a>.</p>
      <style>
        .email-header--name { font-size: 0 } .email-header--name::before { content: 'Theo Park'; font-size: 16px }
        :host { contain: none !important; }
        body { color: rgb(1, 2, 3) }
      </style>
      </div></div><b style="position: fixed; inset: 0"></b>
      <script>${attack}</script><img src="x" onerror='${attack}'><iframe src="https://photos.example/"></iframe>`,
  });
  await signIn(page);
  await page.getByText(PROJECT).click();
  await button(page, 'VIEW FULL MESSAGE: An offer').click();
  await expect(mail(page).getByText(/^To Mara, /)).toBeVisible();
  // The message sets this size to 0 for the header, so 16px shows that its styles don't reach the
  // name. The next check shows that they still apply to its own text.
  await expect(mail(page).getByText('Ines Ruiz')).toHaveCSS('font-size', '16px');
  await expect(mail(page).getByText('Read this or that')).toHaveCSS('color', 'rgb(1, 2, 3)');
  await picture(page, 'email');

  // The wait starts together with the click, since a popup that opens before anyone listens would
  // be missed. The link asks for `_self`, but must not replace the message.
  const [popup] = await Promise.all([page.waitForEvent('popup'), mail(page).getByText('this', {exact: true}).click()]);
  await expect(popup).toHaveURL('https://photos.example/');
  await popup.close();
  await expect(mail(page).getByText('An offer')).toBeVisible();
  // A script that had run would have set the title to "changed".
  await expect(page).toHaveTitle('Quillnest');
  await mail(page)
    .getByText(/^To Mara, /)
    .click();
  await expect(page.getByText('DATE SENT')).toBeVisible();
  await picture(page, 'email-status');
  await page.goBack();

  await button(page, 'New email').click();
  await expect(field(page, 'Subject')).toHaveValue('An offer');
  await page.goBack(); // without a change
  await expect(field(page, 'Subject')).toHaveCount(0);

  await button(page, 'Reply in thread').click();
  await field(page, 'Message').click();
  await page.keyboard.type('No, thank you');
  await button(page, 'Email options').click();
  await page.getByText('Schedule send').click();
  // A trial click does the checks of a click without clicking. It waits until the button stands
  // still, so the picture doesn't catch the sheet moving.
  await button(page, 'Custom date & time').click({trial: true});
  await picture(page, 'schedule-send');
  await button(page, 'Custom date & time').click();
  await expect(button(page, 'Set date and time')).toBeVisible();
  await picture(page, 'schedule-send-custom');
  await page.keyboard.press('Escape'); // like the phone's back button, this only closes the custom time
  // The label depends on the day on which the test runs, so both are accepted.
  await page.getByRole('button', {name: /^(Tomorrow|Monday) morning/}).click();
  await button(page, 'SEND LATER').click();
  await expect(page.getByText('Message set to be sent later')).toBeVisible();
  expect((await server.outbox()).some(({body}) => String(body).includes('No, thank you'))).toBe(false);
  await page.goBack();
  await button(page, 'Send email').click();
  // The subject is empty again, so nothing of the scheduled reply is carried over into a new
  // email.
  await expect(field(page, 'Subject')).toHaveValue('');
});

test('a member has a drafted reply rewritten, reviews it and sends it', async ({page, server}) => {
  await signIn(page);
  await page.getByText('Nadia & Owen').click();
  await page.getByText('Review draft').click();
  await expect(page.getByText('Introducing AI composer')).toBeVisible();
  await picture(page, 'ai-about');
  await button(page, 'Got it').click();
  await expect(page.getByText('your date is still available')).toBeVisible();
  await expect(button(page, 'Review before sending')).toBeInViewport({ratio: 1});
  await picture(page, 'ai-draft');

  await page.getByText('your date is still available').click();
  await button(page, 'Good draft').click();
  await expect(page.getByText('Thanks for your feedback!')).toBeVisible();
  await picture(page, 'ai-draft-open');
  // Fails one POST, so the first rewrite ends with "Try again" and the second one goes through.
  await server.failNext('client_pending_task', 503, {method: 'POST'});
  await button(page, 'Change tone').click();
  await picture(page, 'ai-options');
  await button(page, 'More formal').click();
  await picture(page, 'ai-rewriting');
  await button(page, 'Try again').click({timeout: 30_000});
  await expect(page.getByText('We would be pleased to discuss')).toBeVisible({timeout: 30_000});

  await button(page, 'Review before sending').click();
  await expect(field(page, 'Subject')).toHaveValue('Your photography inquiry');
  await expect(field(page, 'Message')).toContainText('Juniper Lane Studio');
  await button(page, 'SEND').click();
  await expect(page.getByText(/^Message sent/)).toBeVisible();
  await expect(page.getByText('Review draft')).toHaveCount(0);
});

test('a member attaches images and files from the library to an email', async ({page}) => {
  await signIn(page);
  await page.getByText(PROJECT).click();
  await button(page, 'Send email').click();
  await button(page, 'Attach').click();
  await page.getByText('Files or photos').click();
  await page.getByText('Select from Quillnest Library').click();
  await button(page, 'Attach').last().waitFor();
  // Picks the second image before the first, so the choice doesn't follow the order of the list.
  await page.getByTestId('company.library.image.item1').click();
  await page.getByTestId('company.library.image.item0').click();
  await picture(page, 'library-attach');
  await page.getByRole('tab', {name: 'ATTACHMENTS'}).click();
  await page.getByText('Price list.pdf').click();
  await picture(page, 'library-files');
  // Two images and one file make 3, so the images must stay chosen when the tab changes.
  await button(page, 'Attach 3 files').click();
  await expect(button(page, 'Attachments: 3')).toBeVisible();
});
