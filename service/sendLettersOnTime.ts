import {setImmediate as othersHadTheirTurn} from 'node:timers/promises';
import {dueLetters, sendDueLetter} from './records/letters';
import type {Records} from './storage/Records';

const MINUTE_IN_MS = 60_000;

/**
 * Sends the letters of all projects when their time comes, and those of the last week that came due while nothing ran.
 * Answers how to end that.
 */
export function sendLettersOnTime(records: Records) {
  let isOver = false;

  async function look() {
    try {
      for (const letter of dueLetters(records)) {
        if (isOver) return;
        sendDueLetter(records, letter);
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
