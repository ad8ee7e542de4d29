/*
 * Checks that the list of times and the step of the phone's dialog both keep a start time that is
 * off the usual 15-minute grid. The page's elements are replaced by plain objects, so no DOM is
 * needed.
 */
import {expect, test, vi} from 'vitest';
import {stepThrough} from './stepThrough';
import {timeList} from './timeList.web';

type Row = {text: string; ariaPressed?: string; onclick(): void};
// Vitest moves this call above the imports, so `timeList` already gets the fake `element`.
vi.mock('../pageDialog', () => ({
  element: (_tag: string, props: object, ...children: unknown[]) => ({
    ...props,
    text: children[0],
    children,
    style: {},
  }),
}));

test.each([
  {hour: 9, minute: 20, marked: '9:20 AM', next: '9:30 AM'},
  {hour: 14, minute: 0, marked: '2:00 PM', next: '2:15 PM'},
  {hour: 23, minute: 58, marked: '11:58 PM', next: undefined},
])(
  'the list of times includes the start time $marked, which stays chosen until the member taps another one',
  ({hour, minute, marked, next}) => {
    const start = new Date(2024, 4, 1, hour, minute);
    const {view, chosen} = timeList(start);
    const rows = (view as unknown as {children: Row[]}).children;
    const place = rows.findIndex(({ariaPressed}) => ariaPressed === 'true');
    // At 23:58 the start is the last row, so there is no next one.
    expect([rows[place].text, rows[place + 1]?.text, chosen()]).toEqual([marked, next, start]);
    // The first row is midnight.
    rows[0].onclick();
    expect(chosen()).toEqual(new Date(2024, 4, 1));
  },
);

test.each([
  [0, 15],
  [45, 15],
  [20, 5],
  [58, 1],
])("the phone's dialog shows a start at minute %i, with steps of %i minutes", (minute, step) => {
  expect(stepThrough(new Date(2024, 4, 1, 9, minute), 15)).toBe(step);
});
