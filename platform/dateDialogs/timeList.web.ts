import {element} from '../pageDialog';
import type {Choice} from './index.web';
import {type Limits, MINUTE_INTERVAL} from './types';

/** The times of the day on which the start lies. Until one is tapped the start counts, also between two of them. */
export function timeList(start: Date, {from, minuteStep = MINUTE_INTERVAL}: Limits = {}): Choice {
  let chosen = start;
  const first = Math.floor((start.getHours() * 60 + start.getMinutes()) / minuteStep);
  const timeOf = (step: number) =>
    new Date(start.getFullYear(), start.getMonth(), start.getDate(), 0, step * minuteStep);

  const rows = Array.from({length: (24 * 60) / minuteStep}, (_, step) => {
    const text = timeOf(step).toLocaleTimeString('en-US', {hour: 'numeric', minute: '2-digit'});
    const row = element('button', {type: 'button', onclick: () => choose(step)}, text);
    row.style.cssText = 'display: block; width: 100%; min-height: 44px; border-radius: 6px';
    if (from && timeOf(step) < from && step !== first) row.style.display = 'none';
    return row;
  });

  function choose(step: number) {
    chosen = timeOf(step);
    mark(step);
  }

  function mark(step: number) {
    rows.forEach((row, index) => {
      row.ariaPressed = String(index === step);
      row.style.background = index === step ? '#131416' : '';
      row.style.color = index === step ? '#fff' : '';
    });
  }

  const view = element('div', {}, ...rows);
  view.style.cssText = 'height: 264px; overflow: auto; margin: 16px 12px 0';
  mark(first);
  return {
    view,
    chosen: () => chosen,
    onShown() {
      rows[first].scrollIntoView({block: 'center'});
      rows[first].focus({preventScroll: true});
    },
  };
}
