/*
 * Follows a member through posting an opportunity and through accepting a request to connect. Both
 * tests let the server fail once and then repeat the step, to show that nothing typed is lost and
 * that the action still works. The first one also holds back a request, so that it can look at the
 * list of own posts before the new post is saved.
 */
import {communityId} from '@/server/seed/community';
import {ids} from '@/server/seed/ids';
import {idOf} from '@/server/storage/ids';
import {accessibilityViolations} from './support/accessibilityViolations';
import {button, expect, field, hold, picture, signIn, tab, test} from './support/app';

test('a member posts an opportunity, and keeps the typed text when posting fails', async ({page, server}) => {
  const HEADLINE = 'A photographer for Sunday';
  // The feed only exists on iPhones.
  await page.addInitScript(() => Object.assign(globalThis, {quillnestSettings: {platform: 'ios'}}));
  // Used again after the reload. The button 'Got it!' is not part of it, because it is clicked on
  // the first visit only.
  const openPosts = async () => {
    await tab(page, 'Tools').click();
    await button(page, 'Opportunities').click();
  };
  await signIn(page);
  await openPosts();
  await button(page, 'Got it!').click();

  const beginPost = async () => {
    await button(page, 'More options').click();
    await button(page, 'Post opportunity').click();
    await page.getByRole('button', {name: /^PAID OPPORTUNITY/}).click();
  };
  await beginPost();
  await field(page, 'Looking for').fill(HEADLINE);
  // Nobody picked this role: it appears because the headline contains the word "photographer".
  await expect(button(page, 'Remove Photographer')).toBeVisible();
  await picture(page, 'post-headline');
  await button(page, 'Next').click();
  const budget = page.getByRole('button', {name: /^Budget/});
  await expect(field(page, 'Description')).toBeFocused(); // it would take the focus from the button during the click
  await budget.click();
  const lowest = page.getByRole('radio', {name: '$0 - $100'});
  await lowest.waitFor();
  // The first Tab after opening must land on the lowest budget, which shows that the keyboard
  // reaches the choices.
  await page.keyboard.press('Tab');
  await expect(lowest).toBeFocused();
  await page.getByRole('radio', {name: '$300 - $600'}).click();
  await expect(budget).toContainText('$300 - $600');
  await field(page, 'Description').fill('Ten hours, food included');
  await picture(page, 'post-details');
  await server.failNext('network/referrals');
  await button(page, 'Post').click();
  await expect(page.getByText('Failed creating opportunity')).toBeVisible();

  // A reload clears the memory of the page, so the headline and the description can only come back
  // from storage.
  await page.reload();
  await openPosts();
  await beginPost();
  await expect(field(page, 'Looking for')).toHaveValue(HEADLINE);
  await button(page, 'Next').click();
  await expect(field(page, 'Description')).toHaveValue('Ten hours, food included');
  // Keeps the request of the new post waiting until `letGo`, so that the list opens without that
  // post.
  const letGo = await hold(page, 'network/referrals');
  await button(page, 'Post').click();
  await button(page, 'More options').click();
  await button(page, 'My Posts').click();
  // One earlier post is there. This also makes sure that the list has loaded before its requests
  // are blocked below.
  await expect(button(page, 'Reply')).toHaveCount(1);

  // The new post must appear in the list without another request.
  const ownPosts = '**/*my_opportunities_only*';
  await page.route(ownPosts, route => route.abort());
  letGo();
  await expect(page.getByText('$300 - $600')).toBeVisible();
  await expect(page.getByText('New opportunity created')).toBeHidden();
  await page.unroute(ownPosts);
  await picture(page, 'my-posts');
  const GIVEN_COLOUR = '#4cc676';
  // Leaves out the breaches that name this colour. Others still fail the test.
  expect((await accessibilityViolations(page)).filter(breach => !breach.includes(GIVEN_COLOUR))).toEqual([]);

  // The new post and the earlier one.
  await expect(button(page, 'Reply')).toHaveCount(2);
  await button(page, 'Reply').first().click();
  await field(page, 'Reply').fill('Bring a long lens');
  await button(page, 'Close').last().click();
  await button(page, 'Reply').first().click();
  // The reply was closed without sending, and its text must still be there.
  await expect(field(page, 'Reply')).toHaveValue('Bring a long lens');
  await button(page, 'Close').last().click();
  await button(page, 'More options').first().click();
  await button(page, 'Disable Replying').click();
  await button(page, 'I have enough replies').click();
  // The post that no longer takes replies loses its button, which leaves the other one.
  await expect(button(page, 'Reply')).toHaveCount(1);
});

/**
 * The id of the member who asks comes first in the key, then that of the owner. Swapping them
 * would give another id, and the failure set below would not hit the request.
 */
const REQUEST = idOf(`connection ${communityId('Saoirse Quill')} ${ids.owner}`);

test('a member opens the profile of someone who asked to connect, and accepts the request', async ({page, server}) => {
  await signIn(page);
  await tab(page, 'Tools').click();
  await button(page, 'Directory').click();
  await button(page, 'Search 50k Creatives').click();
  await expect(page.getByText('Recent', {exact: true})).toBeVisible(); // the search is open
  await page
    .getByRole('button', {name: /^Saoirse Quill/})
    .last()
    .click();
  await expect(page.getByRole('heading', {name: '1 Project'})).toBeVisible();
  await picture(page, 'member-profile');
  expect(await accessibilityViolations(page)).toEqual([]);

  // The first attempt fails and must leave the button in place for the second.
  await server.failNext(`network/connections/${REQUEST}`);
  await button(page, 'Accept Connection Request').click();
  await expect(page.getByText('Something went wrong, please try again')).toBeVisible();
  await button(page, 'Accept Connection Request').click();
  await expect(page.getByText('CONNECTED', {exact: true})).toBeVisible();
  await expect(button(page, 'Accept Connection Request')).toBeHidden();
});
