/*
 * Turns the phone's window into a PNG by writing it as an HTML page and photographing this page in
 * Chromium. The browser and its page are created by the first `paint` and reused, so calls must
 * not overlap: they share the page and one HTML file.
 */
import {mkdirSync, writeFileSync} from 'node:fs';
import path from 'node:path';
import {pathToFileURL} from 'node:url';
import {type Browser, chromium, type Page} from '@playwright/test';
import type {Phone} from '../Phone';
import {WINDOW} from '../window/measures';
import {pageOf} from './paint';

export class Painter {
  private browser?: Browser;
  private page?: Page;

  constructor(
    private readonly folder: string,
    private readonly scale = 2,
  ) {
    mkdirSync(folder, {recursive: true});
  }

  async paint({window, webPages}: Phone, name: string) {
    this.browser ??= await chromium.launch({executablePath: process.env.CHROMIUM || undefined});
    this.page ??= await this.browser.newPage({viewport: WINDOW, deviceScaleFactor: this.scale});
    const html = path.join(this.folder, '.page.html');
    writeFileSync(html, pageOf(window, await webPages.pictures()));
    await this.page.goto(pathToFileURL(html).href);
    // Each run of other characters becomes one hyphen: "type Email = a@b" gives
    // "type-Email-a-b.png".
    const file = path.join(this.folder, `${name.replace(/[^\w-]+/g, '-')}.png`);
    await this.page.screenshot({path: file});
    return file;
  }
}
