/*
 * Checks how the saved calendar settings reach the filters in the store. The settings are put
 * straight into memory, then applied, and the store is read back.
 */
import {beforeEach, expect, test} from 'vitest';
import {UiPersistenceUtils} from '@/model/controllers/UiPersistenceUtils';
import {rootStore} from '@/stores/rootStore';
import {syncCalendarVisibility} from './syncCalendarVisibility';
import {updateMemberFilters} from './updateMemberFilters';

const {calendarStore} = rootStore;
// Both filters start as true, so a filter without a saved choice must still be true afterwards,
// and a saved false shows up as a change.
beforeEach(() => {
  calendarStore.setIsFilterPayments(true);
  calendarStore.setIsFilterTentativeProjects(true);
});

test.each([
  {value: {toggledTeamMembers: {}}, payments: true, leads: true},
  {value: {showPayments: false}, payments: false, leads: true},
  {value: {showPayments: true, showLeadEvents: false}, payments: true, leads: false},
])('with $value saved, payments are shown: $payments, leads: $leads', ({value, payments, leads}) => {
  UiPersistenceUtils.updateUiPersistenceInMemory([{key: 'calendarView', value}]);
  syncCalendarVisibility();
  expect([calendarStore.isFilterPayment, calendarStore.isFilterTentativeProjects]).toEqual([payments, leads]);
});

test('the calendar also opens if its saved settings are null', () => {
  // `JSON.parse` returns `any`, which lets null past the type of the settings.
  UiPersistenceUtils.updateUiPersistenceInMemory(JSON.parse('[{"key": "calendarView", "value": null}]'));
  syncCalendarVisibility();
  updateMemberFilters();
  expect(calendarStore.isFilterPayment).toBe(true);
});
