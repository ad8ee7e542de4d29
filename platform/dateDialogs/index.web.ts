import {element, openPageDialog} from '../pageDialog';
import {monthGrid} from './monthGrid';
import {timeList} from './timeList';
import type {PickMoment} from './types';

export interface Choice {
  view: HTMLElement;
  chosen(): Date;
  /** Once the view is in the page. */
  onShown?(): void;
}

const ask =
  (makeChoice: (start: Date) => Choice, label: string): PickMoment =>
  (start, title = '') =>
    new Promise(resolve => {
      const choice = makeChoice(start);
      const end = (result?: Date) => () => {
        close();
        resolve(result);
      };
      const button = (text: string, className: string, onclick: () => void) =>
        element('button', {type: 'button', className, onclick}, text);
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
      choice.onShown?.();
    });

export const pickDate = ask(monthGrid, 'Choose a date');
export const pickTime = ask(timeList, 'Choose a time');
