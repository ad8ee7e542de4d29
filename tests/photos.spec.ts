/*
 * Uploads two images from the library and watches the messages about it. The first test lets one
 * upload fail at full speed, then slows the network down so that the progress can be followed
 * across screens. The second leaves the request unanswered and moves a fake clock instead of
 * waiting.
 */
import type {Page} from '@playwright/test';
import {accessibilityViolations} from './support/accessibilityViolations';
import {button, expect, picture, signIn, tab, test} from './support/app';

const KB_PER_S = 1000;
const MB = 1024 * 1024;
/** On a busy machine, Playwright needs half a minute to pass 12 MB to the page. */
const MS_FOR_12_MB = 90_000;

/** In bytes per second. */
async function limitUploads(page: Page, uploadThroughput: number) {
  // Playwright offers such a session only in Chromium.
  const session = await page.context().newCDPSession(page);
  await session.send('Network.enable');
  const limits = {offline: false, latency: 0, downloadThroughput: -1, uploadThroughput};
  await session.send('Network.emulateNetworkConditions', limits);
}

/**
 * Both files share one buffer, so the default size makes 2 × 6 MB.
 */
async function uploadTwoPhotos(page: Page, size = 6 * MB) {
  const photo = await page.screenshot({type: 'jpeg'});
  const buffer = Buffer.concat([photo, Buffer.alloc(size)]); // bytes after the end of an image are ignored
  await button(page, 'Upload to my library').click();
  // The wait has to start before the click, or the event of the chooser could be missed.
  const [chooser] = await Promise.all([
    page.waitForEvent('filechooser'),
    page.getByText('Existing photo from device').click(),
  ]);
  const files = ['Barn.jpg', 'Arch.jpg'].map(name => ({name, mimeType: 'image/jpeg', buffer}));
  await chooser.setFiles(files);
}

const progress = (page: Page) => page.getByRole('status').getByText(/^Uploading images \| \d+%$/);

test('an upload of 12 MB goes on when the member leaves the library, and a failed upload is reported', async ({
  page,
  server,
}) => {
  await signIn(page);
  await tab(page, 'Tools').click();
  await button(page, 'Library').click();
  await button(page, 'Upload to my library').waitFor();
  expect(await accessibilityViolations(page)).toEqual([]);
  await server.failNext('/v1_1/quillnest/upload');
  // The message may already have closed when `setFiles` returns, so both have to run at the same time.
  const failure = page.getByText('Oops... failed to upload image');
  await Promise.all([expect(failure).toBeVisible({timeout: MS_FOR_12_MB}), uploadTwoPhotos(page)]);

  // At 100,000 bytes per second, more than 12,582,912 bytes take over two minutes, long enough to
  // leave the library meanwhile.
  await limitUploads(page, 100 * KB_PER_S);
  await uploadTwoPhotos(page);
  await expect(progress(page)).toBeVisible();
  await picture(page, 'upload');
  await button(page, 'Back').click();

  await tab(page, 'Projects').click();
  await expect(progress(page)).toBeVisible();
});

test('an upload fails after a minute without a response from the image host', async ({page}) => {
  await signIn(page);
  await tab(page, 'Tools').click();
  await button(page, 'Library').click();
  // The handler neither answers nor continues the request, so it stays open.
  await page.route('**/v1_1/quillnest/upload', () => {});
  await page.clock.install();
  const isSent = page.waitForRequest('**/v1_1/quillnest/upload');
  await uploadTwoPhotos(page, 0);
  // The clock may only move once the request is out, as its time limit would otherwise not be
  // running yet.
  await isSent;
  await page.clock.runFor(61_000);
  await expect(page.getByText('Oops... failed to upload image')).toBeVisible();
});
