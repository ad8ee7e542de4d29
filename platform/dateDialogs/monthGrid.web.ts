/*
 * Shows a calendar that switches between the days of a month and the months of a year. Clicks
 * change `chosen`, `month` or `isYearShown`, and `draw` then rebuilds the grid from them. This
 * removes the button that was clicked, so picking a day or month has to set the focus again.
 */
import {element} from '../pageDialog';
import type {Choice} from './index.web';
import type {Limits} from './types';

const WEEKDAYS = ['S', 'M', 'T', 'W', 'T', 'F', 'S'];

const isSameDay = (a: Date, b: Date) => a.toDateString() === b.toDateString();
const monthAndYear = (date: Date) => date.toLocaleDateString('en-US', {month: 'long', year: 'numeric'});

const optionStyle = (width: number, isChosen: boolean, isToday: boolean) => `
width: ${width}px; max-width: 100%; height: 44px; padding: 0; justify-self: center; border-radius: 22px; ${isChosen ? 'background: #131416; color: #fff;' : ''}
${isToday && !isChosen ? 'box-shadow: inset 0 0 0 1px #131416;' : ''}`;

/** The chosen date keeps the time of `start`. */
export function monthGrid(start: Date, {from}: Limits = {}): Choice {
  let chosen = start;
  // Stays on the first of a month. From January 31, one month further would overflow into March.
  let month = new Date(start.getFullYear(), start.getMonth(), 1);
  let isYearShown = false;
  // `draw` changes only this text, so the arrow beside it stays, and screen readers announce the
  // new month or year.
  const name = element('strong', {ariaLive: 'polite'});
  const title = element('button', {type: 'button', onclick: () => showYear(!isYearShown)}, name);
  title.append(element('span', {ariaHidden: 'true'}, ' ▾'));
  title.style.cssText = 'min-height: 44px; padding: 0 12px';
  const grid = element('div', {});

  // The chosen day may lie in another month, and all days may be disabled; the title can take the
  // focus even then.
  const focusChosen = () =>
    (grid.querySelector<HTMLElement>('[aria-pressed=true]') ?? grid.querySelector('button:enabled') ?? title).focus();

  function turn(pages: number) {
    // `Date` carries over the year: from January 2024, one page back is month -1, December 2023.
    month = new Date(month.getFullYear(), month.getMonth() + pages * (isYearShown ? 12 : 1), 1);
    draw();
  }

  function showYear(isShown: boolean) {
    isYearShown = isShown;
    draw();
  }

  function choose(day: Date) {
    chosen = new Date(day);
    // With a start at 9:20, a tap on May 5 gives May 5, 9:20, with the seconds set to zero.
    chosen.setHours(start.getHours(), start.getMinutes(), 0, 0);
    draw();
    focusChosen();
  }

  const arrow = (sign: string, pages: number) => {
    const button = element('button', {type: 'button', onclick: () => turn(pages)}, sign);
    button.style.cssText = 'width: 44px; height: 44px; font-size: 24px';
    return button;
  };
  const [back, forward] = [arrow('‹', -1), arrow('›', 1)];

  // `includes` tells whether a date falls on this button's day or month. It is asked for the
  // chosen date and for today.
  function option(text: string, ariaLabel: string, width: number, includes: (date: Date) => boolean) {
    const isChosen = includes(chosen);
    const button = element('button', {type: 'button', ariaPressed: String(isChosen), ariaLabel}, text);
    button.style.cssText = optionStyle(width, isChosen, includes(new Date()));
    return button;
  }

  function dayButton(number: number) {
    const day = new Date(month.getFullYear(), month.getMonth(), number);
    const button = option(String(number), day.toDateString(), 44, date => isSameDay(date, day));
    button.onclick = () => choose(day);
    // `day` is midnight, so `from` at 14:00 on May 10 is later than May 10 itself. The second
    // check keeps that day enabled, while May 9 is disabled.
    if (from && day < from && !isSameDay(day, from)) {
      button.disabled = true;
      button.style.opacity = '.4';
    }
    return button;
  }

  function monthButton(index: number) {
    const first = new Date(month.getFullYear(), index, 1);
    const label = monthAndYear(first);
    const text = first.toLocaleDateString('en-US', {month: 'short'});
    const button = option(text, label, 88, date => monthAndYear(date) === label);
    button.onclick = () => {
      // Set before `showYear`, which draws the days of this month; only then can one of them get
      // the focus.
      month = first;
      showYear(false);
      focusChosen();
    };
    return button;
  }

  function draw() {
    name.textContent = isYearShown ? String(month.getFullYear()) : monthAndYear(month);
    title.ariaExpanded = String(isYearShown);
    back.ariaLabel = isYearShown ? 'Previous year' : 'Previous month';
    forward.ariaLabel = isYearShown ? 'Next year' : 'Next month';
    grid.style.cssText = `display: grid; grid-template-columns: repeat(${isYearShown ? 3 : 7}, minmax(0, 1fr));
      min-height: 286px; align-content: ${isYearShown ? 'space-evenly' : 'start'}`;
    if (isYearShown) return grid.replaceChildren(...Array.from({length: 12}, (_, index) => monthButton(index)));
    // Day 0 is the last day of the month before: for February 2024, day 0 of March gives 29.
    const length = new Date(month.getFullYear(), month.getMonth() + 1, 0).getDate();
    const days = Array.from({length}, (_, index) => dayButton(index + 1));
    // Only the first day needs a column; the others follow it. May 2024 starts on a Wednesday, so
    // `getDay()` is 3 and the column is 4.
    days[0].style.gridColumnStart = String(month.getDay() + 1);
    grid.replaceChildren(...WEEKDAYS.map(name => element('span', {ariaHidden: 'true'}, name)), ...days);
  }

  draw();
  const head = element('div', {}, back, title, forward);
  head.style.cssText = 'display: flex; justify-content: space-between; align-items: center';
  return {view: element('div', {}, head, grid), chosen: () => chosen, onShown: focusChosen};
}
