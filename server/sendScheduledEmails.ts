import {setImmediate as letOthersRun} from 'node:timers/promises';
import {dueEmails, sendDueEmail} from './records/emails';
import type {Records} from './storage/Records';

const MINUTE_IN_MS = 60_000;

/**
 * Sends the scheduled emails of all projects when they are due, and at the start those that became due in the last week
 * while the server wasn't running. Returns a function that stops this.
 */
export function sendScheduledEmails(records: Records) {
  let isOver = false;

  async function look() {
    try {
      for (const email of dueEmails(records)) {
        if (isOver) return;
        sendDueEmail(records, email);
        await letOthersRun();
      }
    } catch (error) {
      console.error('Looking for emails that are due failed', error);
    }
  }

  void look();
  const timer = setInterval(look, MINUTE_IN_MS).unref();
  return () => {
    isOver = true;
    clearInterval(timer);
  };
}
