/*
 * Takes a member through the brand settings: an empty name is refused, a draft survives a reload,
 * and a failed save keeps the entries for the next attempt. The steps build on each other, as the
 * name, color and logo entered early are what the last checks look for.
 */
import {button, expect, field, picture, signIn, tab, test} from './support/app';

test('a member changes the name, color and logo of the business, and loses nothing when saving fails', async ({
  page,
  server,
}) => {
  await signIn(page);
  await tab(page, 'Settings').click();
  const open = () => page.getByRole('button', {name: /^Brand elements/}).click();
  await open();
  const name = field(page, 'Company name');
  await name.fill('');
  await button(page, 'SAVE').click();
  await expect(page.getByText('Please fill in your company name')).toBeVisible();

  await name.fill('Juniper & Lane');
  // Nothing has been saved at this point, so the name has to come back from a kept draft.
  await page.reload();
  await tab(page, 'Settings').click();
  await open();
  await expect(name).toHaveValue('Juniper & Lane');
  await page.getByRole('button', {name: /^Brand color/}).click();
  await field(page, 'Hex code').fill('#2F7D6B');
  await button(page, 'DONE').click();
  await picture(page, 'brand');
  await button(page, 'Preview your company branding').click();
  await expect(page.getByText('Brand elements preview')).toBeVisible();
  await expect(page.getByText('Juniper & Lane', {exact: true})).toBeVisible();
  await picture(page, 'brand-preview');
  await page.keyboard.press('Escape');
  await expect(page.getByText('Brand elements preview')).toBeHidden();

  await button(page, 'Edit logo').click();
  await page.getByText('Replace', {exact: true}).click();
  // The file chooser event must be awaited before the tap that causes it.
  const chooser = page.waitForEvent('filechooser');
  await page.getByText('Existing photo from device').click();
  await (await chooser).setFiles('server/pictures/thumbnails/roses.webp');
  await button(page, 'Done').click();
  await expect(button(page, 'Done')).toBeHidden();

  // Going back with unsaved changes brings up a question, and "Keep editing" must leave the
  // entries as they are.
  await page.goBack();
  await button(page, 'Keep editing').click();
  // Limited to PUT, so that reading the company doesn't use up the failure.
  await server.failNext('companies/*', 503, {method: 'PUT'});
  await button(page, 'SAVE').click();
  await expect(page.getByText("Your brand info didn't upload. Please try again")).toBeVisible();
  // The upload's response holds the address of the stored logo, which is fetched below to check
  // its real format.
  const uploaded = page.waitForResponse('**/v1_1/quillnest/upload');
  await button(page, 'SAVE').click();
  await expect(page.getByText('Your brand elements successfully saved.')).toBeVisible();
  const logo = await page.request.get((await (await uploaded).json()).secure_url);
  expect(logo.headers()['content-type']).toBe('image/png'); // JPEG has no transparent background
  await open();
  await expect(name).toHaveValue('Juniper & Lane');
  await expect(button(page, 'Brand color, #2F7D6B')).toBeVisible();
});
