import type {RawRecord} from './base/RawRecord';
import {readRaw} from './base/readRaw';

const hasFirstName = (person: RawRecord) => Boolean(readRaw(person, 'firstName'));

/** People without a first name get the first two characters of their email address instead, and come last. */
export function withFirstNames(people: readonly RawRecord[]) {
  if (people.every(hasFirstName)) return people;
  return [...people.filter(hasFirstName), ...people.filter(person => !hasFirstName(person)).map(named)];
}

function named(person: RawRecord) {
  const email = readRaw<string>(person, 'email') || '';
  return {...person, email, first_name: email.slice(0, 2) || ' '};
}
