import {createContext} from 'react';

interface ScheduledEmail {
  /** Takes the time and closes the sheet. */
  setTime(date: Date): void;
  removeSchedule(): void;
  /** The time that was chosen before. */
  scheduledToBeSent?: Date | null;
  /** The server holds the letter: its time can only be removed. */
  isHideAllDates: boolean;
  goTo(page: number): void;
}

/** What the pages of the sheet share. */
export const ScheduledEmailActionSheetContext = createContext<ScheduledEmail>({
  setTime() {},
  removeSchedule() {},
  isHideAllDates: false,
  goTo() {},
});
