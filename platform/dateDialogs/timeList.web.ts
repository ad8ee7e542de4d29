/*
 * Builds a scrolling list with a button for each time and marks the chosen one. `minutes` and
 * `rows` share their indexes, and `chosen` is such an index.
 */
import {element} from '../pageDialog';
import type {Choice} from './index.web';
import {type Limits, MINUTE_INTERVAL} from './types';

/** Lists the times of one day in equal steps, and the start time as well. */
export function timeList(start: Date, {from, minuteStep = MINUTE_INTERVAL}: Limits = {}): Choice {
  // 9:20 is minute 560.
  const startMinute = start.getHours() * 60 + start.getMinutes();
  const steps = Array.from({length: (24 * 60) / minuteStep}, (_, step) => step * minuteStep);
  // The set drops the start time if it is a step already. Otherwise sorting puts it in its place:
  // 560 goes between 555 and 570.
  const minutes = [...new Set([...steps, startMinute])].sort((a, b) => a - b);
  let chosen = minutes.indexOf(startMinute);
  // `Date` turns the minutes into hours: minute 560 of the day becomes 9:20.
  const timeOf = (step: number) => new Date(start.getFullYear(), start.getMonth(), start.getDate(), 0, minutes[step]);

  const rows = minutes.map((_, step) => {
    const text = timeOf(step).toLocaleTimeString('en-US', {hour: 'numeric', minute: '2-digit'});
    const row = element('button', {type: 'button', onclick: () => mark(step)}, text);
    row.style.cssText = 'display: block; width: 100%; min-height: 44px; border-radius: 6px';
    // Hidden rather than left out, so the indexes still match. The start time stays visible even
    // if it is before `from`.
    if (from && timeOf(step) < from && step !== chosen) row.style.display = 'none';
    return row;
  });

  function mark(step: number) {
    chosen = step;
    rows.forEach((row, index) => {
      row.ariaPressed = String(index === step);
      row.style.background = index === step ? '#131416' : '';
      row.style.color = index === step ? '#fff' : '';
    });
  }

  const view = element('div', {}, ...rows);
  view.style.cssText = 'height: 264px; overflow: auto; margin: 16px 12px 0';
  mark(chosen);
  return {
    view,
    chosen: () => timeOf(chosen),
    onShown() {
      rows[chosen].scrollIntoView({block: 'center'});
      // Without `preventScroll`, the focus could scroll the row away from the center again.
      rows[chosen].focus({preventScroll: true});
    },
  };
}
