/*
 * Tests how `feedSections` groups a project's feed into sections. Small helpers build feed items
 * and projects with just the fields that are needed, and reduce the result to titles and row keys.
 * One test covers the order and the day titles under a fixed clock, the other the sections above
 * the days and the empty cases.
 */
import {afterEach, expect, test, vi} from 'vitest';
import type {NonRealmFeedItem} from '@/model/entities/NonRealmFeedItem';
import type {NonRealmFlow} from '@/model/entities/NonRealmFlow';
import {feedSections} from './feedSections';

// Restores the real clock even after a failed test, so the fixed time can't leak into the next
// one.
afterEach(() => void vi.useRealTimers());

const item = (id: string, sentOn: Date, type = 'workspace_email') => ({id, type, sentOn}) as NonRealmFeedItem;
/**
 * Undefined `items` give a project without a feed, while an empty array gives a feed with nothing
 * in it. The two have different results below.
 */
const project = (items: NonRealmFeedItem[] | undefined, flows: Partial<NonRealmFlow>[] = []) => ({
  feed: items && {items},
  getActiveFlows: () => flows as NonRealmFlow[],
});
const shown = (...given: Parameters<typeof feedSections>) =>
  feedSections(...given).map(({title, data}) => [title, ...data.map(({key}) => key)]);

test('just after midnight, an email from just before midnight is listed under "yesterday"', () => {
  // Months count from 0, so this is March 5 at 00:02. The email "before" is only three minutes
  // older, yet belongs to March 4.
  vi.useFakeTimers({now: new Date(2030, 2, 5, 0, 2)});
  const items = [
    item('two days ago', new Date(2030, 2, 3, 23, 59)),
    item('before', new Date(2030, 2, 4, 23, 59)),
    item('unknown', new Date(2030, 2, 2), 'lead'),
    item('same time', new Date(2030, 2, 5, 0, 1)),
    item('same time, later in the list', new Date(2030, 2, 5, 0, 1)),
  ];
  // A copy of the order, to check at the end that sorting left the caller's array alone.
  const order = [...items];
  expect(shown(project(items))).toEqual([
    [undefined, 'tasks'],
    ['TODAY', 'same time', 'same time, later in the list'],
    ['YESTERDAY', 'before'],
    ['MAR 3, 2030', 'two days ago'],
  ]);
  expect(items).toEqual(order);
});

test('tasks and active smart files are listed above the days, and a guest sees no tasks', () => {
  expect(shown(project([], [{id: 'f'}]))).toEqual([
    [undefined, 'tasks'],
    ['ACTIVE SMART FILES', 'flows'],
  ]);
  expect(shown({...project([]), event: {isInViewMode: true}})).toEqual([]);
  expect(shown(project(undefined))).toEqual([]);
  expect(shown(undefined)).toEqual([]);
});
