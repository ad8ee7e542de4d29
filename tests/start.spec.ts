/*
 * Checks what a person meets right after opening the app: the framed view on a wide screen, terms
 * of service that have changed or soon will, and the offer of help after shaking the phone. The
 * first test stops at the login screen. The others go through `signIn`, and the demo member chosen
 * there decides which notice appears.
 */
import {accessibilityViolations} from './support/accessibilityViolations';
import {button, expect, picture, signIn, tab, test} from './support/app';

test.describe('on a wide screen', () => {
  test.use({viewport: {width: 1280, height: 900}, isMobile: false, hasTouch: false});

  test("the app is shown in a frame of a phone's size, and the page around it loads none of its scripts", async ({
    page,
  }) => {
    await page.goto('/');
    const phone = page.frameLocator('iframe');
    await expect(phone.getByRole('button', {name: 'Log in', exact: true})).toBeVisible();
    await picture(page, 'wide-screen');
    const loaded = await page.evaluate(() => performance.getEntriesByType('resource').map(({name}) => name));
    // Resource entries belong to the outer document alone. What the app loads inside the iframe is
    // listed in the iframe's own timeline, so it doesn't count here.
    expect(loaded.filter(name => name.endsWith('.js'))).toEqual([]);
    // The function runs in the window of the frame, so these are the frame's measures and not the
    // 1280 x 900 of the page.
    expect(await phone.locator('html').evaluate(() => [innerWidth, innerHeight])).toEqual([390, 844]);
    // Some browsers show scroll bars that take space. They would make the app narrower.
    expect(await phone.locator('body').evaluate(body => getComputedStyle(body).scrollbarWidth)).toBe('none');

    // This happens if a phone is in landscape when the page opens, and is then turned.
    await page.setViewportSize({width: 360, height: 640});
    // This assertion retries until the new style applies. The size below is read just once, so it
    // has to come afterwards.
    await expect(page.locator('iframe')).toHaveCSS('border-radius', '0px');
    expect(await phone.locator('html').evaluate(() => [innerWidth, innerHeight])).toEqual([360, 640]);
  });
});

test('new terms stay open until the member accepts them, and then the member can use the app', async ({
  page,
  server,
}) => {
  const terms = page.getByText('Our terms of service have changed.');
  await signIn(page, 'new');
  await terms.waitFor();
  await page.keyboard.press('Escape');
  await picture(page, 'terms');
  expect(await accessibilityViolations(page)).toEqual([]);
  await button(page, 'I agree').click();
  await expect(terms).toBeHidden();
  // Reads the server's log anew on each poll, as the answer may arrive after the terms have
  // closed. A second acceptance would give [200, 200] and fail.
  const acceptances = async () =>
    (await server.requests()).filter(({path}) => path.endsWith('accept_terms_of_service')).map(({status}) => status);
  await expect.poll(acceptances).toEqual([200]);
  await tab(page, 'Tools').click();
});

test('a member opens the page with the new terms from the notice about them', async ({page}) => {
  await signIn(page, 'birthday');
  const notice = page.getByText('Our terms of service are changing next month.');
  await expect(page.getByText(/^Happy Birthday/)).toBeVisible();
  // The birthday card comes first, and the notice has to wait until Escape has closed the card.
  await expect(notice).toBeHidden();
  await page.keyboard.press('Escape');
  await expect(notice).toBeVisible();
  await button(page, 'VIEW').click();
  await expect(
    page.frameLocator('iframe[title="Web page"]').getByText('What you and your clients write in it stays yours.'),
  ).toBeVisible();
  await picture(page, 'terms-page');
  expect(await accessibilityViolations(page)).toEqual([]);
  await button(page, 'Back').click();
  await expect(tab(page, 'Projects')).toBeVisible();
});

test('a member who shakes the phone is offered help', async ({page}) => {
  await signIn(page);
  await expect(async () => {
    await page.evaluate(() => {
      // Gravity alone gives about 9.8, so 30 along one axis is a strong jolt.
      const jolt = {accelerationIncludingGravity: {x: 30, y: 0, z: 0}};
      for (let count = 0; count < 3; count++) dispatchEvent(new DeviceMotionEvent('devicemotion', jolt));
    });
    await expect(page.getByText('Would you like to report an issue to Quillnest?')).toBeVisible({timeout: 1000});
  }).toPass(); // the app only detects shaking some time after its start
});
