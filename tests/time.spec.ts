/*
 * Tests the time tracker, from starting and pausing the timer to filling in the entry and saving
 * it. The tests concentrate on moments when time could be lost, saved twice or saved in the wrong
 * place: failed requests, a reload, a switch to another business and a second browser tab.
 * `server.failNext` and `hold` control how saving goes, and the log of the server shows what was
 * sent.
 */
import {button, expect, field, hold, picture, signIn, tab, test} from './support/app';

test('a member tracks time for a project with an hourly rate, and saves it after a failure', async ({page, server}) => {
  await signIn(page);
  await tab(page, 'Tools').click();
  await page.getByRole('button', {name: /^Time tracker/}).click();
  await button(page, 'Start').click();
  const save = button(page, 'Save or edit time');
  // Time can't be saved while the timer runs. Pausing it enables this button.
  await expect(save).toBeDisabled();
  await picture(page, 'timer-running');
  // Pause and Save must also be within reach on a screen that is only 320 pixels high.
  await page.setViewportSize({width: 667, height: 320}); // a phone in landscape
  await button(page, 'Pause').click();
  await save.click();
  await page.setViewportSize({width: 390, height: 844});

  await button(page, 'Save').click();
  await expect(page.getByText('Please enter a description')).toBeVisible();
  await field(page, 'Description*').fill('Culling');
  await field(page, 'Hourly rate').fill('60');
  // The name of the button contains the duration. The timer ran just for moments, yet the form
  // shows a full minute.
  await button(page, 'Duration*, 0hrs 1min').click();
  await page.getByLabel('Hours').selectOption('1');
  await button(page, 'OK').click();
  // Only the hours were changed, so the minute from the timer stays. 61 minutes at $60 an hour are
  // $61.00.
  await expect(page.getByText('1hrs 1min x $60 = $61.00')).toBeVisible();
  await button(page, 'Connect to a project').click();
  await page.getByRole('button', {name: /^Hollis & June/}).click();
  await expect(page.getByText('Connected to Hollis & June')).toBeVisible();
  await page.keyboard.press('Escape'); // the list of projects may still be closing
  // Escape on a form with changes asks whether to discard them. This answer returns to the form
  // with its entries intact.
  await button(page, 'Keep editing').click();
  await picture(page, 'time-entry');

  const gone = 'This project could not be found.';
  // Here the server answers with a reason, which the app must show as it is.
  await server.failNext('time_trackings/*', 404, {body: {error_message: gone}});
  await button(page, 'Save').click();
  await expect(page.getByRole('alertdialog')).toContainText(gone);
  await button(page, 'OK').click();
  // This failure is set up without a status or a message, and the app must warn that the entry may
  // have been saved despite it.
  await server.failNext('time_trackings/*');
  await button(page, 'Save').click();
  await expect(page.getByText(/^Your entry may already be saved/)).toBeVisible();
  // The entry and the warning must both survive a reload: the dialog below still names “Culling”.
  await page.reload();
  await button(page, 'Time tracker').click();
  await save.click();
  await expect(page.getByRole('alertdialog', {name: '“Culling”'})).toHaveText(/^.*Your entry may already be saved/);
  await picture(page, 'time-entry-again');
  await button(page, 'OK').click();
  // Has to be set up before the tap on Save. It keeps the request pending, so that Escape is
  // pressed while the entry is being saved.
  const letGo = await hold(page, 'time_trackings/*');
  await button(page, 'Save').click();
  await page.keyboard.press('Escape'); // the entry is being saved, so it's too late to discard it
  letGo();
  await expect(page.getByText('1hrs 1min hours logged successfully to project Hollis & June!')).toBeVisible();
  await expect(page.getByText('Discard your changes?')).toHaveCount(0);
  // Takes the last matching request, as the log may also contain the attempts that failed.
  const [entry] = (await server.requests()).filter(({path}) => path.includes('time_trackings')).slice(-1);
  // 61 minutes are 1.0167 hours, sent as "1.02". At $60 that would give $61.20, so the $61.00 on
  // the form can't come from the rounded hours.
  expect(entry.body).toMatchObject({hours: '1.02', rate: '60.00', description: 'Culling'});
});

test('a member logs time for a new project that they create from the time form', async ({page}) => {
  await signIn(page);
  await tab(page, 'Tools').click();
  await page.getByRole('button', {name: /^Time tracker/}).click();
  await button(page, 'OR LOG TIME MANUALLY').click();
  await field(page, 'Description*').fill('Scouting');
  // No timer has run, so the name of the button has no duration in it yet.
  await button(page, 'Duration*').click();
  await page.getByLabel('Hours').selectOption('1');
  await button(page, 'OK').click();
  await button(page, 'Connect to a project').click();
  await button(page, 'Create a new project').click();
  await field(page, 'Project name*').fill('Moss family');
  await button(page, 'Next: add client to project').click();
  await button(page, 'SKIP').click();
  await expect(page.getByText('Connected to Moss family')).toBeVisible();
  // The way through the project form and back must not lose what was typed before.
  await expect(field(page, 'Description*')).toHaveValue('Scouting');

  // Holding the request keeps the progress bar on the screen long enough to be checked and
  // pictured.
  const letGo = await hold(page, 'time_trackings/*');
  await button(page, 'Save').click();
  await expect(page.getByRole('progressbar')).toBeVisible();
  await picture(page, 'time-entry-saving');
  letGo();
  await expect(page.getByText('1hrs 0min hours logged successfully to project Moss family!')).toBeVisible();
});

test('time tracked for a project is saved to another business only after the member has confirmed that', async ({
  page,
  server,
}) => {
  await signIn(page);
  await tab(page, 'Tools').click();
  await page.getByRole('button', {name: /^Time tracker/}).click();
  await button(page, 'Start').click();
  await expect(button(page, 'Save or edit time')).toBeDisabled(); // the timer is running
  await button(page, 'Pause').click();
  await button(page, 'Save or edit time').click();
  await button(page, 'Connect to a project').click();
  await page.getByRole('button', {name: /^Hollis & June/}).click();
  await expect(page.getByText('Connected to Hollis & June')).toBeVisible();
  await page.keyboard.press('Escape');
  await page.keyboard.press('Escape');

  await tab(page, 'Notifications').click();
  await button(page, 'Juniper Lane Studio').click();
  // The paused time stays connected to Hollis & June, a project of the business that the member
  // leaves here. That's why saving has to ask first.
  await page.getByRole('radio', {name: 'Harbor Paper'}).click();
  await expect(button(page, 'Harbor Paper')).toBeVisible();
  await button(page, 'Time tracker').click();
  await button(page, 'Save or edit time').click();
  await field(page, 'Description*').fill('Culling');
  await button(page, 'Save').click();
  await expect(page.getByText('Save to Harbor Paper?')).toBeVisible();
  await expect(page.getByText(/“Hollis & June” in another company of yours/)).toBeVisible();
  await button(page, 'Cancel').click();
  // Cancel must send nothing. The log is empty of time entries up to here, so the entry can only
  // come from the confirmed attempt below.
  expect((await server.requests()).filter(({path}) => path.includes('time_trackings'))).toEqual([]);
  await button(page, 'Save').click();
  // The form behind the dialog has a Save button too, so the search is limited to the dialog.
  await page.getByRole('alertdialog').getByRole('button', {name: 'Save'}).click();
  // The exclamation mark follows "successfully" directly. With a project, its name would stand in
  // between, as in "to project Hollis & June!".
  await expect(page.getByText(/hours logged successfully!/)).toBeVisible();
});

test("all browser tabs show the same timer, and its time isn't saved twice", async ({page, server}) => {
  await signIn(page);
  // A page of the same context shares cookies and storage with the first, so it needs no login of
  // its own.
  const other = await page.context().newPage();
  await other.goto('/');
  await tab(other, 'Projects').waitFor();
  await tab(page, 'Tools').click();
  await page.getByRole('button', {name: /^Time tracker/}).click();
  await button(page, 'Start').click();
  await button(other, 'Time tracker').click();
  await expect(button(other, 'Save or edit time')).toBeDisabled();
  await button(other, 'Pause').click();

  // Both tabs have the form open with a description before either one saves, so each of them could
  // send the same time.
  for (const one of [page, other]) {
    await button(one, 'Save or edit time').click();
    await field(one, 'Description*').fill('Culling');
  }
  // The bar lies below the open form and may be hidden from assistive technology, hence
  // `includeHidden`. Its count tells whether this tab still has a timer.
  const barBelow = other.getByRole('button', {name: 'Time tracker', exact: true, includeHidden: true});
  await expect(barBelow).toHaveCount(1);
  await button(page, 'Save').click();
  await expect(page.getByText(/hours logged successfully!/)).toBeVisible();
  // Waits until the news of the save has reached the other tab. Tapping Save there any earlier
  // would test a race instead of the question.
  await expect(barBelow).toHaveCount(0);

  await button(other, 'Save').click();
  await expect(other.getByRole('alertdialog', {name: 'Save this time?'})).toBeVisible();
  await picture(other, 'time-saved-elsewhere');
  await button(other, 'Cancel').click();
  // Cancel returns to the form and keeps the text, and the log below must still hold just the one
  // entry from the first tab.
  await expect(field(other, 'Description*')).toHaveValue('Culling');
  expect((await server.requests()).filter(({path}) => path.includes('time_trackings'))).toHaveLength(1);
});
