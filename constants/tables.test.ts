/*
 * Guards the tables of identifiers against duplicates, wrong derivation from keys, and names
 * inherited from `Object.prototype`.
 */
import {expect, test} from 'vitest';
import {EVENT} from './AppConstants/EVENT';
import {NOTIFICATION_TYPES_MAP} from './DomainConstants/NOTIFICATION_TYPES_MAP';
import {Screens} from './Screens';
import {TestIds} from './TestIds';
import {WEBVIEW_API} from './WEBVIEW_API';

const valuesOf = (table: object): unknown[] =>
  Object.values(table).flatMap(value => (typeof value === 'object' ? valuesOf(value) : [value]));

/**
 * Keeps each occurrence after the first, so a value used three times is listed twice, and an empty
 * result means no duplicates.
 */
const repeated = (table: object) => valuesOf(table).filter((value, index, all) => all.indexOf(value) !== index);

test('no two events, screens, buttons or elements have the same identifier', () => {
  expect(repeated(EVENT)).toEqual([]);
  expect(repeated(Screens)).toEqual([]);
  // These two repetitions are expected. The exact list makes the test fail for a new one, and also
  // when one of these goes away.
  expect(repeated(TestIds)).toEqual(['force.update.update.now', 'choose.or.take.photo.action.sheet']);
  expect(repeated(WEBVIEW_API.FLOW.ACTIONS_NAME)).toEqual([]);
});

test('identifiers are made from their keys, except those with a given text', () => {
  expect(Screens.CALENDAR.MEETING.EDIT._VIEW).toBe('screens.calendar.meeting.edit.view');
  expect(Screens.ONBOARDING.INTENT_QUESTION.SOMETHING_ELSE._CLOSE).toBe(
    'scrrens.onboarding.intent.question.something.else.close',
  );
  expect(TestIds.SORT_BAR._SORT_BY_BUTTON).toBe('sort.bar.sort.by.button');
  expect(TestIds.FLOW.CREATE._TEMPLATES_TAB).toBe('fow.create.templates.tab');
  expect(WEBVIEW_API.FLOW.ACTIONS_NAME._GO_TO_FLOW_PREVIEW).toBe('go_to_flow_preview');
});

test('an unknown type from the server is found in no map', () => {
  expect(NOTIFICATION_TYPES_MAP.flow_viewed.cd).toBe(41);
  // An object with the usual prototype would return the inherited `Object` function here, and a
  // type of that name would seem known.
  expect(NOTIFICATION_TYPES_MAP.constructor).toBeUndefined();
});
