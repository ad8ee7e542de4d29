import {readdirSync, readFileSync} from 'node:fs';
import path from 'node:path';
import {pathToFileURL} from 'node:url';
import {findChromium} from './chromium.mjs';

async function startOfPage() {
  const {tsImport} = await import('tsx/esm/api');
  const {emailCss: css} = await tsImport('../../core/emailCss.ts', import.meta.url);
  return {
    EXPO_DOM_HOST_OS: 'android',
    initialProps: {
      names: ['onReady', 'onChange', 'onSelect', 'onFocus', 'onAnswer'],
      props: {html: '<p>Dear Ada,</p>', placeholder: '', label: 'Message', css},
    },
  };
}

/** Finds the page of the email editor: the one whose script contains the CSS class of emails. */
function findPage(folder) {
  const pages = readdirSync(folder).filter(name => name.endsWith('.html'));
  const page = pages.find(name => {
    const [, script] = readFileSync(path.join(folder, name), 'utf8').match(/<script src="([^"]+)"/) ?? [];
    return script && readFileSync(path.join(folder, script), 'utf8').includes('.letter {');
  });
  if (!page) throw new Error('The Android build has no page for the email editor.');
  return path.join(folder, page);
}

/** Opens the page of the email editor like the phone's web view, and writes a short email. */
export async function checkEmailPage(exported) {
  const folder = path.join(exported, 'www.bundle');
  const {chromium} = await import('@playwright/test');
  const browser = await chromium.launch({
    executablePath: await findChromium(),
    args: ['--allow-file-access-from-files'],
  });
  try {
    const page = await browser.newPage({viewport: {width: 360, height: 400}});
    await page.addInitScript(
      object => {
        window.said = [];
        window.ReactNativeWebView = {injectedObjectJson: () => object, postMessage: text => window.said.push(text)};
      },
      JSON.stringify(await startOfPage()),
    );
    await page.goto(pathToFileURL(findPage(folder)).href);
    await page.getByText('Dear Ada,').click(); // fails if the text isn't visible
    await page.keyboard.press('End');
    await page.keyboard.type(' thank you');
    const hasSaid = words => page.waitForFunction(told => window.said.some(text => text.includes(told)), words);
    await hasSaid('Dear Ada, thank you');

    // The app adds the signature to the text that it knew then. What was typed in the meantime must stay.
    await page.evaluate(heard => window._domRefProxy.setHtml(`${heard}<p>Mara</p>`, heard), '<p>Dear Ada, thank</p>');
    await page.keyboard.type('!');
    await hasSaid('<p>Dear Ada, thank you!</p><p>Mara</p>');

    for (let line = 0; line < 20; line++) await page.keyboard.press('Enter');
    await page.waitForFunction(() => {
      const {top, bottom} = getSelection().anchorNode.getBoundingClientRect();
      return top > 0 && bottom < innerHeight + 4; // the cursor isn't as high as its line
    });
    await page.evaluate(() => window._domRefProxy.format('list'));
    await page.evaluate(() => window._domRefProxy.format('underline'));
    await page.keyboard.type('Soon');
    await hasSaid('<li><u>Soon</u>');
    await page.waitForFunction(() => [...document.fonts].some(({status}) => status === 'loaded'));
  } catch (error) {
    throw new Error(`The email editor of the Android build doesn't work.\n${error.message}`);
  } finally {
    await browser.close();
  }
}
