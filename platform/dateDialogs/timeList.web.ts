import {element} from '../pageDialog';
import type {Choice} from './index.web';
import {MINUTE_INTERVAL} from './types';

const STEPS = (24 * 60) / MINUTE_INTERVAL;

const stepOf = (time: Date) => Math.floor((time.getHours() * 60 + time.getMinutes()) / MINUTE_INTERVAL);

/** Every quarter of an hour of the day on which the start lies. */
export function timeList(start: Date): Choice {
  let chosen = stepOf(start);
  const timeOf = (step: number) =>
    new Date(start.getFullYear(), start.getMonth(), start.getDate(), 0, step * MINUTE_INTERVAL);

  const rows = Array.from({length: STEPS}, (_, step) => {
    const text = timeOf(step).toLocaleTimeString('en-US', {hour: 'numeric', minute: '2-digit'});
    const row = element('button', {type: 'button', onclick: () => mark(step)}, text);
    row.style.cssText = 'display: block; width: 100%; min-height: 44px; border-radius: 6px';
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
      rows[chosen].focus({preventScroll: true});
    },
  };
}
