/*
 * Opens one project in many conditions: slow, failing, deleted, moved to another stage or
 * business, on a turned phone and by keyboard. The locators at the top find its row in the list,
 * its heading and its task banner, and the banner serves as the sign that the project has loaded.
 * Failures are set on the server just before the step that sends the request, because `failNext`
 * covers the next match. The tests then check the message and the way out of it.
 */
import type {Locator, Page} from '@playwright/test';
import {personId} from '@/server/seed/contacts';
import {ids} from '@/server/seed/ids';
import {eventId, projectId} from '@/server/seed/projects';
import {button, expect, field, hold, picture, signIn, tab, tabTo, test} from './support/app';

const PROJECT = 'Hollis & June';

const row = (page: Page) => page.getByRole('button', {name: PROJECT});
const name = (page: Page) => page.getByRole('heading', {name: PROJECT});
const tasks = (page: Page) => page.getByTestId('project.view.task.banner');

/**
 * The wheel scrolls what is under the mouse, so the mouse first moves over the content, to the
 * middle of a window 390 wide.
 */
async function scrollDown(page: Page, by: number) {
  await page.mouse.move(195, 600);
  await page.mouse.wheel(0, by);
}

test('a project shows its name at once, and then its activity, files and details', async ({page, server}) => {
  // In another project, Ruth is a client.
  await server.set('project', projectId(PROJECT), {collaborator_ids: [personId('Ruth Grant')]});
  await signIn(page);
  // Holds the answer back, so that the state before loading lasts long enough to be checked.
  const letGo = await hold(page, 'm/workspaces/*');
  await row(page).click();
  await expect(name(page)).toBeVisible();
  await expect(button(page, 'Stage: RETAINER PAID')).toBeDisabled(); // until the project has loaded
  await expect(tasks(page)).toBeHidden();
  letGo();
  await expect(tasks(page)).toBeVisible();
  await picture(page, 'project-activity');

  await tab(page, 'FILES').click();
  await scrollDown(page, 1700);
  // A trial click does nothing to the page, but waits until the button is visible, still and not
  // covered.
  await page.getByRole('button', {name: /^Wedding invoice/}).click({trial: true});
  await page
    .getByRole('button', {name: /^Show details of/})
    .first()
    .click();
  await expect(page.getByText(/^Created by Mara Lind on/)).toBeVisible();
  await picture(page, 'project-files');

  // The header is collapsed. The next tab must start directly below it, without a gap.
  await tab(page, 'DETAILS').click();
  await button(page, 'Allow').click();
  await expect(page.getByRole('button', {name: 'Ines Ruiz'})).toBeInViewport();
  await expect(page.getByText('VENDOR', {exact: true})).toBeVisible();
  await expect(page.getByText(/^YOUR SCHEDULE FOR/)).toBeInViewport();
  await picture(page, 'project-details');
  await scrollDown(page, 2000);
  await expect(page.getByText('Grandmother needs a chair close to the aisle.')).toBeInViewport();
});

/** The index of the highlighted dot below a carousel. It changes once the app has noticed that another page is shown. */
const shownPage = (card: Locator) =>
  card.evaluate(element => {
    let carousel = element;
    // Climbs from the card to the nearest ancestor that scrolls sideways. The card has to be
    // inside a carousel, as the loop has no other end.
    while (getComputedStyle(carousel).overflowX !== 'auto') carousel = carousel.parentElement as HTMLElement;
    const dots = [...(carousel.nextElementSibling?.children ?? [])];
    const colors = dots.map(dot => getComputedStyle(dot).backgroundColor);
    // Finds the colour that occurs once: grey, black, grey gives 1. This needs three dots or more,
    // since with two both colours are unique and the result is 0. Without dots it is -1.
    return colors.findIndex(color => colors.indexOf(color) === colors.lastIndexOf(color));
  });

test('a member who turns the phone in a project keeps the scroll position and the typed text', async ({page}) => {
  // Turns the phone on its side and back again.
  const sizes = [
    {width: 844, height: 390},
    {width: 390, height: 844},
  ];
  await signIn(page);
  await row(page).click();
  await expect(tasks(page)).toBeVisible();
  const card = (title: string) => page.getByText(title, {exact: true}).first();
  await scrollDown(page, 200);
  await card('See you soon').scrollIntoViewIfNeeded();
  // The second page must be settled before the phone turns, or the app would keep the position of
  // the first.
  await expect.poll(() => shownPage(card('See you soon'))).toBe(1);
  for (const size of sizes) {
    await page.setViewportSize(size);
    await expect(card('See you soon')).toBeInViewport({ratio: 1});
    // The cards beside it must stay out of sight, as a carousel that keeps its offset in pixels
    // would stop between two pages at the new width.
    await expect(card('Wedding collection')).not.toBeInViewport();
    await expect(card('Questions before the day')).not.toBeInViewport();
  }

  await tab(page, 'FILES').click();
  const file = page.getByText('Second photographer');
  // Shows that the file comes into view by scrolling, and so that the checks below depend on the
  // kept position.
  await expect(file).not.toBeInViewport();
  await scrollDown(page, 700);
  await expect(file).toBeInViewport({ratio: 1});
  for (const size of sizes) {
    await page.setViewportSize(size);
    await expect(file).toBeInViewport({ratio: 1});
    await expect(tab(page, 'FILES')).toHaveAttribute('aria-selected', 'true');
  }
  await page.setViewportSize({width: 320, height: 844});
  await scrollDown(page, 3000);
  await expect(button(page, 'Roses')).toBeInViewport({ratio: 1}); // the right one of two images

  await button(page, 'Send email').click();
  await field(page, 'Message').click();
  await page.keyboard.type('See you at noon');
  for (const size of sizes) {
    await page.setViewportSize(size);
    await expect(field(page, 'Message')).toHaveText('See you at noon');
  }
});

test('a project that fails to load shows a message, and one that has been loaded before stays visible', async ({
  page,
  server,
}) => {
  await signIn(page);
  await server.failNext('m/workspaces/*');
  await row(page).click();
  await expect(page.getByText('Hmm... There was a problem loading this project.')).toBeVisible();
  await expect(name(page)).toBeVisible();
  await picture(page, 'project-failed');
  // The failure covered one request, so loading again succeeds.
  await button(page, 'Reload project').click();
  await expect(tasks(page)).toBeVisible();

  await button(page, 'Back').click();
  // Waits for the list, where the row is clicked again.
  await expect(name(page)).toBeHidden();
  await server.failNext('m/workspaces/*');
  await row(page).click();
  // This time the project was loaded before: the failure only offers a retry, and the tasks stay
  // on the screen.
  await expect(button(page, 'RETRY')).toBeVisible();
  await expect(tasks(page).last()).toBeVisible(); // the closed project may still be fading out

  // The status 410 stands for a deleted project. The app then offers no retry, and OK leads back
  // to the list.
  await server.failNext('m/workspaces/*', 410);
  await button(page, 'RETRY').click();
  await expect(page.getByText('Hmm... This workspace was deleted from the web.')).toBeVisible();
  await button(page, 'OK').click();
  await expect(name(page)).toBeHidden();
});

test('the app tells a member that they are free only after it has checked their schedule', async ({page, server}) => {
  // The request with which the app reads the member's schedule. It fails three times in this test,
  // at different moments.
  const plan = `users/${ids.owner}/calendar_events`;
  const {put} = await server.signIn();
  await put(`events/${eventId(PROJECT)}`, {event_date: '2034-01-01'}); // a Sunday, so the phone's calendar is empty
  // With the owner as the only member, the project shows the text about being lonely.
  await server.set('project', projectId(PROJECT), {member_ids: [ids.owner]});
  await signIn(page);
  await row(page).click();
  await server.failNext(plan);
  await tab(page, 'DETAILS').click();
  await expect(page.getByText("It's lonely...")).toBeVisible();
  await expect(button(page, "Don't allow")).toBeVisible();
  for (const key of ['Escape', 'Escape', 'Escape']) await page.keyboard.press(key); // Escape doesn't close it
  await button(page, "Don't allow").click();
  // The schedule failed to load and the calendar was refused, so the app asks instead of claiming
  // that the member is free.
  await expect(page.getByText('Are you free?')).toBeVisible();

  // Now the calendar is allowed, but the schedule fails again. The app must say so, and may call
  // the member free only after the next try has worked.
  await server.failNext(plan);
  await page.getByText('VIEW AVAILABILITY').click();
  await page.getByRole('checkbox', {name: 'Calendar'}).check();
  await button(page, 'Done').click();
  await expect(page.getByText("We couldn't check your schedule")).toBeVisible();
  await page.getByText('TRY AGAIN').click();
  await expect(page.getByText("We think you're free")).toBeVisible();

  const openMeeting = async () => {
    await button(page, 'Project menu').click();
    await page.getByText('Create a meeting for this project').click();
  };
  await openMeeting();
  await field(page, 'Title*').fill('Cake tasting');
  await button(page, 'SAVE').click();
  const meeting = page.getByText('Cake tasting', {exact: true});
  await expect(meeting).toBeVisible();

  await openMeeting();
  // Waits until the form covers the project, so that the visible meeting at the end proves the
  // return to it.
  await expect(meeting).toBeHidden();
  // An unusual status marks this failure, so that it can be told from the earlier ones in the list
  // of requests.
  await server.failNext(plan, 418);
  await button(page, 'Back').click();
  // Without this wait, the next check would pass before the failure had even happened.
  await expect.poll(async () => (await server.requests()).some(({status}) => status === 418)).toBe(true);
  // A failed refresh must not replace what the app already knows about the schedule.
  await expect(page.getByText("We couldn't check your schedule")).toBeHidden();
  await expect(meeting).toBeVisible();
});

test('a member moves a project to another stage with two taps, also after a failure, and restores it from the archive', async ({
  page,
  server,
}) => {
  await signIn(page);
  await row(page).click();
  await expect(tasks(page)).toBeVisible();
  const stage = (named: string) => page.getByRole('radio', {name: named, exact: true});

  // Limited to PUT, so that the move fails but reading the stages does not.
  await server.failNext(`workspaces/${projectId(PROJECT)}/stages/*`, 503, {method: 'PUT'});
  await button(page, 'Stage: RETAINER PAID').click();
  await expect(stage('RETAINER PAID')).toBeChecked();
  await picture(page, 'project-move');
  await stage('PLANNING').click();
  await expect(page.getByText('Failed to move project stage')).toBeVisible();
  // Repeats the move to PLANNING without choosing the stage again.
  await button(page, 'RETRY').click();
  await expect(button(page, 'Stage: PLANNING')).toBeVisible();

  await button(page, 'Project menu').click();
  await page.getByText('Archive this workspace').click();
  await page.getByText('Project completed').click();
  await button(page, 'UN-ARCHIVE WORKSPACE').click();
  // An archived project is in no stage, so even its former one is not checked. Choosing a stage is
  // what restores it.
  await expect(stage('PLANNING')).not.toBeChecked();
  await stage('PLANNING').click();
  await expect(button(page, 'Send email')).toBeVisible();
});

test('a member opens a project of their other business by switching to that business', async ({page, server}) => {
  await signIn(page);
  // Gives the project to the other business before it is opened.
  await server.set('project', projectId(PROJECT), {company_id: ids.paper});
  await row(page).click();
  await expect(page.getByText('belongs to a different company of yours - Harbor Paper.')).toBeVisible();
  await button(page, 'Switch & view workspace').click();
  await expect(button(page, 'Stage: NOT TRACKED')).toBeVisible();
  await expect(tasks(page)).toBeVisible();
});

test('no floating button covers the element that has the keyboard focus in a project', async ({page}) => {
  await signIn(page);
  await row(page).click();
  await expect(tasks(page)).toBeVisible();
  const files = tab(page, 'Files');
  await files.click({trial: true}); // waits until the project no longer moves
  const place = await files.boundingBox();
  await tabTo(page, files);
  // Moving the focus to the tab must not scroll or shift it.
  expect(await files.boundingBox()).toEqual(place);

  // Gives false, or the name of the covered element, so that a failed check tells which one it
  // was. It looks at the centre of the focused element only. A centre outside the window counts as
  // covered too, because `elementFromPoint` then finds nothing. A focus on the body, which means
  // on no element, is passed over.
  const isHidden = () =>
    page.evaluate(() => {
      const focused = document.activeElement as HTMLElement;
      const {left, top, width, height} = focused.getBoundingClientRect();
      const seen = document.elementFromPoint(left + width / 2, top + height / 2);
      return focused !== document.body && !focused.contains(seen) && `${focused.ariaLabel ?? focused.textContent}`;
    });
  for (let stops = 0; stops < 27; stops++) {
    await page.keyboard.press('Tab');
    // Compares with `false` itself, since a covered element without a label or text gives an empty
    // string, which is falsy too.
    expect(await isHidden()).toBe(false);
  }
});
