import {setImmediate as letOthersRun} from 'node:timers/promises';
import {dueEmails, sendDueEmail} from './records/emails';
import type {Records} from './storage/Records';

const MINUTE_IN_MS = 60_000;

/** Begins with emails that became due in the last week while the server wasn't running. Call the result to stop. */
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
