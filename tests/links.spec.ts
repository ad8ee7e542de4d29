/*
 * Opens the app through links from emails and through push messages, in the situations where they
 * can arrive: logged out, running, and at the start. Links are built the way the emails carry
 * them, and the test then checks which screen or tab is shown. The order matters, as each step
 * begins on the screen where the previous one ended.
 */
import type {Page} from '@playwright/test';
import {projectId} from '@/server/seed/ids';
import {button, expect, fillLogin, picture, tab, test} from './support/app';
import {deliverPush, openLink, playPhone} from './support/phone';

/** Puts the app into the background and back. */
const leaveAndReturn = (page: Page) =>
  page.evaluate(() => {
    for (const state of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', {configurable: true, value: state});
      document.dispatchEvent(new Event('visibilitychange'));
    }
  });

test('a member who opens a link in an email or taps a push message gets to the right screen', async ({
  page,
  server,
}) => {
  // Packs the target address as JSON in base64 and replaces each slash by an underscore.
  const emailLink = (path: string) =>
    `${server.url}/letter?to=${btoa(JSON.stringify({linkUrl: server.url + path})).replace(/\//g, '_')}`;
  const project = projectId('Hollis & June');
  const openProject = page.getByRole('tab', {name: 'Details'});
  await playPhone(page);

  // Encoded once more, so that the question mark and equals sign of the inner link stay inside
  // this one parameter.
  await page.goto(`/?link=${encodeURIComponent(emailLink(`/app/workspace/${project}`))}`);
  await expect(page.getByText('Please log in to view this link.')).toBeVisible();
  await picture(page, 'link-for-members');
  await button(page, 'VIEW').click();
  await fillLogin(page, 'owner');
  await button(page, 'No thanks').click();
  await expect(openProject).toBeVisible();

  await leaveAndReturn(page);
  await openLink(page, emailLink('/app/tools'));
  await expect(page.getByText('It’ll take you to your tools menu.')).toBeVisible();
  await button(page, 'Follow link').hover();
  await picture(page, 'link-to-a-tab');
  await button(page, 'Follow link').click();
  // Following the link has to close the open project as well as switch the tab.
  await expect(openProject).toBeHidden();
  await expect(tab(page, 'Tools')).toHaveAttribute('aria-selected', 'true');

  const message = {notification_type: 'new_feed_message', full_name: 'June', workspace_id: project};
  await deliverPush(page, 'foreground', message);
  await expect(page.getByText('New message from June')).toBeVisible();
  await picture(page, 'push-banner');
  // Delivered before the page loads, so the app finds the message at its start and goes straight
  // to the project, without a banner.
  await deliverPush(page, 'launch', message);
  await page.goto('/');
  await expect(openProject).toBeVisible();
  await picture(page, 'push-at-start');

  await page.goto(`/?link=${encodeURIComponent(emailLink('/app/tools'))}`);
  await expect(tab(page, 'Tools')).toHaveAttribute('aria-selected', 'true');
});
