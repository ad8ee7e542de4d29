/*
 * Checks which parts of the "Shared" text appear for different dates and projects.
 */
import {expect, test} from 'vitest';
import {getSharedAtString} from './templateTexts';

/**
 * Passed in as the current time, so the results stay the same. The dates below are 3, 0 and -1
 * whole days ago, and only a positive number is shown.
 */
const NOW = Date.parse('2030-03-10T12:00:00Z');
test.each([
  {sharedAt: '2030-03-07T11:00:00Z', project: 'Spring Gala', text: 'Shared 3 days ago in Spring Gala'},
  {sharedAt: '2030-03-10T08:00:00Z', project: 'Spring Gala', text: 'Shared in Spring Gala'},
  {sharedAt: '2030-03-12T08:00:00Z', project: undefined, text: ''},
  {sharedAt: undefined, project: undefined, text: ''},
])('sent at $sharedAt in $project: "$text"', ({sharedAt, project, text}) =>
  expect(getSharedAtString(sharedAt, project, NOW)).toBe(text),
);
