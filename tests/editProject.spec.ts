/*
 * Changes a project's details, notes, tasks and participants, and checks that nothing the member
 * has entered is lost or wrongly shown as saved. The tests begin by signing in and opening the
 * same project through openProject, and some go on to its details with openDetails. Saving is made
 * to fail once on the server, the screen is checked, and the same action is then repeated, which
 * works because the queued failure has been used up.
 */
import type {Page} from '@playwright/test';
import {eventId, projectId} from '@/server/seed/projects';
import {accessibilityViolations} from './support/accessibilityViolations';
import {button, expect, field, picture, signIn, test} from './support/app';

async function openProject(page: Page, name: string) {
  await signIn(page);
  // The name may appear more than once in the list, so the first match is taken. The heading then
  // proves that the project itself is open.
  await page.getByText(name, {exact: true}).first().click();
  await expect(page.getByRole('heading', {name})).toBeVisible();
}

async function openDetails(page: Page) {
  await page.getByText('DETAILS', {exact: true}).click();
  await button(page, "Don't allow").click(); // the request to read the phone's calendar
}

test("a member who can't save the details of a project keeps them in the form until saving succeeds", async ({
  page,
  server,
}) => {
  await openProject(page, 'Hollis & June');
  await button(page, 'Project menu').click();
  await button(page, 'Edit project details').click();
  // Two letters are too few for a name: the form treats "Ho" like a missing name and doesn't allow
  // saving.
  await field(page, 'Project name*').fill('Ho');
  await expect(page.getByText('A project name is required')).toBeVisible();
  await expect(button(page, 'SAVE')).toBeDisabled();

  await field(page, 'Project name*').fill('Hollis, June & all');
  await field(page, 'About').fill('Everything moves into the barn.');
  await button(page, 'End date').click();
  // Accepts the date that the picker offers, which lies before the project's start and so brings
  // up the error. With a date set, the button's name begins with "End date,", which is why it is
  // found by a pattern from here on.
  await button(page, 'OK').click();
  await expect(page.getByText("Can't precede start date")).toBeVisible();
  await page.getByRole('button', {name: /^End date,/}).click();
  await button(page, 'Clear date').click();
  await expect(page.getByText("Can't precede start date")).toBeHidden();
  await expect(page.getByText('SCHEDULED SESSIONS').last()).toBeVisible();
  expect(await accessibilityViolations(page)).toEqual([]);
  await picture(page, 'edit-project');

  // Hits the first SAVE. The form must stay open with its text, so that the second SAVE can send
  // the same details again.
  await server.failNext(`events/${eventId('Hollis & June')}`);
  await button(page, 'SAVE').click();
  await expect(page.getByText('Oops... failed to save project details')).toBeVisible();
  await expect(field(page, 'About')).toHaveValue('Everything moves into the barn.');
  await button(page, 'SAVE').click();
  await expect(page.getByRole('heading', {name: 'Hollis, June & all'})).toBeVisible();
});

test('a note is saved even if the member leaves at once, and an empty note is deleted', async ({page}) => {
  await openProject(page, 'Hollis & June');
  await openDetails(page);
  const openNotes = () => page.getByRole('link', {name: /^See/}).click();
  await openNotes();
  await button(page, 'Add new note').click();
  // A locator is looked up anew at each use, so this is whichever note is at the top at that
  // moment: first the written note, then the empty one, and the written one again after the empty
  // one has been deleted.
  const newest = page.getByRole('textbox', {name: /^Note from/}).first();
  await expect(newest).toBeFocused();
  await newest.fill('Bring boards for the arch.');
  await picture(page, 'notes');
  // Leaves without waiting for any sign of saving, so the app has to finish that after the notes
  // are closed. The last button is taken because a screen underneath may have one with the same
  // name.
  await button(page, 'Back').last().click();
  await expect(page.getByRole('button', {name: /Bring boards for the arch/})).toBeVisible();

  await openNotes();
  await button(page, 'Add new note').click();
  await expect(newest).toHaveValue('');
  await button(page, 'Back').last().click();
  await openNotes();
  await expect(newest).toHaveValue('Bring boards for the arch.');
});

test('a task is only checked off if the server has saved that, and a new task appears in the list', async ({
  page,
  server,
}) => {
  await openProject(page, 'Hollis & June');
  await page.getByText('Only visible to you & team members.').click();
  const task = page.getByRole('checkbox', {name: 'Call the vineyard about parking'});
  // Limited to PUT, which is the update of a task, so that loading tasks still works.
  await server.failNext('tasks/*', 503, {method: 'PUT'});
  await task.click();
  await expect(page.getByText('Failed to update task')).toBeVisible();
  // The check mark must not stay after the failure. The second tap gets through, and the finished
  // task leaves the list.
  await expect(task).not.toBeChecked();
  await task.click();
  await expect(task).toBeHidden();
  expect(await accessibilityViolations(page)).toEqual([]);
  await picture(page, 'project-tasks');
  // Checking off this task asks for a confirmation first, and then puts a message into the
  // project's activity.
  await page.getByRole('checkbox', {name: /Thank June for reaching out/}).click();
  await button(page, 'Confirm').click();
  await expect(page.getByText('Thank you for reaching out')).toBeAttached(); // in the activity below

  await button(page, 'New task').click();
  await field(page, 'Task description').fill('Order the candles');
  await button(page, 'SAVE').click();
  await expect(page.getByRole('checkbox', {name: 'Order the candles'})).toBeVisible();
  const {requests} = server;
  // Reads the requests that the server has recorded, as the screen can't show which project the
  // task was sent for. If no such request exists, made is undefined and the next check fails.
  const made = (await requests()).find(({method, path}) => method === 'POST' && path.endsWith('/tasks'));
  expect(made?.body).toMatchObject({workspace_id: projectId('Hollis & June')});

  await server.failNext(`tasks/workspaces/${projectId('Hollis & June')}`);
  await page.getByRole('button', {name: /^All tasks/}).click();
  await page.getByRole('radio', {name: /^Completed/}).click();
  await expect(page.getByText('Tasks could not be loaded')).toBeVisible();
  // After a change of the filter, the tasks of the old filter must not stay below the error, since
  // they don't belong to the new choice.
  await expect(page.getByRole('checkbox', {name: 'Order the candles'})).toBeHidden();
  await picture(page, 'project-tasks-failed');
  await button(page, 'TRY AGAIN').click();
  // The task finished earlier is now in the list of completed ones, which shows that the retry has
  // used the new filter.
  await expect(task).toBeChecked();
});

test('a member adds a new client to a project, and can enter a missing email address', async ({page}) => {
  await openProject(page, 'Hollis & June');
  await openDetails(page);
  await button(page, 'Add participants').click();
  await button(page, 'Continue').click();
  await field(page, 'Search contacts...').fill('Zoe Marsh');
  // Nobody of this name is offered, so the typed name itself becomes the new client. It has no
  // address yet, which the form must point out on SAVE.
  await button(page, 'Add Zoe Marsh').click();
  await button(page, 'SAVE').click();
  await expect(page.getByText('Please enter an email')).toBeVisible();
  await field(page, 'Email*').fill('zoe@mail.example');
  await picture(page, 'new-client');
  await button(page, 'SAVE').click();
  await expect(page.getByRole('heading', {name: 'Zoe Marsh'})).toBeVisible();
  expect(await accessibilityViolations(page)).toEqual([]);
  await picture(page, 'client');
});
