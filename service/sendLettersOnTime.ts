import {setImmediate as othersHadTheirTurn} from 'node:timers/promises';
import {later} from './days';
import {dueLetters, sendDueLetter} from './records/letters';
import {projects} from './records/projects';
import type {Records} from './storage/Records';

const MINUTE_IN_MS = 60_000;

/** Nobody looks forward to a project that was called off. */
function isCalledOff(records: Records, project_id: string) {
  const project = records.get(projects, project_id);
  return !project?.active_state && project?.archived_reason !== 'Completed';
}

/**
 * Sends the letters of all projects when their time comes, and those of the last week that came due while nothing ran.
 * Answers how to end that.
 */
export function sendLettersOnTime(records: Records) {
  let isOver = false;

  async function look() {
    try {
      const aWeekAgo = later(new Date(), -1, 'week').toISOString();
      for (const letter of dueLetters(records, {}, aWeekAgo)) {
        if (isOver) return;
        if (!isCalledOff(records, letter.project_id)) sendDueLetter(records, letter);
        await othersHadTheirTurn();
      }
    } catch (error) {
      console.error('Looking for letters that are due failed', error);
    }
  }

  void look();
  const timer = setInterval(look, MINUTE_IN_MS).unref();
  return () => {
    isOver = true;
    clearInterval(timer);
  };
}
