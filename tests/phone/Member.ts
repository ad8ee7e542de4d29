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

/** Between two looks at the screen: the quickest finger takes as long. */
const LOOK_MS = 50;

/** From one thing to the next: whoever touches the same place sooner means the same thing. */
const NEXT_MS = 600;
const AGAIN = {ms: 200, points: 15};

const isNamed = (name: string | undefined, wanted: Wanted) =>
  name !== undefined && (typeof wanted === 'string' ? name.trim() === wanted : wanted.test(name));

const isField = ({name}: View) => name === 'AndroidTextInput';

const pause = (ms: number) => new Promise(resolve => setTimeout(resolve, ms));

/** Somebody with the phone in their hand: they do what they see, and wait for what they expect. */
export class Member {
  private last = {x: 0, y: 0, time: -NEXT_MS};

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

  async until<Found>(what: string, look: () => Found | Promise<Found>): Promise<NonNullable<Found>> {
    const end = Date.now() + this.patienceMs;
    for (;;) {
      const found = await look();
      if (found) return found;
      const [fault] = this.phone.faults;
      if (fault) throw new Error(`The app broke down before ${what}:\n${fault}`);
      if (Date.now() > end) throw new Error(`Waited in vain for ${what}. In sight: ${this.texts().join(' | ')}`);
      await pause(LOOK_MS);
    }
  }

  /** What can be read on the screen. */
  texts() {
    const {window} = this.phone;
    const isInWindow = (view: View) => {
      const {left, top, width, height} = window.placeOf(view);
      return left < WINDOW.width && top < WINDOW.height && left + width > 0 && top + height > 0;
    };
    return [...shown(window.root)].filter(isInWindow).map(nameOf).filter(Boolean);
  }

  /** What somebody who does not see the screen finds there. */
  hears(wanted: Wanted) {
    return this.until(`"${wanted}" to be heard`, () =>
      [...heard(this.phone.window.root)].find(view => isNamed(nameOf(view), wanted)),
    );
  }

  sees(wanted: Wanted) {
    return this.until(`"${wanted}"`, () => this.named(wanted)[0]);
  }

  /** Waits until something with this name can be reached and stands still, and touches it. */
  async tap(wanted: Wanted) {
    this.touch(await this.reach(wanted));
  }

  /** Pulls at the uppermost thing that can be pulled, such as a sheet: down, or up by less than nothing. */
  pull(distance: number) {
    return this.until('something to pull', () => this.inSight().some(view => this.phone.gestures.pull(view, distance)));
  }

  /** Moves something sideways that can be moved so, such as a row: to the left by less than nothing. */
  async swipe(wanted: Wanted, distance: number) {
    const {x, y} = await this.reach(wanted);
    const {window, gestures} = this.phone;
    const isMoved = around(viewAt(window.root, x, y)).some(view => gestures.pull(view, distance, 'x'));
    if (!isMoved) throw new Error(`"${wanted}" cannot be swiped`);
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

  /** Where a finger meets the view: in its middle, or near an end when something else lies over that. */
  private placeToTouch(view: View) {
    const {window} = this.phone;
    const {left, top, width, height} = window.placeOf(view);
    return [0.5, 0.1, 0.9]
      .map(part => ({x: left + width / 2, y: top + height * part}))
      .find(({x, y}) => isWithin(viewAt(window.root, x, y), view));
  }

  /** Scrolls to a view that lies above or below what its list shows. */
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

  /** Scrolls the largest list by so many points, as far as it goes. */
  scroll(points: number) {
    const area = ({place}: View) => place.width * place.height;
    const [largest] = this.inSight()
      .filter(({name, place, children}) => name === 'RCTScrollView' && children[0]?.place.height > place.height)
      .filter(view => this.placeToTouch(view))
      .sort((one, other) => area(other) - area(one));
    if (largest) scrollTo(this.phone.window, largest, 0, largest.scroll.y + points);
  }

  /** Touches nearly the same place once more, as a hasty finger does: whatever lies there by now. */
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

  /** Draws a line on a view with the finger, from one of its points to the next. */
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

  /** What stands in a field. */
  async readField(name: Wanted): Promise<string> {
    return (await this.field(name)).props.text;
  }

  /** Types into a field, in place of what stands there. */
  async type(name: Wanted, text: string) {
    const {window} = this.phone;
    const view = await this.field(name);
    focus(window, view);
    window.change(view, {text});
    view.changes++;
    window.send(view, 'topChange', {text, eventCount: view.changes});
  }

  /** Presses the keyboard's own button, which also puts the keyboard away unless the field says otherwise. */
  submit() {
    const {window} = this.phone;
    const field = window.focused;
    if (!field) return;
    window.send(field, 'topSubmitEditing', {text: field.props.text ?? ''});
    if (field.props.submitBehavior === 'blurAndSubmit' && window.focused === field) focus(window, undefined);
  }

  /** The system's button; while the keyboard is open it only closes that, and a modal keeps it from the app. */
  back() {
    const {window, engine} = this.phone;
    const modal = window.root.modals.at(-1);
    if (window.focused) focus(window, undefined);
    else if (modal) window.send(modal, 'topRequestClose');
    else engine.emit('hardwareBackPress');
  }

  /** Something on the web page in sight, by a selector such as `text=Edit` or `role=textbox`. */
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

  /** Presses a button of the dialog that the system shows, or picks a moment there. */
  async answer(button: string | Date) {
    const dialog = await this.until('a dialog', () => this.phone.dialogs.at(-1));
    dialog.answer(button);
  }

  /** Waits until nothing is on its way and the screen has stood still for a while. */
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
