/*
 * Builds two select boxes for hours and minutes, and reads them only when `chosen` is called. The
 * largest result is 23 * 60 + 59 = 1439 minutes.
 */
import {element} from '../pageDialog';
import type {Choice} from './index.web';

const STYLE =
  'appearance: none; width: 88px; height: 56px; border: 1px solid #868a98; border-radius: 4px; background: #fff; color: inherit; font: 600 22px/30px proxima nova, sans-serif; text-align: center; text-align-last: center';

function numbers(label: string, count: number, chosen: number) {
  // The options count from 0, so 24 hours end at 23.
  const options = Array.from({length: count}, (_, number) =>
    element('option', {value: String(number), selected: number === chosen}, String(number)),
  );
  const select = element('select', {ariaLabel: label}, ...options);
  select.style.cssText = STYLE;
  return select;
}

export function durationWheels(start: number): Choice<number> {
  // 90 minutes select 1 hour and 30 minutes. From 1440 on, no hour option would match.
  const hours = numbers('Hours', 24, Math.floor(start / 60));
  const minutes = numbers('Minutes', 60, start % 60);
  const view = element('div', {}, hours, 'hrs', minutes, 'min');
  view.style.cssText = 'display: flex; align-items: center; justify-content: center; gap: 10px; margin: 24px 12px 0';
  return {view, chosen: () => Number(hours.value) * 60 + Number(minutes.value), onShown: () => hours.focus()};
}
