/*
 * Checks formValidation with a table of cases, each a set of entries laid over a valid form and
 * the exact errors expected.
 */
import {expect, test} from 'vitest';
import {Timezones} from '@/constants/Timezones';
import {formValidation} from './projectForm';

const TUESDAY = 'Tue, Mar 5, 2024';
const WEDNESDAY = 'Wed, Mar 6, 2024';
/**
 * Valid as it stands, since dates and times are optional, so an error in a case comes from that
 * case's own entries.
 */
const form = {
  projectName: 'Ada & Lin',
  projectType: 'Wedding',
  leadSource: null,
  timezone: Timezones.PDT,
  startDate: '',
  endDate: '',
  startTime: '',
  endTime: '',
};

const NAMELESS = {projectName: 'Required'};
const BACKWARDS = {endDate: "Can't precede start date"};
const TOO_EARLY = {endTime: 'Must be after start time'};

// An end time with both dates but no start time counts as too early, while an end time without
// dates passes.
test.each([
  [{}, {}],
  [{projectName: ''}, NAMELESS],
  [{projectType: undefined}, {projectType: 'Required'}],
  [{startDate: WEDNESDAY, endDate: TUESDAY}, BACKWARDS],
  [{startDate: TUESDAY, endDate: TUESDAY}, {}],
  [{startDate: TUESDAY, endDate: TUESDAY, startTime: '3:00pm', endTime: '3:00pm'}, TOO_EARLY],
  [{startDate: TUESDAY, endDate: TUESDAY, startTime: '3:00pm', endTime: '3:15pm'}, {}],
  [{startDate: TUESDAY, endDate: WEDNESDAY, startTime: '3:00pm', endTime: '9:00am'}, {}],
  [{startDate: TUESDAY, endDate: WEDNESDAY, endTime: '9:00am'}, TOO_EARLY],
  [{endTime: '9:00am'}, {}],
  [
    {projectName: '', startDate: WEDNESDAY, endDate: TUESDAY},
    {...NAMELESS, ...BACKWARDS},
  ],
])('the form for a new project with %o shows the errors %o', (entries, errors) => {
  // The spread also copies keys that are undefined, so `{projectType: undefined}` really removes
  // 'Wedding'.
  expect(formValidation({...form, ...entries})).toEqual(errors);
});
