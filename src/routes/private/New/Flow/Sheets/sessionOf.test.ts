/*
 * Checks sessionOf one minute before and after the start, and without a booking. The time is
 * passed in where it matters, so the results don't depend on the clock.
 */
import {expect, test} from 'vitest';
import {sessionOf} from './sessionOf';

const START = '2030-03-10T12:00:00Z';
const MINUTE = 60_000;
const booked = {value: {status: 'scheduled', dateTimeStart: START, sessionName: 'Planning call'}};

test('a booked session counts as upcoming until it begins, and a file without a booking has no session', () => {
  expect(sessionOf(booked, Date.parse(START) - MINUTE)).toEqual({name: 'Planning call', isToCome: true});
  expect(sessionOf(booked, Date.parse(START) + MINUTE)).toEqual({name: 'Planning call', isToCome: false});
  // The value is present here, but the status 'default' means no booking.
  expect(sessionOf({value: {status: 'default'}})).toBeUndefined();
  expect(sessionOf(undefined)).toBeUndefined();
});
