import type {Locator} from '@playwright/test';
import type {Phone} from './Phone';
import {WINDOW} from './window/measures';
import {nameOf, shown, viewAt} from './window/touch';
import type {View} from './window/View';

type Wanted = string | RegExp;

/** Between two looks at the screen: the quickest finger takes as long. */
const LOOK_MS = 50;

const isNamed = (name: unknown, wanted: Wanted) =>
  typeof name === 'string' && (typeof wanted === 'string' ? name.trim() === wanted : wanted.test(name));

/** Somebody with the phone in their hand: they do what they see. */
export class Member {
  constructor(
    private readonly phone: Phone,
    private readonly patienceMs = 60_000,
  ) {}

  /** Everything that is drawn now, the uppermost first. */
  private inSight() {
    return [...shown(this.phone.window.root)].reverse();
  }

  private named(wanted: Wanted) {
    return this.inSight().filter(view => isNamed(nameOf(view), wanted));
  }

  async until<Found>(what: string, look: () => Found | undefined | false): Promise<Found> {
    const end = Date.now() + this.patienceMs;
    for (;;) {
      const found = look();
      if (found) return found;
      if (this.phone.faults.length)
        throw new Error(`The app broke down before ${what}:\n${this.phone.faults.join('\n')}`);
      if (Date.now() > end) throw new Error(`Waited in vain for ${what}. In sight: ${this.texts().join(' | ')}`);
      await new Promise(resolve => setTimeout(resolve, LOOK_MS));
    }
  }

  /** What can be read now. */
  texts() {
    const {root} = this.phone.window;
    return [...shown(root)]
      .filter(view => this.isInWindow(view))
      .map(nameOf)
      .filter(Boolean);
  }

  sees(wanted: Wanted) {
    return this.until(`"${wanted}"`, () => this.named(wanted)[0]);
  }

  /** Waits until something with this name can be reached and stands still, and touches it. */
  async tap(wanted: Wanted) {
    let before = '';
    const place = await this.until(`"${wanted}" within reach`, () => {
      const now = this.reachable(wanted);
      const isStill = JSON.stringify(now) === before;
      before = JSON.stringify(now);
      return isStill && now;
    });
    this.touch(place.x, place.y);
  }

  private reachable(wanted: Wanted) {
    const named = this.named(wanted);
    const found = named.map(view => this.placeToTouch(view)).find(Boolean);
    if (!found) for (const view of named) if (this.bringInSight(view)) break;
    return found;
  }

  /** The middle of a view, unless something else lies over it. */
  private placeToTouch(view: View) {
    const {window} = this.phone;
    const {left, top, width, height} = window.placeOf(view);
    const place = {x: left + width / 2, y: top + height / 2};
    return isWithin(viewAt(window.root, place.x, place.y), view) ? place : undefined;
  }

  /** Scrolls to a view that lies above or below what its list shows. */
  private bringInSight(view: View) {
    const {window} = this.phone;
    const {top, height} = window.placeOf(view);
    for (let list = view.parent; list; list = list.parent) {
      if (list.name !== 'RCTScrollView' || !this.isInSight(list)) continue;
      const seen = window.placeOf(list);
      const before = list.scroll.y;
      window.scrollTo(list, 0, before + top + height / 2 - (seen.top + seen.height / 2));
      if (list.scroll.y !== before) return true;
    }
    return false;
  }

  private isInWindow(view: View) {
    const {left, top, width, height} = this.phone.window.placeOf(view);
    return left < WINDOW.width && top < WINDOW.height && left + width > 0 && top + height > 0;
  }

  private isInSight(list: View) {
    const {window} = this.phone;
    const {left, top, width, height} = window.placeOf(list);
    return isWithin(viewAt(window.root, left + width / 2, top + height / 2), list);
  }

  touch(x: number, y: number) {
    const {window, engine} = this.phone;
    const view = viewAt(window.root, x, y);
    if (!view) return;
    const {left, top} = window.placeOf(view);
    const at = {identifier: 0, pageX: x, pageY: y, locationX: x - left, locationY: y - top, force: 1, target: view.tag};
    const send = (name: string, touches: object[]) => {
      const finger = {...at, timestamp: performance.now()};
      window.send(view, name, {...finger, changedTouches: [finger], touches: touches.length ? [finger] : []});
    };
    if (window.focused && !isField(view)) this.leaveField(view);
    send('topTouchStart', [at]);
    send('topTouchEnd', []);
    if (isField(view)) window.focus(view);
    if (view.name === 'RNCWebView') void this.phone.webPages.tap(view, x - left, y - top);
    if (view.name === 'AndroidSwitch') window.send(view, 'topChange', {value: !view.props.value});
    this.phone.gestures.tap(view, x - left, y - top);
    void engine;
  }

  private leaveField(_view: View) {}

  async type(field: Wanted, text: string) {
    const view = await this.until(`the field "${field}"`, () => this.named(field).find(isField));
    const {window} = this.phone;
    window.focus(view);
    this.write(text);
  }

  /** Types into the field that has the cursor, in place of what stands there. */
  write(text: string) {
    const {window} = this.phone;
    const view = window.focused;
    if (!view) throw new Error('No field has the cursor');
    const eventCount = (view.direct.eventCount ?? 0) + 1;
    window.change(view, {text, eventCount});
    window.send(view, 'topChange', {text, eventCount});
  }

  /** Something on the web page in sight, by a selector such as `text=Edit` or `role=textbox`. */
  async onPage(selector: string): Promise<Locator> {
    const {webPages} = this.phone;
    const end = Date.now() + this.patienceMs;
    do {
      const view = this.inSight().find(({name, place}) => name === 'RNCWebView' && place.height > 1);
      const page = view && (await webPages.open(view));
      if (await page?.isVisible(selector).catch(() => false)) return page!.locator(selector).first();
      await new Promise(resolve => setTimeout(resolve, LOOK_MS));
    } while (Date.now() < end);
    throw new Error(`Waited in vain for "${selector}" on a web page`);
  }

  submit() {
    const {window} = this.phone;
    if (window.focused) window.send(window.focused, 'topSubmitEditing', {text: window.focused.props.text ?? ''});
  }

  back() {
    const {window, engine} = this.phone;
    if (window.focused) window.focus(undefined);
    else engine.emit('hardwareBackPress');
  }

  /** Moves the largest thing in sight that scrolls, as far as it goes. */
  scroll(points: number) {
    const {window} = this.phone;
    const area = ({place}: View) => place.width * place.height;
    const [largest] = [...shown(window.root)]
      .filter(view => view.name === 'RCTScrollView' && (view.children[0]?.place.height ?? 0) > view.place.height)
      .filter(view => this.isInSight(view))
      .sort((one, other) => area(other) - area(one));
    if (largest) window.scrollTo(largest, 0, largest.scroll.y + points);
  }

  async signIn(email: string, password: string) {
    await this.tap('Log in');
    await this.type('Email', email);
    await this.type('Password', password);
    await this.tap('Log in');
    await this.sees('Settings');
  }

  /** Answers the dialog of the system's that is open. */
  async answer(button: string | Date) {
    const dialog = await this.until('a dialog', () => this.phone.dialogs.at(-1));
    dialog.answer(button);
    return dialog;
  }

  /** Waits until nothing is on its way and the screen stands still. */
  async rests(ms = 700, most = 10_000) {
    const {window, network, webPages} = this.phone;
    const end = Date.now() + most;
    let since = Date.now();
    let seen = window.changes;
    while (Date.now() - since < ms && Date.now() < end) {
      await new Promise(resolve => setTimeout(resolve, LOOK_MS));
      if (window.changes === seen && network.isQuiet && webPages.isQuiet) continue;
      seen = window.changes;
      since = Date.now();
    }
  }
}

const isWithin = (inner: View | undefined, outer: View): boolean =>
  !!inner && (inner === outer || isWithin(inner.parent, outer));

const isField = ({name}: View) => name === 'AndroidTextInput';
