import type {Locator} from '@playwright/test';
import type {Phone} from './Phone';
import {around} from './system/Gestures';
import {isWebView} from './system/WebPages';
import {focus, scrollTo} from './window/behaviours';
import {Finger, type Point} from './window/Finger';
import {WINDOW} from './window/measures';
import {heard, nameOf, shown, viewAt} from './window/sight';
import {isWithin, type View} from './window/View';

type Wanted = string | RegExp;

/** The time between two checks of the screen. A real member can't react faster. */
const LOOK_MS = 50;

/** The time between two taps. The app treats faster taps on the same place as a double tap. */
const NEXT_MS = 600;
const AGAIN = {ms: 200, points: 15};

const isNamed = (name: string | undefined, wanted: Wanted) =>
  name !== undefined && (typeof wanted === 'string' ? name.trim() === wanted : wanted.test(name));

const isField = ({name}: View) => name === 'AndroidTextInput';

const pause = (ms: number) => new Promise(resolve => setTimeout(resolve, ms));

/** A member who uses the phone. They can only use what is visible, and wait for what they expect to see. */
export class Member {
  private last = {x: 0, y: 0, time: -NEXT_MS};

  constructor(
    private readonly phone: Phone,
    private readonly patienceMs = 60_000,
  ) {}

  /** All visible views, the topmost first. */
  private inSight() {
    return [...shown(this.phone.window.root)].reverse();
  }

  private named(wanted: Wanted) {
    return this.inSight().filter(view => isNamed(nameOf(view), wanted));
  }

  async until<Found>(what: string, look: () => Found | Promise<Found>): Promise<NonNullable<Found>> {
    const end = Date.now() + this.patienceMs;
    for (;;) {
      const found = await look();
      if (found) return found;
      const [fault] = this.phone.faults;
      if (fault) throw new Error(`The app failed before ${what}:\n${fault}`);
      if (Date.now() > end)
        throw new Error(`Timed out waiting for ${what}. Visible texts: ${this.texts().join(' | ')}`);
      await pause(LOOK_MS);
    }
  }

  texts() {
    const {window} = this.phone;
    const isInWindow = (view: View) => {
      const {left, top, width, height} = window.placeOf(view);
      return left < WINDOW.width && top < WINDOW.height && left + width > 0 && top + height > 0;
    };
    return [...shown(window.root)].filter(isInWindow).map(nameOf).filter(Boolean);
  }

  /** Waits until a screen reader finds a view with this name. */
  hears(wanted: Wanted) {
    return this.until(`"${wanted}" to be heard`, () =>
      [...heard(this.phone.window.root)].find(view => isNamed(nameOf(view), wanted)),
    );
  }

  sees(wanted: Wanted) {
    return this.until(`"${wanted}"`, () => this.named(wanted)[0]);
  }

  /** Waits until a view with this name is visible and no longer moves, and taps it. */
  async tap(wanted: Wanted) {
    this.touch(await this.reach(wanted));
  }

  /** Drags the topmost view that can be dragged up and down, such as a sheet. A negative distance means up. */
  pull(distance: number) {
    return this.until('something to pull', () => this.inSight().some(view => this.phone.gestures.pull(view, distance)));
  }

  /** Swipes a view sideways, such as a row. A negative distance means to the left. */
  async swipe(wanted: Wanted, distance: number) {
    const {x, y} = await this.reach(wanted);
    const {window, gestures} = this.phone;
    const isMoved = around(viewAt(window.root, x, y)).some(view => gestures.pull(view, distance, 'x'));
    if (!isMoved) throw new Error(`"${wanted}" can't be swiped`);
  }

  private reach(wanted: Wanted) {
    let before = '';
    return this.until(`"${wanted}" within reach`, () => {
      const named = this.named(wanted);
      const place = named.map(view => this.placeToTouch(view)).find(Boolean);
      if (!place) named.some(view => this.bringInSight(view));
      const isStill = JSON.stringify(place) === before;
      before = JSON.stringify(place);
      return isStill ? place : undefined;
    });
  }

  /** A point at which a finger touches the view: the center, or if that is covered, a point near the top or bottom. */
  private placeToTouch(view: View) {
    const {window} = this.phone;
    const {left, top, width, height} = window.placeOf(view);
    return [0.5, 0.1, 0.9]
      .map(part => ({x: left + width / 2, y: top + height * part}))
      .find(({x, y}) => isWithin(viewAt(window.root, x, y), view));
  }

  /** Scrolls the lists around a view until the view is visible. Returns false if no list could scroll. */
  private bringInSight(view: View) {
    const {window} = this.phone;
    const {top, height} = window.placeOf(view);
    for (let list = view.parent; list; list = list.parent) {
      if (list.name !== 'RCTScrollView' || !this.placeToTouch(list)) continue;
      const seen = window.placeOf(list);
      const before = list.scroll.y;
      scrollTo(window, list, 0, before + top + height / 2 - (seen.top + seen.height / 2));
      if (list.scroll.y !== before) return true;
    }
    return false;
  }

  scroll(points: number) {
    const area = ({place}: View) => place.width * place.height;
    const [largest] = this.inSight()
      .filter(({name, place, children}) => name === 'RCTScrollView' && children[0]?.place.height > place.height)
      .filter(view => this.placeToTouch(view))
      .sort((one, other) => area(other) - area(one));
    if (largest) scrollTo(this.phone.window, largest, 0, largest.scroll.y + points);
  }

  /** Taps almost the same place again at once, like a hasty finger. Another view may be there by now. */
  touchAgain() {
    const {x, y, time} = this.last;
    this.touch({x: x + AGAIN.points, y}, time + AGAIN.ms);
  }

  private nextTime() {
    return Math.max(performance.now(), this.last.time + NEXT_MS);
  }

  private touch({x, y}: Point, time = this.nextTime()) {
    const {window, gestures, webPages} = this.phone;
    this.last = {x, y, time};
    const finger = new Finger(window, {x, y}, time);
    finger.lift();
    const view = finger.target;
    const {left, top} = window.placeOf(view);
    gestures.tap(view, x - left, y - top);
    if (isField(view)) focus(window, view);
    if (view.name === 'AndroidSwitch') window.send(view, 'topChange', {value: !view.props.value});
    if (isWebView(view)) void webPages.tap(view, x - left, y - top);
  }

  /** The points are relative to the view. */
  async draw(view: View, ...line: [x: number, y: number][]) {
    const {left, top} = this.phone.window.placeOf(view);
    const [start, ...others] = line.map(([x, y]) => ({x: left + x, y: top + y}));
    const finger = new Finger(this.phone.window, start, this.nextTime());
    for (const point of others) {
      await pause(LOOK_MS);
      finger.move(point);
    }
    finger.lift();
  }

  private field(name: Wanted) {
    return this.until(`the field "${name}"`, () => this.named(name).find(isField));
  }

  async readField(name: Wanted): Promise<string> {
    return (await this.field(name)).props.text;
  }

  async type(name: Wanted, text: string) {
    const {window} = this.phone;
    const view = await this.field(name);
    focus(window, view);
    window.change(view, {text});
    view.changes++;
    window.send(view, 'topChange', {text, eventCount: view.changes});
  }

  /** Presses the keyboard's submit button. It closes the keyboard if the field's `submitBehavior` says so. */
  submit() {
    const {window} = this.phone;
    const field = window.focused;
    if (!field) return;
    window.send(field, 'topSubmitEditing', {text: field.props.text ?? ''});
    if (field.props.submitBehavior === 'blurAndSubmit' && window.focused === field) focus(window, undefined);
  }

  /** Presses Android's back button. It closes an open keyboard. If a modal is open, the modal gets the event. */
  back() {
    const {window, engine} = this.phone;
    const modal = window.root.modals.at(-1);
    if (window.focused) focus(window, undefined);
    else if (modal) window.send(modal, 'topRequestClose');
    else engine.emit('hardwareBackPress');
  }

  /** Waits for an element on the visible web page. The selector can be `text=Edit` or `role=textbox`, for example. */
  onPage(selector: string): Promise<Locator> {
    return this.until(`"${selector}" on a web page`, async () => {
      const view = this.inSight().find(each => isWebView(each) && each.place.height > 1);
      const found = view && (await this.phone.webPages.open(view))?.locator(selector).first();
      return (await found?.isVisible().catch(() => false)) ? found : undefined;
    });
  }

  async signIn(email: string, password: string) {
    await this.tap('Log in');
    await this.type('Email', email);
    await this.type('Password', password);
    await this.tap('Log in');
    await this.sees('Settings');
  }

  /** Presses a button of the system dialog, or picks a date or time in it. */
  async answer(button: string | Date) {
    const dialog = await this.until('a dialog', () => this.phone.dialogs.at(-1));
    dialog.answer(button);
  }

  /** Waits until no request is running and the screen hasn't changed for `ms`. Gives up after `most`. */
  async rests(ms = 700, most = 10_000) {
    const {window, network, webPages} = this.phone;
    const end = Date.now() + most;
    let since = Date.now();
    let seen = window.changes;
    while (Date.now() - since < ms && Date.now() < end) {
      await pause(LOOK_MS);
      if (window.changes === seen && network.isQuiet && webPages.isQuiet) continue;
      seen = window.changes;
      since = Date.now();
    }
  }
}
