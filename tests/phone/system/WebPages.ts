import path from 'node:path';
import {pathToFileURL} from 'node:url';
import {type Browser, type BrowserContext, chromium, type Page} from '@playwright/test';
import {root} from '@/server/root';
import type {Phone} from '../Phone';
import {focus} from '../window/behaviours';
import type {View} from '../window/View';
import type {Behaviour} from '../window/Window';
import {askBeforeLinks} from './pageLinks';

const build = path.join(root, '.cache/phone');

/** Pages that are part of the app have another path on a phone. */
const placeOf = (uri: string) => uri.replace('file:///android_asset', pathToFileURL(build).href);

/** Marks the console messages that are meant for the app. All others are ordinary log messages. */
const MARK = 'to the app: ';

type Header = {name: string; value: string};

/** The names of the native views of both packages for web views. */
const VIEW = 'RNCWebView';
const DOM_VIEW = 'ViewManagerAdapter_ExpoDomWebViewModule';

export const isWebView = ({name}: View) => name === VIEW || name === DOM_VIEW;

interface Opened {
  page: Promise<Page>;
  address?: string;
  underWay: number;
}

const hasRoom = ({place}: View) => place.width > 1 && place.height > 1;

/** Replaces the native web views. Each one is a page in a real browser, and exchanges messages with the app. */
export class WebPages {
  private browser?: Promise<Browser>;
  private context?: Promise<BrowserContext>;
  private readonly opened = new Map<View, Opened>();

  constructor(private readonly phone: Phone) {}

  get isQuiet() {
    return [...this.opened].every(([view, {underWay}]) => underWay <= 0 || !hasRoom(view));
  }

  private start() {
    this.browser ??= chromium.launch({
      executablePath: process.env.CHROMIUM || undefined,
      args: ['--allow-file-access-from-files'],
    });
    this.context ??= this.browser.then(browser => browser.newContext({hasTouch: true, isMobile: true}));
    return this.context;
  }

  /** What the native view does when React creates, changes or removes it, or sends a command. */
  private readonly behaviour: Behaviour = {
    come: (view: View) => {
      const page = this.prepare(view);
      page.catch(error => this.phone.log.push(`web page: ${error}`));
      this.opened.set(view, {page, underWay: 0});
      this.visit(view);
    },
    change: (view: View) => this.visit(view),
    go: (view: View) => {
      if (this.phone.window.focused === view) focus(this.phone.window, undefined);
      void this.close(view);
    },
    obey: (view: View, command: string, [given]: unknown[]) => {
      if (command === 'injectJavaScript') void this.within(view, page => page.evaluate(String(given)));
      if (command === 'reload') void this.within(view, page => page.reload());
      if (command === 'postMessage') {
        void this.within(view, page =>
          page.evaluate(`document.dispatchEvent(new MessageEvent('message', {data: ${JSON.stringify(given)}}))`),
        );
      }
    },
  };

  readonly behaviours = {[VIEW]: this.behaviour, [DOM_VIEW]: this.behaviour};

  /** The functions that the app can call on Expo's web view. */
  readonly domModule = {
    ViewPrototypes: {
      ExpoDomWebViewModule: {injectJavaScript: this.obeying('injectJavaScript'), reload: this.obeying('reload')},
    },
  };

  /** Returns a function that sends this command to a web view. Expo calls it with the view's tag in `this`. */
  private obeying(command: string) {
    const {behaviour, opened} = this;
    return async function (this: {nativeTag: number}, ...given: unknown[]) {
      const view = [...opened.keys()].find(({tag}) => tag === this.nativeTag);
      if (view) behaviour.obey?.(view, command, given);
    };
  }

  private async close(view: View) {
    const opened = this.opened.get(view);
    this.opened.delete(view);
    await opened?.page.then(page => page.close()).catch(() => {});
  }

  /**
   * Closes all pages, as Android may do to free memory while the app is in the background. Their views then ignore
   * further commands.
   */
  async loseMemory() {
    for (const view of [...this.opened.keys()]) {
      await this.within(view, page => page.evaluate("document.dispatchEvent(new Event('visibilitychange'))"));
      void this.close(view); // doesn't wait: a page that is still loading may never finish
      this.phone.window.sendSoon(view, 'topRenderProcessGone', {didCrash: false});
    }
  }

  private async within<Result>(view: View, run: (page: Page) => Promise<Result>) {
    const opened = this.opened.get(view);
    if (!opened) return;
    try {
      return await run(await opened.page);
    } catch (error) {
      if (this.opened.has(view)) this.phone.log.push(`web page: ${error}`);
    }
  }

  private async prepare(view: View) {
    const page = await (await this.start()).newPage();
    const {injectedJavaScriptBeforeContentLoaded: before, injectedJavaScriptObject: object} = view.props;
    page.on('console', message => {
      const text = message.text();
      if (!text.startsWith(MARK) || !this.opened.has(view)) return;
      this.phone.window.send(view, 'topMessage', {data: text.slice(MARK.length), url: page.url()});
    });
    const bridge = `{
      const {debug} = console;
      window.ReactNativeWebView = {postMessage: data => debug(${JSON.stringify(MARK)} + data)};
    }`;
    // Expo passes the text on unchanged. The other package puts it into a template string, which changes backslashes.
    const text = view.name === DOM_VIEW ? JSON.stringify(object) : `\`${object}\``;
    await page.addInitScript(bridge);
    await page.addInitScript(`window.ReactNativeWebView.injectedObjectJson = () => ${text}`);
    await page.evaluate(bridge); // the app may already send messages to the empty page, before the first URL is opened
    if (before) await page.addInitScript(before);
    if (view.name === VIEW) await askBeforeLinks(this.phone, view, page);
    page.on('request', () => this.count(view, 1));
    page.on('requestfinished', () => this.count(view, -1));
    page.on('requestfailed', () => this.count(view, -1));
    page.on('pageerror', error => this.phone.log.push(`web page: ${error.stack}`));
    return page;
  }

  private visit(view: View) {
    const opened = this.opened.get(view);
    const {uri, html, headers = []} = view.props.newSource ?? view.props.source ?? {};
    const address = uri ?? html;
    if (!opened || !address || opened.address === address) return;
    opened.address = address;
    this.count(view, 1);
    const visited = this.within(view, async page => {
      await this.fit(view, page);
      const state = {url: uri ?? 'about:blank', title: '', loading: false, canGoBack: false, canGoForward: false};
      const tell = (event: string, loading: boolean) => {
        const isTold = view.name === VIEW; // Expo's view doesn't send these events
        if (isTold) this.phone.window.send(view, event, {...state, loading, navigationType: 'other'});
      };
      tell('topLoadingStart', true);
      if (uri) {
        await this.lendCookies(uri);
        await page.setExtraHTTPHeaders(Object.fromEntries(headers.map(({name, value}: Header) => [name, value])));
        await page.goto(placeOf(uri));
      } else await page.setContent(html);
      const {injectedJavaScript} = view.props;
      if (injectedJavaScript) await page.evaluate(`(() => {${injectedJavaScript}\n})()`);
      tell('topLoadingFinish', false);
    });
    void visited.finally(() => this.count(view, -1));
  }

  private count(view: View, change: number) {
    const opened = this.opened.get(view);
    if (opened) opened.underWay += change;
  }

  private async lendCookies(url: string) {
    if (!url.startsWith('http')) return;
    const cookies = Array.from(this.phone.network.cookiesFor(url), ([name, value]) => ({name, value, url}));
    if (cookies.length) await (await this.start()).addCookies(cookies);
  }

  private async fit(view: View, page: Page) {
    const {width, height} = view.place;
    await page.setViewportSize({width: Math.max(1, Math.round(width)), height: Math.max(1, Math.round(height))});
  }

  async open(view: View) {
    return this.within(view, async page => {
      await this.fit(view, page);
      return page;
    });
  }

  /** Takes a screenshot of each visible page, as a `data:` URL. */
  async pictures() {
    const found = new Map<View, string>();
    for (const view of this.opened.keys()) {
      if (!hasRoom(view)) continue;
      await this.within(view, async page => {
        await this.fit(view, page);
        found.set(view, `data:image/png;base64,${(await page.screenshot()).toString('base64')}`);
      });
    }
    return found;
  }

  tap(view: View, x: number, y: number) {
    return this.within(view, async page => {
      await this.fit(view, page);
      // When a web view gets the focus back, the focused element of its page gets another `focus` event.
      const isBack = this.phone.window.focused !== view;
      if (isBack) await page.evaluate(() => document.activeElement?.dispatchEvent(new FocusEvent('focus')));
      await page.mouse.click(x, y);
      const isField = await page.evaluate(
        () => !!document.activeElement?.matches('input, textarea, [contenteditable]:not([contenteditable=false])'),
      );
      focus(this.phone.window, isField ? view : undefined);
    });
  }

  async stop() {
    await (await this.browser)?.close();
  }
}
