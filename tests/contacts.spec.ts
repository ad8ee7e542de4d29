/*
 * Creates, edits and removes contacts through the screens of the app, and checks that other
 * screens follow each change. The tests mostly walk the same way as a member, from a project or
 * from the contacts tool, and go back through the screens to find outdated data. Where a certain
 * state is needed, such as a failing save or a project shared with a contact, it is prepared on
 * the test server before the step that depends on it.
 */
import {personId} from '@/server/seed/contacts';
import {button, expect, field, hold, signIn, tab, test} from './support/app';

test('a member adds a new collaborator with their company to a project, and removes them again', async ({page}) => {
  await signIn(page);
  await page.getByText('Hollis & June').click();
  await button(page, 'Project menu').click();
  await page.getByText('Add participant to project').click();
  await page.getByText('Collaborator').click();
  await button(page, 'Continue').click();
  await page.getByPlaceholder('Search contacts...').fill('Zelda Fitz');
  await button(page, 'Add Zelda Fitz').click();

  // Enter must move the focus to the next field. The keyboard types into whatever has the focus,
  // so a wrong order of fields would put the address or the number in the wrong place.
  await field(page, 'Full name*').press('Enter');
  await page.keyboard.type('zelda@mail.example');
  await page.keyboard.press('Enter');
  await page.keyboard.type('4155550000');
  // Looks for the area code alone, so the field may format the number in its own way.
  await expect(field(page, 'Phone number')).toHaveValue(/415/);

  await field(page, 'Company name*').fill('Fitz Cakes');
  await page.setViewportSize({width: 390, height: 500}); // like a phone with an open keyboard
  await field(page, 'Company name*').evaluate(input => input.scrollIntoView({block: 'center'}));
  // A ratio of 1 means that the whole button has to be visible in the low window, not just an edge
  // of it.
  await expect(button(page, 'SAVE')).toBeInViewport({ratio: 1});
  await page.setViewportSize({width: 390, height: 844});
  await page.keyboard.press('Enter');
  // The beginnings of two words are enough: "bak des" has to find "Bakery / Dessert".
  await field(page, 'Search company types').fill('bak des');
  await page.getByRole('radio', {name: 'Bakery / Dessert'}).click();
  await expect(page.getByText('Bakery / Dessert')).toBeVisible();
  await button(page, 'SAVE').click();
  await expect(page.getByText('Fitz Cakes', {exact: true})).toBeVisible();
  await button(page, 'Back').click();

  await tab(page, 'DETAILS').click();
  await button(page, "Don't allow").click();
  await page.getByRole('button', {name: /Zelda Fitz/}).click();
  await expect(page.getByText('Fitz Cakes - Bakery / Dessert')).toBeVisible();
  await button(page, 'EDIT').click();
  await expect(field(page, 'Company name*')).toBeFocused();
  await button(page, 'Back').click();
  await button(page, 'Remove from project').click();
  await button(page, 'Yes, remove').click();
  await expect(page.getByText('Successfully removed "Zelda"')).toBeVisible();
});

test('a member who leaves the contact form before saving fails gets the typed text back', async ({page, server}) => {
  const openForm = async () => {
    await button(page, 'Create').click();
    await button(page, 'Contact').click();
  };
  await signIn(page);
  await openForm();
  await field(page, 'Full name*').fill('Zelda Fitz');
  await field(page, 'Email*').fill('zelda@mail.example');
  await server.failNext('contact/');
  // The request is held back until the member has left the form, and meets the queued failure
  // after letGo() releases it. Without the hold, the error could arrive while the form is still
  // open.
  const letGo = await hold(page, 'contact/');
  await button(page, 'SAVE').click();
  await button(page, 'Back').click();
  await expect(field(page, 'Full name*')).toBeHidden();
  letGo();
  await expect(page.getByText('There was an error creating the contact')).toBeVisible();
  await openForm();
  await expect(field(page, 'Full name*')).toHaveValue('Zelda Fitz');
});

test("a member changes a contact's name and notes, and sees the changes on all screens", async ({page}) => {
  const person = (name: string) => page.getByRole('button', {name: new RegExp(name)});
  // Adds to the notes instead of replacing them, as type() doesn't clear a field. "Likes tea" and
  // the later " and cake" become "Likes tea and cake". The check of the focus makes sure that the
  // text doesn't get lost elsewhere.
  const note = async (text: string) => {
    await button(page, 'Edit private notes').click();
    await expect(field(page, 'Private notes')).toBeFocused();
    await page.keyboard.type(text);
  };
  await signIn(page);
  await tab(page, 'Tools').click();
  await page.getByText('Contacts', {exact: true}).click();
  await person('Hollis Grant').click();
  await note('Likes tea');
  await field(page, 'Full name*').fill('Hollis Moss');
  await button(page, 'SAVE').click();
  await expect(page.getByRole('heading', {name: 'Hollis Moss'})).toBeVisible();
  await button(page, 'Back').click();
  await expect(person('Hollis Moss')).toBeVisible();
  // The old name must be gone as well, or the list could be showing the contact twice.
  await expect(person('Hollis Grant')).toBeHidden();
  await button(page, 'Back').click();

  await tab(page, 'Projects').click();
  await page.getByRole('button', {name: 'Hollis & June'}).click();
  await tab(page, 'DETAILS').click();
  await button(page, "Don't allow").click();
  await person('Hollis Moss').click();
  await button(page, 'See more details').click();
  await note(' and cake');
  await button(page, 'SAVE').click();
  await expect(field(page, 'Full name*')).toBeHidden();
  await button(page, 'Back').click();
  await button(page, 'EDIT').click();
  await expect(field(page, 'Private notes')).toHaveValue('Likes tea and cake');
});

test("a project that is deleted from a contact's page disappears from all lists of the contact", async ({
  page,
  server,
}) => {
  const owner = await server.signIn();
  const {body} = await owner.post('events', {event_name: 'Boat day'});
  // Puts both the owner and the contact into the project, so that it is listed on the contact's
  // page. This happens before the page signs in, so the app loads the finished state.
  await server.set('project', body._id, {member_ids: [owner.id, personId('Hollis Grant')]});
  await signIn(page);
  await tab(page, 'Tools').click();
  await page.getByText('Contacts', {exact: true}).click();
  await page.getByRole('button', {name: /Hollis Grant/}).click();
  const all = page.getByRole('link', {name: 'View all projects'});
  await all.click();
  // The link disappears once the tap has worked, so the project is looked for after that.
  await expect(all).toBeHidden();
  await page.getByRole('button', {name: /Boat day/}).click();
  await button(page, 'Project menu').click();
  await page.getByText('Delete this workspace').click();
  await button(page, 'Yes, delete').click();
  // Expecting two matches catches a screen that still counts the deleted project, which a check of
  // the top screen alone would miss.
  await expect(page.getByText('ACTIVE: 4')).toHaveCount(2); // the page below shows the same text
});
