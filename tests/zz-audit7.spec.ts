/*
 * Walks through one project's views and prints the accessibility breaches of each as JSON. Nothing
 * is asserted about them, so only a step that can't be carried out fails the test.
 */
import {button, signIn, tab, test} from './support/app';
import {breaches} from './support/breaches';
test('a11y', async ({page}) => {
  await signIn(page);
  await page.getByText('Hollis & June').click();
  await page.getByTestId('project.view.task.banner').waitFor();
  // The fixed pause lets the view settle before it is scanned.
  await page.waitForTimeout(800);
  console.log('ACTIVITY', JSON.stringify(await breaches(page), null, 1));
  await tab(page, 'FILES').click(); await page.waitForTimeout(800);
  console.log('FILES', JSON.stringify(await breaches(page), null, 1));
  await tab(page, 'DETAILS').click(); await button(page, 'Allow').click(); await page.waitForTimeout(800);
  console.log('DETAILS', JSON.stringify(await breaches(page), null, 1));
  await button(page, 'Stage: RETAINER PAID').click(); await page.waitForTimeout(1200);
  console.log('MOVE', JSON.stringify(await breaches(page), null, 1));
});
