/*
 * Turns the loaded sessions into the sections and texts of the picker. Missing fields are left out
 * of the texts, so no stray commas appear.
 */
import {firstCharacters} from '@/core/common/text';
import type {SessionConfig} from '@/model/controllers/UserController';
import {sessionTypes, windowTypes} from './sessionLooks';

/** The server's name for sessions that the team members take in turns. */
const ROUND_ROBIN = 'single';
const MAX_NAMES = 3;

interface SessionSection {
  title: string;
  data: SessionConfig[];
}

export const isRoundRobin = ({scheduleBehaviourType}: SessionConfig) => scheduleBehaviourType === ROUND_ROBIN;

/**
 * Disabled sessions are dropped first. A section without sessions goes too, so no title stands
 * alone, and the result may be empty.
 */
export function sectionsOf(sessions: readonly SessionConfig[]): SessionSection[] {
  const enabled = sessions.filter(session => session.enabled);
  return [
    {title: 'INDIVIDUAL', data: enabled.filter(session => !isRoundRobin(session))},
    {title: 'ROUND ROBIN', data: enabled.filter(isRoundRobin)},
  ].filter(({data}) => data.length);
}

/** "Video, 30 minutes, Rolling window" */
export function detailsOf({sessionType, sessionDuration: duration, windowType}: SessionConfig) {
  const length = duration && `${duration.unitCount} ${duration.unitType}`;
  return [sessionTypes[sessionType ?? ''], length, windowTypes[windowType ?? '']].filter(Boolean).join(', ');
}

/** "Ada L, Ben. +2" */
export function teamOf({sharedMembers}: SessionConfig) {
  const names = (sharedMembers ?? []).map(({firstName, lastName}) =>
    [firstName, firstCharacters(lastName)].filter(Boolean).join(' '),
  );
  // Five members give 2, so three names are followed by "+2". With three or fewer it is 0 or less,
  // and no number is added.
  const more = names.length - MAX_NAMES;
  return names.length ? `${names.slice(0, MAX_NAMES).join(', ')}. ${more > 0 ? `+${more}` : ''}` : '';
}
