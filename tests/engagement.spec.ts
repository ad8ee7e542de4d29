/*
 * Drives the Tools tab and the birthday greeting as a signed-in member. Where a test needs a
 * failing request, it queues the failure through the server fixture before the step that sends the
 * request, then repeats the tap to get past it. Expected text is awaited before each picture, so
 * that no picture shows a half-loaded screen.
 */
import {button, expect, picture, signIn, tab, test} from './support/app';

test('a member shares their referral link, although it loads only at the second try', async ({page, server}) => {
  // The wait starts before signing in, because a response that arrives before this call would be
  // missed. Awaiting it also keeps this early request from using up a failure queued below.
  const linkOfStart = page.waitForResponse(/campaign_details/);
  await signIn(page);
  await linkOfStart;
  await tab(page, 'Tools').click();
  await server.failNext('referrals/campaign_details', 503, {times: 2});
  await page.getByRole('button', {name: /^Refer/}).click();
  await button(page, 'Refer & earn').click();
  await expect(page.getByText('Your referral link could not be loaded')).toBeVisible();
  await button(page, 'Refer & earn').click();
  await button(page, 'OK').click(); // this browser can't share, so the link is copied
  // Gives the browser a share function that resolves at once, so that the next tap ends in the
  // success screen instead of the copied link.
  await page.evaluate(() => Object.assign(navigator, {share: async () => {}}));
  await button(page, 'Refer & earn').click();
  await expect(page.getByText('up to $1000 per referral')).toBeVisible();
  await picture(page, 'referral-shared');
  await button(page, 'Done').click();
  await expect(page.getByText('LEAD CAPTURE')).toBeVisible();
});

test('a member opens the breathing exercise', async ({page}) => {
  await signIn(page);
  await tab(page, 'Tools').click();
  await page.getByRole('button', {name: /^Breathe/}).click();
  await expect(page.getByText('1 / 5')).toBeVisible();
  await picture(page, 'breathe');
  await button(page, 'Close').click();
  await expect(page.getByText('LEAD CAPTURE')).toBeVisible();
});

test('a member is greeted on their birthday', async ({page}) => {
  await signIn(page, 'birthday');
  await expect(page.getByText(/^Happy Birthday/)).toBeVisible();
  await picture(page, 'birthday');
  await page.keyboard.press('Escape');
  await expect(page.getByText(/^Happy Birthday/)).toBeHidden();
});

test('a member can read the blog after the network has first returned its own sign-in page', async ({page, server}) => {
  // With status 200 the request itself succeeds, so the error can only come from reading the HTML
  // as a feed.
  await server.failNext('/blog/feed', 200, {body: '<html>Sign in to the network</html>'});
  await signIn(page);
  await tab(page, 'Tools').click();
  await page.getByRole('button', {name: /^Blog/}).click();
  await expect(page.getByText(/^Failed to fetch or parse the RSS feed/)).toBeVisible();
  await button(page, 'Try again').click();
  const article = page.getByRole('link', {name: /^Ten minutes of good light & how to keep them/});
  await expect(article).toContainText('2 days');
  await picture(page, 'blog');
  // Created before the click and awaited after it, so that a popup which opens at once isn't
  // missed.
  const opened = page.waitForEvent('popup');
  await article.click();
  expect((await opened).url()).toContain('/blog/golden-hour?medium=content_feed');
});
