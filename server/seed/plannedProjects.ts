/*
 * Plans any number of projects by calculating each row from its index. The count never enters a
 * row, so asking for more projects adds rows at the end.
 */
import {TIMEZONES} from '@/constants/DomainConstants/TIMEZONES';
import {day} from '../days';
import {randomFrom} from '../storage/random';
import {clientNames} from './contacts';
import type {ProjectRow} from './projectFrom';

const OCCASIONS = ['Wedding', 'Engagement', 'Family', 'Portrait', 'Corporate'];
/**
 * Matches OCCASIONS by position, so both lists need the same length and order.
 */
const TITLES = ['Wedding Weekend', 'Engagement Walk', 'Family Session', 'Portraits', 'Team Day'];

/** One client of each family, because projects are named after the surname. */
const regulars = clientNames.filter(name => name !== 'Ruth Grant');

function plannedRow(index: number): ProjectRow {
  const random = randomFrom(`planned ${index}`);
  const client = regulars[index % regulars.length];
  // Moves one occasion on with each pass through the clients. With ten clients, index 0 is a
  // wedding and index 10, the same client, an engagement.
  const occasion = (index + Math.floor(index / regulars.length)) % OCCASIONS.length;
  // With ten clients, index 50 starts round 1, and its name ends in 2.
  const round = Math.floor(index / (regulars.length * OCCASIONS.length));
  return {
    name: `${client.split(' ').at(-1)} ${TITLES[occasion]}${round ? ` ${round + 1}` : ''}`,
    stage: '_PLANNING_',
    on: index === 7 ? undefined : Math.round(random() * 296) + 4,
    clients: index === 11 ? [] : [client],
    quietFor: Math.round(random() * 60) + 1,
    event: {
      event_type: OCCASIONS[occasion],
      ...(index === 3 && {event_date: day(58), event_end_date: day(59)}),
      ...(index < TIMEZONES.length && {event_timezone: TIMEZONES[index].value}),
    },
  };
}

export const plannedProjects = (count: number) => Array.from({length: count}, (_, index) => plannedRow(index));
