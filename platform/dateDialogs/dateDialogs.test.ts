import {expect, test, vi} from 'vitest';
import {stepThrough} from './stepThrough';
import {timeList} from './timeList.web';

type Row = {text: string; ariaPressed?: string; onclick(): void};
vi.mock('../pageDialog', () => ({
  element: (_tag: string, props: object, ...children: unknown[]) => ({
    ...props,
    text: children[0],
    children,
    style: {},
  }),
}));

test.each([
  [9, 20, '9:15 AM'],
  [23, 58, '11:45 PM'],
  [14, 0, '2:00 PM'],
])('%i:%i stays as it is until a time is tapped, be it the marked one', (hour, minute, marked) => {
  const start = new Date(2024, 4, 1, hour, minute);
  const {view, chosen} = timeList(start);
  const rows = (view as unknown as {children: Row[]}).children;
  const [row] = rows.filter(({ariaPressed}) => ariaPressed === 'true');
  expect([row.text, chosen()]).toEqual([marked, start]);
  row.onclick();
  expect(chosen()).toEqual(new Date(2024, 4, 1, hour, minute - (minute % 15)));
  rows[0].onclick();
  expect(chosen()).toEqual(new Date(2024, 4, 1));
});

test.each([
  [0, 15],
  [45, 15],
  [20, 5],
  [58, 1],
])('on the phone a start at minute %i is among steps of %i', (minute, step) => {
  expect(stepThrough(new Date(2024, 4, 1, 9, minute), 15)).toBe(step);
});
