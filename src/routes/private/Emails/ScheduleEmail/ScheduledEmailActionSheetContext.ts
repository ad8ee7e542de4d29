import {createContext} from 'react';

interface ScheduledEmail {
  /** Passes the chosen time to the composer, and closes the sheet. */
  setTime(date: Date): void;
  removeSchedule(): void;
  /** The time that was chosen before. */
  scheduledToBeSent?: Date | null;
  /** True if the server already has the scheduled email. The member can then only remove it. */
  isHideAllDates: boolean;
  goTo(page: number): void;
}

/** The data and functions that all pages of the sheet use. */
export const ScheduledEmailActionSheetContext = createContext<ScheduledEmail>({
  setTime() {},
  removeSchedule() {},
  isHideAllDates: false,
  goTo() {},
});
