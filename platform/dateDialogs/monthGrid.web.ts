import {element} from '../pageDialog';
import type {Choice} from './index.web';
import type {Limits} from './types';

const WEEKDAYS = ['S', 'M', 'T', 'W', 'T', 'F', 'S'];

const isSameDay = (a: Date, b: Date) => a.toDateString() === b.toDateString();

const dayStyle = (isChosen: boolean, isToday: boolean) => `
width: 44px; max-width: 100%; height: 44px; padding: 0; justify-self: center; border-radius: 22px; ${isChosen ? 'background: #131416; color: #fff;' : ''}
${isToday && !isChosen ? 'box-shadow: inset 0 0 0 1px #131416;' : ''}`;

/** One month at a time. The hour of the start stays. */
export function monthGrid(start: Date, {from}: Limits = {}): Choice {
  let chosen = start;
  let month = new Date(start.getFullYear(), start.getMonth(), 1);
  const title = element('strong', {ariaLive: 'polite'});
  const grid = element('div', {});
  grid.style.cssText =
    'display: grid; grid-template-columns: repeat(7, minmax(0, 1fr)); min-height: 286px; align-content: start';

  const focusChosen = () => grid.querySelector<HTMLElement>('[aria-pressed=true]')?.focus();

  function turn(months: number) {
    month = new Date(month.getFullYear(), month.getMonth() + months, 1);
    draw();
  }

  function choose(day: Date) {
    chosen = new Date(day);
    chosen.setHours(start.getHours(), start.getMinutes(), 0, 0);
    draw();
    focusChosen();
  }

  const arrow = (sign: string, ariaLabel: string, months: number) => {
    const button = element('button', {type: 'button', ariaLabel, onclick: () => turn(months)}, sign);
    button.style.cssText = 'width: 44px; height: 44px; font-size: 24px';
    return button;
  };

  function dayButton(number: number) {
    const day = new Date(month.getFullYear(), month.getMonth(), number);
    const isChosen = isSameDay(day, chosen);
    const button = element(
      'button',
      {type: 'button', ariaPressed: String(isChosen), ariaLabel: day.toDateString(), onclick: () => choose(day)},
      String(number),
    );
    button.style.cssText = dayStyle(isChosen, isSameDay(day, new Date()));
    if (from && day < from && !isSameDay(day, from)) {
      button.disabled = true;
      button.style.opacity = '.4';
    }
    return button;
  }

  function draw() {
    title.textContent = month.toLocaleDateString('en-US', {month: 'long', year: 'numeric'});
    const length = new Date(month.getFullYear(), month.getMonth() + 1, 0).getDate();
    const days = Array.from({length}, (_, index) => dayButton(index + 1));
    days[0].style.gridColumnStart = String(month.getDay() + 1);
    grid.replaceChildren(...WEEKDAYS.map(name => element('span', {ariaHidden: 'true'}, name)), ...days);
  }

  draw();
  const head = element('div', {}, arrow('‹', 'Previous month', -1), title, arrow('›', 'Next month', 1));
  head.style.cssText = 'display: flex; justify-content: space-between; align-items: center';
  return {view: element('div', {}, head, grid), chosen: () => chosen, onShown: focusChosen};
}
