/*
 * Asks for a date, time or duration in a page dialog. `ask` joins a view that holds the choice
 * with the Cancel and OK buttons, and turns the outcome into a promise.
 */
import {element, openPageDialog} from '../pageDialog';
import {durationWheels} from './durationWheels';
import {monthGrid} from './monthGrid';
import {timeList} from './timeList';
import type {Limits, PickDuration, PickMoment} from './types';

export interface Choice<Value = Date> {
  view: HTMLElement;
  chosen(): Value;
  onShown?(): void;
}

const ask =
  <Value>(makeChoice: (start: Value, limits?: Limits) => Choice<Value>, label: string) =>
  (start: Value, title = '', limits?: Limits) =>
    new Promise<Value | undefined>(resolve => {
      const choice = makeChoice(start, limits);
      // Returns a click handler. `close` is only assigned further down, but no click can come
      // before that.
      const end = (result?: Value) => () => {
        close();
        resolve(result);
      };
      const button = (text: string, className: string, onclick: () => void) =>
        element('button', {type: 'button', className, onclick}, text);
      // OK calls `choice.chosen()` at the click; read any earlier, it would still give the start
      // value.
      const close = openPageDialog({
        label: title || label,
        content: [
          title ? element('h2', {}, title) : '',
          choice.view,
          element(
            'div',
            {className: 'row'},
            button('Cancel', 'quiet', end()),
            button('OK', 'main', () => end(choice.chosen())()),
          ),
        ],
        onCancel: () => resolve(undefined),
      });
      // Focus and scrolling only work on elements in the page, so this follows `openPageDialog`.
      choice.onShown?.();
    });

export const pickDate: PickMoment = ask(monthGrid, 'Choose a date');
export const pickTime: PickMoment = ask(timeList, 'Choose a time');
export const pickDuration: PickDuration = ask(durationWheels, 'Choose a duration');
